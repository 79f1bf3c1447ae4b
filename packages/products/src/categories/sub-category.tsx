/*
 * Draws one category as a row, with a fold beneath it for its subcategories. Which category is
 * open is decided by the parent, which passes `isExpanded` and `isActive` down and hears of a
 * press through `onToggle`. That callback reaches `choose` for the category's own row but not for
 * its children. The two folds work apart from each other: one holds the category's row, the other
 * everything below it.
 */
import type { CategoriesProvider, Category } from '@qv/integration';
import { getTranslation } from '../texts/translations';
import { CategoryRow } from './category-row';
import { useRowHeights } from './dimensions';
import { Fold } from './fold';
import { choose } from './root-categories';

export const FOLDING_TIME = 150;

/** The way to everything in a category, whatever is below it. */
export function AllProductsRow({ category, provider }: { category: Category; provider: CategoriesProvider }) {
  return (
    <CategoryRow
      name={getTranslation('categories.allProducts', { name: category.name })}
      onPress={() => provider.onCategoryClick?.(category)}
    />
  );
}

interface SubCategoryProps {
  category: Category;
  provider: CategoriesProvider;
  isExpanded: boolean;
  /** False while one of its neighbours is open. */
  isActive: boolean;
  onToggle: () => void;
}

export function SubCategory({ category, provider, isExpanded, isActive, onToggle }: SubCategoryProps) {
  const { row } = useRowHeights();
  const { name, subcategories = [] } = category;
  // Stands after `useRowHeights`, because hooks must run in the same order at every drawing.
  if (!name) return null;
  const children = subcategories.filter(child => child.name);
  // Must count exactly what the second fold draws, since its height is `rows * row`. Three named
  // children and a provider with `onCategoryClick` make 4 rows, without it 3.
  const rows = children.length + Number(Boolean(provider.onCategoryClick));
  return (
    <>
      <Fold isOpen={isActive} height={row} openingTime={FOLDING_TIME} closingTime={FOLDING_TIME}>
        <CategoryRow
          name={name}
          isExpanded={subcategories.length > 0 ? isExpanded : undefined}
          onPress={() => choose(category, provider, onToggle)}
        />
      </Fold>
      <Fold isOpen={isExpanded} height={rows * row} openingTime={FOLDING_TIME} closingTime={FOLDING_TIME}>
        {provider.onCategoryClick && <AllProductsRow category={category} provider={provider} />}
        {children.map(child => (
          <CategoryRow key={`${name}-${child.name}`} name={child.name ?? ''} onPress={() => choose(child, provider)} />
        ))}
      </Fold>
    </>
  );
}
