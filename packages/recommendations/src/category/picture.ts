// The phone loads a default import at once, and a named one at its first use.
export { default as picture } from '../assets/my-products.jpg';
