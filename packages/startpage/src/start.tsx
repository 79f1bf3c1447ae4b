/*
 * Registers the two screens "StartScreen" and "StoreMode" with the core, and the welcome and the
 * price legend as modules that a page config can name by id. Everything runs inside once, so a
 * repeated call registers nothing again.
 */
import { once, registerComponent } from '@qv/core';
import { registerComposingModule } from '@qv/integration';
import { PriceLegendComponent } from './price-legend/price-legend';
import { StartScreen } from './start-screen/start-screen';
import { OverallPerformanceTracker } from './start-screen/trackers';
import { StoreMode } from './store-mode/store-mode';
import { initializeStartPageTexts } from './texts/translations';
import { WelcomeModule } from './welcome/welcome-module';

// Calls, not elements: the page must learn that a module has nothing to show.
const initializeWelcomeModule = () =>
  registerComposingModule({ id: 'QVAppWelcome', renderComponent: module => WelcomeModule(module) });
const initializePriceLegendModule = () =>
  registerComposingModule({ id: 'QVAppPriceLegend', renderComponent: () => PriceLegendComponent() });
const registerStoreModeComponent = () => registerComponent('StoreMode', screen => <StoreMode {...screen} />);

/** "StartScreen" and "StoreMode", and the start page's own modules. */
export const registerStartScreen = once(() => {
  // Comes first so that the cold start's time includes the registrations below. It ends in
  // usePageTimes, after the page has been measured.
  OverallPerformanceTracker.startTracking();
  registerComponent('StartScreen', screen => <StartScreen {...screen} />);
  initializeStartPageTexts();
  initializeWelcomeModule();
  initializePriceLegendModule();
  registerStoreModeComponent();
});
