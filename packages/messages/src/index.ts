export { initializeStartPageMessageModule } from './start';
