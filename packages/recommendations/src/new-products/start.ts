import { registerComposingModule } from '@qv/integration';
import { NeuheitenRecoSliderView } from './neuheiten-reco-slider-view';

export const neuheitenRecoSliderInitializer = () =>
  registerComposingModule({
    id: 'QVAppRecoSlider',
    // A call, not an element: the start page must learn that there is nothing to leave a gap for.
    renderComponent: ({ moduleData }) => NeuheitenRecoSliderView(moduleData?.query ?? {}),
  });
