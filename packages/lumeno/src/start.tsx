/*
 * Adds the texts and registers the screen under the name by which the host opens it, handing on
 * the launch properties.
 */
import { registerComponent } from '@qv/core';
import { LumenoEntryScreen } from './screen/lumeno-entry-screen';
import { initializeLumenoTexts } from './texts/translations';

/** The family programme's texts and "LumenoScreen". */
export function registerLumenoComponent() {
  initializeLumenoTexts();
  registerComponent('LumenoScreen', props => <LumenoEntryScreen {...props} />);
}
