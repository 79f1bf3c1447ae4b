export interface OpenScreen {
  id: number;
  /** The tab whose stack holds it, named after the tab's first screen. */
  tab: string;
  key: string;
  title: string;
  launchParameters?: string;
  onClose?: () => void;
}

/** The tabs of the host app: the screen that each begins with, and its name. */
export const tabs = {
  StartScreen: 'Start',
  CategoriesScreen: 'Sortiment',
  CouponCenterScreen: 'Coupons',
  ShoppingList: 'Einkaufsliste',
  CartScreen: 'Warenkorb',
} as const;
export type Tab = keyof typeof tabs;

/** One stack of open screens for each tab. */
export function createScreens(emit: (event: string) => void, changed: () => void) {
  let screens: OpenScreen[] = [];
  let nextScreen = 1;
  let tab: Tab = 'StartScreen';

  const open = (key: string, title = '', launchParameters?: string, onClose?: () => void) => {
    const screen: OpenScreen = {
      id: nextScreen,
      tab,
      key,
      title,
      ...(launchParameters && { launchParameters }),
      ...(onClose && { onClose }),
    };
    nextScreen += 1;
    screens = [...screens, screen];
    changed();
    return screen;
  };

  const front = () => screens.findLast(screen => screen.tab === tab);

  const close = () => {
    const closed = front();
    screens = screens.filter(screen => screen !== closed);
    changed();
    closed?.onClose?.();
  };

  const switchTab = (next: Tab) => {
    if (next === tab && screens.filter(screen => screen.tab === tab).length > 1)
      screens = screens.filter(screen => screen.tab !== tab || screen.key === tab);
    else if (next === tab && tab === 'CategoriesScreen') emit('collapseCategories');
    tab = next;
    if (front()) changed();
    else open(next, tabs[next]);
  };

  return {
    all: () => screens,
    tab: () => tab,
    front,
    open,
    close,
    switchTab,
    /** Shows the first screen of a tab, whatever lay above it. */
    showTab(next: Tab) {
      switchTab(next);
      if (front()?.key !== next) switchTab(next);
    },
    reset() {
      [screens, tab] = [[], 'StartScreen'];
    },
  };
}
export type Screens = ReturnType<typeof createScreens>;
