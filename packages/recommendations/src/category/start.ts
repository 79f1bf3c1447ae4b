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
        name: t('recoApp.category.headline'),
        // Read when it is drawn: a picture brings a library along, which the app's start can do without.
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
