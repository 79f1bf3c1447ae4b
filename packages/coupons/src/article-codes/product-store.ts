import { create } from 'zustand';

type CodesByArticle = ReadonlyMap<number, readonly string[]>;

interface ProductStore {
  /** An empty list: the article has no codes. No entry: nobody has asked yet. */
  couponCodesForArticles: CodesByArticle;
  setCouponCodesForArticles: (entries: CodesByArticle) => void;
}

/** Which coupons count for which article. That is the same for every customer, so a logout leaves it alone. */
export const useProductStore = create<ProductStore>(set => ({
  couponCodesForArticles: new Map(),
  setCouponCodesForArticles: entries =>
    set(({ couponCodesForArticles }) => ({ couponCodesForArticles: new Map([...couponCodesForArticles, ...entries]) })),
}));

export const clearCouponCodesForArticles = () => useProductStore.setState({ couponCodesForArticles: new Map() });
