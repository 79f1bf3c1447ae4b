import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { createSlot } from '../slot';

export interface Category {
  ID?: string;
  /** A category without a name isn't shown. */
  name?: string;
  backgroundImage?: ImageSourcePropType;
  subcategories?: readonly Category[];
  /** In place of what the provider does for its categories. */
  onCategoryClick?: () => void;
}

/** A feature's entries on the categories screen. */
export interface CategoriesProvider<Entry extends Category = Category> {
  ID: string;
  order: number;
  categories: readonly Entry[];
  getCategoryId(category: Entry): string;
  getCategoryImage(category: Entry): ImageSourcePropType | undefined;
  onCategoryClick?(category: Entry): void;
  /** When the categories were loaded; the screen calls `onReload` when it comes to the front over an hour later. */
  loadedAt?: number;
  onReload?(): void;
  /** Drawn in place of the categories. */
  renderCustomEntry?(screen: { scrollTo: (target: { y: number; animated?: boolean }) => void }): ReactNode;
}

export interface CategoriesListRegistry {
  addCategoriesProvider: (provider: CategoriesProvider) => void;
  removeCategoriesProvider: (provider: Pick<CategoriesProvider, 'ID'>) => void;
  resetCategoriesProviders: () => void;
  handleShowLoading: (isLoading: boolean) => void;
}

const { register, get: getList } = createSlot<CategoriesListRegistry>();
export const registerCategoriesListRegistry = register;

export function registerCategoriesProvider<Entry extends Category>(provider: CategoriesProvider<Entry>) {
  getList()?.addCategoriesProvider(provider as CategoriesProvider);
}
export function removeCategoriesProvider(provider: Pick<CategoriesProvider, 'ID'>) {
  getList()?.removeCategoriesProvider(provider);
}
export function resetCategoriesProviders() {
  getList()?.resetCategoriesProviders();
}
export function handleShowLoading(isLoading: boolean) {
  getList()?.handleShowLoading(isLoading);
}
