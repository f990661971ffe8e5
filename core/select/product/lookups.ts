import type { CategoryProduct, MenuProduct, MenuProducts } from '../../domain/records/menu';
import { isProductACondiment } from '../../rules/bag/condiments';
import { collectBasePriceAndCalories } from '../../rules/menu/combos';
import { keyedBy } from '../../rules/values/lists';
import { derive, memoizeByArguments, NO_FIELDS } from '../derive';
import { categoriesProducts, images, products } from '../menu';

/** Returns the product, or an empty record if the menu doesn't have it. */
const productIn = (menu: MenuProducts, id = ''): Partial<MenuProduct> => menu[id] ?? NO_FIELDS;

const relatedIn = (menu: MenuProducts, product: Partial<MenuProduct>) =>
  (product.relatedProducts ?? []).map((id) => productIn(menu, id));

/** The product with this id, or an empty record if the menu doesn't have it. */
export const byId = memoizeByArguments((id?: string) => (state) => productIn(products(state), id));

/** The products with these ids, in the order of the menu. */
export const byIds = memoizeByArguments((ids: readonly string[]) =>
  derive([products], (menu) => Object.values(menu).filter(({ id }) => ids.includes(id))),
);

/** The products with these ids, in a record with the ids as keys. */
export const byIdsNormalized = memoizeByArguments((ids: readonly string[]) =>
  derive([byIds(ids)], (found) => keyedBy(found, ({ id }) => id)),
);

/** The products with these ids, in the order of the ids. Missing products are `undefined`. */
export const selectedComboChildProductsAndModifiers = memoizeByArguments((ids: readonly string[]) =>
  derive([products], (menu) => ids.map((id) => menu[id])),
);

/** The same product in its other sizes. */
export const byRelatedId = memoizeByArguments((id?: string) => derive([products, byId(id)], relatedIn));

/** Like `byRelatedId`, but a size whose id isn't in `ids` is an empty record. */
export const byRelatedProductsIds = memoizeByArguments((ids: readonly string[], id?: string) =>
  derive([byIdsNormalized(ids), byId(id)], relatedIn),
);

/** The products that the customer can choose as options of this product. Missing products are `undefined`. */
export const optionProductsById = memoizeByArguments((id?: string) =>
  derive([products, byId(id)], (menu, { optionProducts }) => optionProducts?.map((optionId) => menu[optionId])),
);

/**
 * The product's image, or else the image of another size. If there is none, the image that a category lists for the
 * product.
 */
export const imageById = memoizeByArguments((id: string = '') =>
  derive([images, byId(id), categoriesProducts], (all, { relatedProducts = [] }, entries): Partial<CategoryProduct> => {
    const image = [id, ...relatedProducts].map((candidate) => all[candidate]).find(Boolean);
    if (image) return image;
    const entry = entries.find((candidate) => candidate.id === id);
    return entry ? { id, displayName: entry.displayName, image: entry.image } : NO_FIELDS;
  }),
);

/** The product's price and calories. For a combo, the sums over its default products. */
export const basePriceAndCalories = memoizeByArguments((id?: string) =>
  derive([byId(id), products], collectBasePriceAndCalories),
);

/** All condiments on the menu. For those of certain products, use `condimentsByIds`. */
export const allCondiments = derive([products], (menu) => Object.values(menu).filter(isProductACondiment));

/** The condiments that customers can order with these products, each listed once. */
export const condimentsByIds = memoizeByArguments((ids: readonly string[]) =>
  derive([byIds(ids), products], (found, menu) => {
    const items = found.flatMap(({ condiments }) => condiments ?? []).flatMap((group) => group.modifierItems ?? []);
    return [...new Set(items.flatMap(({ modifierProductId }) => menu[modifierProductId] ?? []))];
  }),
);
