/*
 * Finds out whether the sustainability value is among the selected facet values, and offers the
 * hint text with a link to more information. The hook keeps its last answer in state, to fall back
 * on when facets are missing.
 */
import { Link, Text } from '@qv/design-system';
import { followQvLink } from '@qv/integration';
import { useState } from 'react';
import { FACET_CODE_POPULAR, type Facet, POPULAR_FACET_LABEL_SUSTAINABILITY } from '../filters/facet';
import { getSelectedFacetValuesByKey } from '../filters/selection';
import type { QueryData } from '../query/query-data';
import { MarkedText, t } from '../texts/results/translations';

const navigateToMoreInfo = () => followQvLink('qvLink://content/eco_label');

/** Whether the customer has asked for sustainable products. An answer without facets can't tell, and changes nothing. */
export function useIsSustainabilitySelected(queryData: QueryData, facets: readonly Facet[]) {
  const [wasSelected, setWasSelected] = useState(false);
  const selected = getSelectedFacetValuesByKey({ queryData, facets, key: FACET_CODE_POPULAR }) ?? [];
  // Compared by translated name, so the facet value has to carry exactly the wording of the app's
  // current text.
  const isSelected =
    facets.length === 0 ? wasSelected : selected.some(({ name }) => name === t(POPULAR_FACET_LABEL_SUSTAINABILITY));
  // Set while drawing, which makes React draw again at once; the comparison keeps that from going
  // on endlessly.
  if (isSelected !== wasSelected) setWasSelected(isSelected);
  return isSelected;
}

export const SustainabilityHint = () => (
  <Text weight="medium" size="s" color="color2" marginBottom="xs">
    <MarkedText
      textKey="sustainability.hint"
      mark={<Link size="s" weight="medium" linkAction={navigateToMoreInfo} />}
    />
  </Text>
);
