export { initPaybackModule } from './start';
