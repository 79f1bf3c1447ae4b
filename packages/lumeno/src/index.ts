export { registerLumenoComponent } from './start';
