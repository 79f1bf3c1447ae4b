/*
 * Opens one of the two help pages; the key type admits no other screen.
 */
import { LauncherParams, Navigator, type ScreenKey, type ScreenPayloads } from '@qv/core';

type HelpScreenKey = Extract<ScreenKey, 'PaybackCardHelpView' | 'PaybackPointsHelpView'>;

const navigate = (screenKey: HelpScreenKey, options: { title?: string; params?: ScreenPayloads[HelpScreenKey] } = {}) =>
  Navigator.navigateTo(screenKey, new LauncherParams(options.title, options.params));

/**
 * Hands out the same function at each call, so it can stand in dependency lists without setting
 * them off.
 */
export const useNavigation = () => navigate;
