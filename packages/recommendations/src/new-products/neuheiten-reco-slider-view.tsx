import { RecoSliderView } from '../slider/reco-slider-view';
import { t } from '../texts/translations';
import { type NeuheitenQuery, useNeuheitenRecos } from './neuheiten-recos';

/** What is new in the range. The service tells by the first article whether it has chosen them for this customer. */
export function NeuheitenRecoSliderView(query: NeuheitenQuery) {
  const { products, isLoading } = useNeuheitenRecos(query);
  const first = products?.[0];
  if (!first) return null;
  const isPersonal = first.recoData.recommendation.technicalType === 'neuheiten-personalized';
  const title = isPersonal
    ? t('recoApp.startpage.neuheitenSlider.personalized')
    : t('recoApp.startpage.neuheitenSlider.unpersonalized');
  return <RecoSliderView {...{ products, isLoading, title }} />;
}
