export { startReviews } from './start';
