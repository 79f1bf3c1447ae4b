/*
 * Loads the sort orders and offers them in a SelectSlider. Pressing the chosen order selects it
 * again instead of clearing it, because both callbacks are the same function.
 */
import { useLoad } from '@qv/core';
import type { SortOption } from '../../results/search-result';
import { t } from '../../texts/results/translations';
import { SelectSlider } from './select-slider';

interface SortSelectSliderProps {
  getSorts: () => Promise<readonly SortOption[]>;
  selectedValues: readonly string[];
  selectSort: (option: SortOption) => void;
}

/** One order is always chosen: the first, until the customer picks another. */
export function SortSelectSlider({ getSorts, selectedValues, selectSort }: SortSelectSliderProps) {
  // Until the orders have arrived the row is empty, and so is the fallback selection.
  const { data: options = [] } = useLoad(getSorts, [getSorts]);
  return (
    <SelectSlider
      title={t('ruvo.filter.sort')}
      data={options}
      selectedValues={selectedValues.length > 0 ? selectedValues : options.slice(0, 1).map(({ key }) => key)}
      selectItem={selectSort}
      removeItem={selectSort}
      displayBadge={false}
    />
  );
}
