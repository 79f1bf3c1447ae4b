import type { ComponentType } from 'react';
import type { RecommendationItem } from '../recommendation/recommendation';
import { AlternativesRecoSlider, RecoSlider, type RecoSliderProps } from './reco-slider';
import { useRecoSliderVisibility } from './use-reco-slider-visibility';

interface RecoSliderViewProps {
  /** Absent while they load, and after a failure. */
  products?: readonly RecommendationItem[];
  title?: string;
  isLoading?: boolean;
}

function TrackedSlider({
  Slider,
  products,
  title,
  isLoading,
}: RecoSliderViewProps & { Slider: ComponentType<RecoSliderProps> }) {
  const { wrapperProps, productSliderProps } = useRecoSliderVisibility(products);
  return (
    <Slider
      {...wrapperProps}
      {...productSliderProps}
      products={products ?? []}
      headline={title}
      isLoading={isLoading}
    />
  );
}

/** Recommended articles side by side; reports which of them the customer sees and presses. */
export const RecoSliderView = (view: RecoSliderViewProps) => <TrackedSlider {...view} Slider={RecoSlider} />;

export const AlternativesRecoSliderView = (view: RecoSliderViewProps) => (
  <TrackedSlider {...view} Slider={AlternativesRecoSlider} />
);
