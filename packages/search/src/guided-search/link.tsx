/*
 * Draws a guided search link as a row with its title. A press first opens the link's target in the
 * app and then reports the link together with the query that it was offered for.
 */
import { Navigator } from '@qv/core';
import { QuadArrowUpRightIcon, Text } from '@qv/design-system';
import { Row } from '../search-screen/row';
import { t } from '../texts/screen/translations';
import { trackGuidedSearchLinkClicked } from '../tracking/screen-events';
import type { GuidedSearchLink } from './guided-search-result';

export function Link({ link, query }: { link: GuidedSearchLink; query: string }) {
  const follow = () => {
    Navigator.navigateToDeepLink(link.link);
    trackGuidedSearchLinkClicked({ link, term: query });
  };
  return (
    <Row Icon={QuadArrowUpRightIcon} label={t('search.guided-search.a11y.item', { link: link.title })} onPress={follow}>
      <Text>{link.title}</Text>
    </Row>
  );
}
