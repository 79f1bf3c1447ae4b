export { StandaloneContentContainer } from './page/standalone-content-container';
export { initContent } from './start';
