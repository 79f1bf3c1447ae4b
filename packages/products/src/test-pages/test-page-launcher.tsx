/*
 * Chooses the test page by its target, with upper and lower case distinguished; an unknown or
 * absent target is named in a text instead.
 */
import { Text } from '@qv/design-system';
import { Playground } from './playground';
import { PurchaseHistory } from './purchase-history';
import { Tiles } from './tiles';

export function TestPageLauncher({ target }: { target?: string }) {
  switch (target) {
    case 'PurchaseHistory':
      return <PurchaseHistory />;
    case 'playground':
      return <Playground />;
    case 'tiles':
      return <Tiles />;
    default:
      return <Text>{`\`Unknown Target: ${target}\``}</Text>;
  }
}
