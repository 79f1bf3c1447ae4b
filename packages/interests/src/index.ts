export { initializeInterestsModule, startInterests } from './start';
