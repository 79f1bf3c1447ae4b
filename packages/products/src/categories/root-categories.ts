import type { CategoriesProvider, Category } from '@qv/integration';
import type { ImageSourcePropType } from 'react-native';

export interface Root {
  id: string;
  name: string;
  picture: ImageSourcePropType;
  category: Category;
}

/** The categories that can be shown: those with a name and a picture that lead somewhere. */
export const getRoots = (provider: CategoriesProvider): Root[] =>
  provider.categories.flatMap(category => {
    const { name, subcategories, onCategoryClick = provider.onCategoryClick } = category;
    const id = category.ID || provider.getCategoryId(category);
    const picture = category.backgroundImage ?? provider.getCategoryImage(category);
    return id && name && picture && (subcategories || onCategoryClick) ? [{ id, name, picture, category }] : [];
  });

/** A category opens what is special to it, or its subcategories, or its products. */
export function choose(category: Category, provider: CategoriesProvider, unfold?: () => void) {
  if (category.onCategoryClick) category.onCategoryClick();
  else if (category.subcategories?.length && unfold) unfold();
  else provider.onCategoryClick?.(category);
}
