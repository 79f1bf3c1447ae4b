import type { CategoriesListRegistry, CategoriesProvider } from '@qv/integration';
import { create } from 'zustand';

interface Categories {
  /** In the order in which the screen shows them. */
  categoriesProviders: readonly CategoriesProvider[];
  isLoading: boolean;
}

export const CategoriesStore = create<Categories>()(() => ({ categoriesProviders: [], isLoading: false }));

const getProviders = () => CategoriesStore.getState().categoriesProviders;
const isProvided = ({ ID }: Pick<CategoriesProvider, 'ID'>) => getProviders().some(provider => provider.ID === ID);

/** What features fill the categories screen with; the first provider of an `ID` stays until it is removed. */
export const categoriesList: CategoriesListRegistry = {
  addCategoriesProvider(provider) {
    if (isProvided(provider)) return;
    CategoriesStore.setState({ categoriesProviders: [...getProviders(), provider].sort((a, b) => a.order - b.order) });
  },
  removeCategoriesProvider(provider) {
    if (!isProvided(provider)) return;
    CategoriesStore.setState({ categoriesProviders: getProviders().filter(({ ID }) => ID !== provider.ID) });
  },
  resetCategoriesProviders: () => CategoriesStore.setState({ categoriesProviders: [] }),
  handleShowLoading: isLoading => CategoriesStore.setState({ isLoading }),
};
