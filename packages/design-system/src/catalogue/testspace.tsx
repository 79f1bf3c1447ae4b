import { Catalogue } from './catalogue';

/** Every component at work, for developers. The examples are evaluated when the screen is first drawn, not when the app starts. */
export const Testspace = () => <Catalogue />;
