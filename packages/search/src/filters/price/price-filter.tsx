/*
 * Draws the price facet as a headline above a slider with two handles and two input fields. The
 * facet's range and the selected bounds together set the ends of the track, which gets one stop
 * per whole unit. Typed values are validated against the facet's own range before they reach the
 * parent, while the start and finish callbacks go to the slider as they are.
 */
import { type RangePair, RangeSliderWithFields, theme, validateRangeInputFieldValues } from '@qv/design-system';
import { useMemo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { t } from '../../texts/results/translations';
import type { RangeFacet } from '../facet';
import { FilterHeadline, groupHeaderStyle } from '../filter-headline';
import { getRangeEnds } from '../working-query';
import { createArrayFromRange, getTrackEnds, positionToValue, valueToPosition } from './price-track';

interface PriceFilterProps {
  facet: RangeFacet;
  selectedValues: [from: number, to: number];
  /** At every keystroke. */
  onInputChange: (values: RangePair) => void;
  onValuesChangeStart: () => void;
  /** A handle was released, or a field left. */
  onValuesChangeFinish: (values: RangePair) => void;
}

export function PriceFilter({ facet: { translation, range }, onInputChange, ...slider }: PriceFilterProps) {
  const { width } = useWindowDimensions();
  // A selected bound outside the range widens the track: 1.45 to 49.95 with 1 and 80 selected runs
  // from 1 to 80.
  const { start, end } = getTrackEnds(slider.selectedValues, range);
  // The array can hold thousands of stops, so it is built anew only when an end moves.
  const options = useMemo(() => createArrayFromRange(start, end), [start, end]);
  // One bound away from its end is enough for the badge.
  const { isAtStart, isAtEnd } = getRangeEnds(slider.selectedValues, range);
  return (
    <>
      <View style={groupHeaderStyle}>
        <FilterHeadline title={translation} displayBadge={!isAtStart || !isAtEnd} />
      </View>
      <RangeSliderWithFields
        {...slider}
        optionsArray={options}
        sliderLength={width - 2 * theme.dimension.spacing.l.value}
        positionToValue={positionToValue}
        valueToPosition={valueToPosition}
        onInputChange={selectedValues =>
          onInputChange(validateRangeInputFieldValues({ selectedValues, min: range.minValue, max: range.maxValue }))
        }
        unitForValues={range.unit ?? ''}
        labelTextFrom={t('ruvo.filter.label.from')}
        labelTextTo={t('ruvo.filter.label.to')}
        accessibleLabelFrom={t('ruvo.filter.price-accessible-label.from')}
        accessibleLabelTo={t('ruvo.filter.price-accessible-label.to')}
      />
    </>
  );
}
