export { initRetailMedia } from './start';
