import { Footnotes } from '../footnotes/footnotes';
import { registerComposingModule } from './modules';

/** The footnotes below composed pages. */
export function initComposingApi() {
  // A call, not an element: the page must learn that there is nothing to show.
  registerComposingModule({ id: 'Footnotes', renderComponent: () => Footnotes() });
}
