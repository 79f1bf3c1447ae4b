import { Footnotes } from '../footnotes/footnotes';
import { registerComposingModule } from './modules';

/** The footnotes below composed pages. */
export function initComposingApi() {
  registerComposingModule({ id: 'Footnotes', renderComponent: Footnotes });
}
