import { createRepeatCheck, LauncherParams, Navigator } from '@qv/core';
import { followQvLink } from '@qv/integration';
import { Linking } from 'react-native';
import { getLinkType, LinkType } from './link-type';

const follow: Record<LinkType, (link: string) => void> = {
  [LinkType.relative]: relativePath =>
    Navigator.navigateTo('ContentContainer', new LauncherParams('', { relativePath })),
  [LinkType.qvLink]: followQvLink,
  [LinkType.external]: address => {
    Linking.openURL(address).catch(() => {});
  },
};

const isRepeat = createRepeatCheck(300);

/** Follows a link that editors set, once for a double press. The callback comes first: the press has to be tracked before the screen changes. */
export function handleLink(linkTarget?: string, pressCallback?: () => void) {
  if (!linkTarget || isRepeat(linkTarget)) return;
  pressCallback?.();
  follow[getLinkType(linkTarget)](linkTarget);
}
