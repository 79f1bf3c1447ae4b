/*
 * Puts together what is shown above the product tiles: modules, a hint, related tags, feedback on
 * a corrected query and the availability filter. The answer and the flags come in as properties,
 * while the two search texts are read from the grid's store. Which parts appear depends on the
 * flags and on whether there are products or some may still arrive.
 */
import { theme } from '@qv/design-system';
import type { ComposingModuleConfig } from '@qv/integration';
import { StyleSheet, View } from 'react-native';
import { QueryCorrectionFeedback } from '../corrections/query-correction-feedback';
import { RelatedTags } from '../related-tags/related-tags';
import type { ProductSearchResult } from '../results/search-result';
import { useProductSearchStore } from '../results/search-stores';
import { AvailabilityRow } from './availability-row';
import { ModuleList } from './module-list';
import { SustainabilityHint } from './sustainability-hint';

interface GridHeaderProps {
  result: ProductSearchResult;
  modules?: readonly ComposingModuleConfig[];
  isLoading: boolean;
  isFullTextSearch: boolean;
  isFilterActive: boolean;
  isSustainabilitySelected: boolean;
}

/** What stands above the tiles, and scrolls with them. */
export function GridHeader({
  result,
  modules,
  isLoading,
  isFullTextSearch,
  isFilterActive,
  isSustainabilitySelected,
}: GridHeaderProps) {
  // The modules get the text with which the grid began, so a later change of the search text alone
  // doesn't give them another query.
  const initialQuery = useProductSearchStore(({ initialQueryData }) => initialQueryData.query);
  // The correction feedback compares with the current text instead. Each selector picks a single
  // value, so other changes in the store don't redraw the header through it.
  const query = useProductSearchStore(({ queryData }) => queryData.query);
  // Loading counts as well: otherwise the hint and the availability filter would vanish during a
  // search that starts from an empty result. After an empty answer both are gone.
  const expectsProducts = result.products.length > 0 || isLoading;
  return (
    <>
      <ModuleList modules={modules} query={initialQuery} />
      <View style={styles.controls}>
        {isSustainabilitySelected && expectsProducts && (
          <View style={styles.inset}>
            <SustainabilityHint />
          </View>
        )}
        {isFullTextSearch && <RelatedTags relatedTags={result.relatedTags} isFilterActive={isFilterActive} />}
        <View style={styles.inset}>
          <QueryCorrectionFeedback
            userData={result.userData}
            originalQuery={query}
            modifiedQuery={result.modifiedQuery}
            totalResults={result.pagination.totalResults}
          />
          {expectsProducts && <AvailabilityRow filterFallbackStatus={result.filterFallbackStatus} />}
        </View>
      </View>
    </>
  );
}

const { screenHorizontal, spacingNext } = theme.dimension.spacing;
/**
 * The side padding belongs to `inset` rather than `controls`, so modules and related tags get none
 * from here.
 */
const styles = StyleSheet.create({
  controls: { marginTop: spacingNext.xs.value, marginBottom: spacingNext.xxs.value },
  inset: { paddingHorizontal: screenHorizontal.value },
});
