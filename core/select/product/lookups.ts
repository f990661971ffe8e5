import type { CategoryProduct, MenuProduct, MenuProducts } from '../../domain/records/menu';
import { isProductACondiment } from '../../rules/bag/condiments';
import { collectBasePriceAndCalories } from '../../rules/menu/combos';
import { keyedBy } from '../../rules/values/lists';
import { derive, memoizeByArguments, NO_FIELDS } from '../derive';
import { categoriesProducts, images, products } from '../menu';

const productIn = (menu: MenuProducts, id = ''): Partial<MenuProduct> => menu[id] ?? NO_FIELDS;

const relatedIn = (menu: MenuProducts, product: Partial<MenuProduct>) =>
  (product.relatedProducts ?? []).map((id) => productIn(menu, id));

/** The product with this id, or an empty record if the menu doesn't have it. */
export const byId = memoizeByArguments((id?: string) => (state) => productIn(products(state), id));

/** The products with these ids that are on the menu, in no particular order. */
export const byIds = memoizeByArguments((ids: readonly string[]) =>
  derive([products], (menu) => Object.values(menu).filter(({ id }) => ids.includes(id))),
);

/** The products with these ids, in a record with the ids as keys. */
export const byIdsNormalized = memoizeByArguments((ids: readonly string[]) =>
  derive([byIds(ids)], (found) => keyedBy(found, ({ id }) => id)),
);

/**
 * Selects any products by their ids, not only a combo's items and modifiers. Keeps the order of `ids`. Missing products
 * are `undefined`.
 */
export const selectedComboChildProductsAndModifiers = memoizeByArguments((ids: readonly string[]) =>
  derive([products], (menu) => ids.map((id) => menu[id])),
);

/**
 * Selects the related products of the product with this id: its other sizes. Sizes that the menu doesn't have are empty
 * records.
 */
export const byRelatedId = memoizeByArguments((id?: string) => derive([products, byId(id)], relatedIn));

/** Like `byRelatedId`, but a size is an empty record if `ids` doesn't contain its product id. Not used in the app. */
export const byRelatedProductsIds = memoizeByArguments((ids: readonly string[], id?: string) =>
  derive([byIdsNormalized(ids), byId(id)], relatedIn),
);

/**
 * Selects the options in which a product is sold, such as grilled and crispy. Options that the menu lacks are
 * `undefined`.
 */
export const optionProductsById = memoizeByArguments((id?: string) =>
  derive([products, byId(id)], (menu, { optionProducts }) => optionProducts?.map((optionId) => menu[optionId])),
);

/**
 * Selects an object with the product's picture in `image`. If there is none, uses another picture, such as that of
 * another size.
 */
export const imageById = memoizeByArguments((id: string = '') =>
  derive([images, byId(id), categoriesProducts], (all, { relatedProducts = [] }, entries): Partial<CategoryProduct> => {
    const image = [id, ...relatedProducts].map((candidate) => all[candidate]).find(Boolean);
    if (image) return image;
    const entry = entries.find((candidate) => candidate.id === id);
    return entry ? { id, displayName: entry.displayName, image: entry.image } : NO_FIELDS;
  }),
);

/**
 * A product's default price and calories. For a combo, adds up its default items and ignores the combo's own
 * `defaultPrice`.
 */
export const basePriceAndCalories = memoizeByArguments((id?: string) =>
  derive([byId(id), products], collectBasePriceAndCalories),
);

/** All condiments on the menu. To get only the condiments of certain products, use `condimentsByIds`. */
export const allCondiments = derive([products], (menu) => Object.values(menu).filter(isProductACondiment));

/**
 * Selects the condiments that the menu offers with these products, without duplicates. `ids` are the ids of the
 * products, not of the condiments.
 */
export const condimentsByIds = memoizeByArguments((ids: readonly string[]) =>
  derive([byIds(ids), products], (found, menu) => {
    const items = found.flatMap(({ condiments }) => condiments ?? []).flatMap((group) => group.modifierItems ?? []);
    return [...new Set(items.flatMap(({ modifierProductId }) => menu[modifierProductId] ?? []))];
  }),
);
