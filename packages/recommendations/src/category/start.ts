import { LauncherParams, Navigator } from '@qv/core';
import { registerCategoriesProvider } from '@qv/integration';
import { t } from '../texts/translations';
import { picture } from './picture';

const ID = 'my-products';

const openMyProducts = () =>
  Navigator.navigateTo('ProductRecommendations', new LauncherParams(t('recoApp.category.headline'), {}));

/** The customer's own products, first among the categories. To be called again when the language changes. */
export const myProductsCategoryInitializer = () =>
  registerCategoriesProvider({
    ID,
    order: 1,
    categories: [
      {
        ID,
        // Read when it is drawn: a text and a picture each bring code along that the app's start can do without.
        get name() {
          return t('recoApp.category.headline');
        },
        get backgroundImage() {
          return picture;
        },
        onCategoryClick: openMyProducts,
      },
    ],
    getCategoryId: category => category.ID,
    getCategoryImage: () => undefined,
    onCategoryClick: () => {},
  });
