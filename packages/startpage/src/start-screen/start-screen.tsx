import { ConnectionChecker, createLogger, type HostLaunchProperties, Screen, useLocale } from '@qv/core';
import { useEffect } from 'react';
import { START_PAGE_CONFIGS } from './module-lists';
import { StartPage } from './start-page';
import { StartScreenPerformanceTracker } from './trackers';

/** Without what changes whenever another screen covers this one: the modules would all be drawn anew. */
export type StartScreenProps = Omit<HostLaunchProperties, 'isVisible'>;

const logger = createLogger('app-experience-composing', '1023313308');

/** The first screen of the app, with what the customer's country offers. */
export function StartScreen({ isVisible: _, ...screen }: HostLaunchProperties) {
  StartScreenPerformanceTracker.startTracking();
  const { locale, localeCountry } = useLocale();
  const config = START_PAGE_CONFIGS[localeCountry];
  useEffect(() => {
    if (!config) logger.warn(`No config found for locale country ${localeCountry}`, 'StartScreen');
  }, [config, localeCountry]);
  if (!config) return null;
  return (
    <Screen>
      <ConnectionChecker>
        {/* In another language nothing may stay as it was drawn. */}
        <StartPage
          key={locale}
          config={config}
          loginState={screen}
          features={screen.features}
          selectedStore={screen.selectedStore}
        />
      </ConnectionChecker>
    </Screen>
  );
}
