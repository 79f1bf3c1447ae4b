export { registerStartScreen } from './start';
