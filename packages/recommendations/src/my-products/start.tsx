import { registerMyProducts } from '@qv/integration';
import { MyProductsView } from './list/my-products-view';

/** The second tab of the shopping list. */
export const myProductsInitializer = () => registerMyProducts(tab => <MyProductsView {...tab} />);
