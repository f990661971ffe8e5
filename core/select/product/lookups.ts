import type { CategoryProduct, MenuProduct, MenuProducts } from '../../domain/records/menu';
import { isProductACondiment } from '../../rules/bag/condiments';
import { collectBasePriceAndCalories } from '../../rules/menu/combos';
import { keyedBy } from '../../rules/values/lists';
import { derive, memoizeByArguments, NO_FIELDS } from '../derive';
import { categoriesProducts, images, products } from '../menu';

const productIn = (menu: MenuProducts, id = ''): Partial<MenuProduct> => menu[id] ?? NO_FIELDS;

const relatedIn = (menu: MenuProducts, product: Partial<MenuProduct>) =>
  (product.relatedProducts ?? []).map((id) => productIn(menu, id));

/** An empty record if the menu lacks the product. */
export const byId = memoizeByArguments((id?: string) => (state) => productIn(products(state), id));

/** Omits products that the menu lacks. The result isn't in the order of `ids`. */
export const byIds = memoizeByArguments((ids: readonly string[]) =>
  derive([products], (menu) => Object.values(menu).filter(({ id }) => ids.includes(id))),
);

export const byIdsNormalized = memoizeByArguments((ids: readonly string[]) =>
  derive([byIds(ids)], (found) => keyedBy(found, ({ id }) => id)),
);

/** Despite the name, selects any products, in the order of `ids`. Products that the menu lacks are `undefined`. */
export const selectedComboChildProductsAndModifiers = memoizeByArguments((ids: readonly string[]) =>
  derive([products], (menu) => ids.map((id) => menu[id])),
);

/** The product's other sizes. Sizes that the menu lacks are empty records. */
export const byRelatedId = memoizeByArguments((id?: string) => derive([products, byId(id)], relatedIn));

/** Unused. */
export const byRelatedProductsIds = memoizeByArguments((ids: readonly string[], id?: string) =>
  derive([byIdsNormalized(ids), byId(id)], relatedIn),
);

/** Options such as grilled and crispy. Those that the menu lacks are `undefined`. */
export const optionProductsById = memoizeByArguments((id?: string) =>
  derive([products, byId(id)], (menu, { optionProducts }) => optionProducts?.map((optionId) => menu[optionId])),
);

/** If the product has no picture, selects another one, such as that of another size. */
export const imageById = memoizeByArguments((id: string = '') =>
  derive([images, byId(id), categoriesProducts], (all, { relatedProducts = [] }, entries): Partial<CategoryProduct> => {
    const image = [id, ...relatedProducts].map((candidate) => all[candidate]).find(Boolean);
    if (image) return image;
    const entry = entries.find((candidate) => candidate.id === id);
    return entry ? { id, displayName: entry.displayName, image: entry.image } : NO_FIELDS;
  }),
);

export const basePriceAndCalories = memoizeByArguments((id?: string) =>
  derive([byId(id), products], collectBasePriceAndCalories),
);

export const allCondiments = derive([products], (menu) => Object.values(menu).filter(isProductACondiment));

/** `ids` are the ids of the products with which the menu offers condiments, not of the condiments. */
export const condimentsByIds = memoizeByArguments((ids: readonly string[]) =>
  derive([byIds(ids), products], (found, menu) => {
    const items = found.flatMap(({ condiments }) => condiments ?? []).flatMap((group) => group.modifierItems ?? []);
    return [...new Set(items.flatMap(({ modifierProductId }) => menu[modifierProductId] ?? []))];
  }),
);
