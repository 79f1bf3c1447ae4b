export { URL_KEY } from './service/urls';
export {
  initPDSwithAddToShoppingListCTA,
  initProductEntryWithAddToShoppingListCTA,
  registerShoppingListComponent,
  SHOPPING_LIST_SCREEN_APP_KEY,
} from './start';
