import { EProductsSizeGroupKeys } from '../domain/enums/menu';
import type {
  CategoryProduct,
  MenuCategory,
  MenuImages,
  MenuInfoBanner,
  MenuProduct,
  ProductGroups,
  SizeGroups,
} from '../domain/records/menu';
import { getValidBadges } from '../rules/menu/badges';
import { filterInvisibleItemsFromCategories } from '../rules/menu/categories';
import { showMyEmoji } from '../rules/menu/products';
import { isEmptyRecord } from '../rules/values/isRecord';
import { keyedBy } from '../rules/values/lists';
import type { RootState } from '../store/RootState';
import { derive, deriveEachMinute, memoizeByArguments, memoizeByList, NO_FIELDS, NO_ITEMS } from './derive';

/** A category of the menu. Contains only products that also exist in the menu's `products`. */
export type CategoryWithKnownProducts = Omit<MenuCategory, 'products' | 'subcategories'> & {
  products: CategoryProduct[];
  subcategories: { name: string; products: CategoryProduct[] }[];
};

const NO_INFO_BANNER: MenuInfoBanner = { title: '', header: '', description: '' };
const UNKNOWN_SIZE_NAME = showMyEmoji('1F42E');

/** The whole slice `menu`, not a list of dishes. Contains products, categories, pictures and more. */
export const items = (state: RootState) => state.menu;

/** All products of the menu, keyed by product id. Includes modifiers and sold-out products. */
export const products = (state: RootState) => items(state).products;
export const hasProducts = (state: RootState) => !isEmptyRecord(products(state));
/**
 * The menu's modifier groups, which the app doesn't use at present. For a product's modifiers, use
 * `product.filledModifiers`.
 */
export const modifiers = (state: RootState) => items(state).modifierGroups ?? NO_FIELDS;
/** The names and the order of the menu's sizes, such as "Large". Keyed by size id: each "group" is one size. */
export const sizeGroups = (state: RootState): SizeGroups => items(state).sizeGroups ?? NO_FIELDS;
/** The names of modifier groups, such as "Sauces", keyed by `productGroupId`. */
export const productGroups = (state: RootState): ProductGroups => items(state).productGroups ?? NO_FIELDS;
/**
 * The names of items that come in several sizes or amounts, such as "Fries" or "Onions". Keyed by the item's group id.
 */
export const itemGroups = (state: RootState) => items(state).itemGroups;
/** The pictures of the products, keyed by product id. */
export const images = (state: RootState): MenuImages => items(state).images ?? NO_FIELDS;
/** The icons on the size buttons of drinks. Each key is a size id, and each value contains the icon's URL. */
export const productSizeIcons = (state: RootState) => items(state).productSizeIcons ?? NO_FIELDS;
/**
 * The automatic discounts in the menu's data, which the app doesn't use. For the discounts that apply now, use
 * `user.activeAutoDiscounts`.
 */
export const autoDiscounts = (state: RootState) => items(state).autoDiscounts ?? NO_ITEMS;
/** The dishes that the brand recommends, in groups. */
export const topPicks = (state: RootState) => items(state).topPicks ?? NO_ITEMS;
/**
 * Always an empty list, because the app never fills it. To check whether a product is available, read its
 * `isAvailable`.
 */
export const unavailableMenuItems = (state: RootState) => items(state).unavailableMenuItems ?? NO_ITEMS;
/**
 * All badges of the menu, such as "New", each with the ids of its products or categories. For the badges that are valid
 * today, use `badges`.
 */
export const badgeGroups = (state: RootState) => items(state).badges ?? NO_ITEMS;
/** The texts that ask guests to sign up on the deals page. They are the page's title and subtitle, not a banner. */
export const infoBanner = (state: RootState) => items(state).infoBanner ?? NO_INFO_BANNER;
/** The legal note about calories, which several pages show, such as the menu and the bag. */
export const caloriesLegal = (state: RootState) => items(state).caloriesLegal;
/** The menu's id in the back end's menu system. The app doesn't use this id at present. */
export const externalId = (state: RootState) => items(state).externalId;
/** When the app loaded the menu. Read it with `new Date(…)`, because it can be a string. */
export const loadedAt = (state: RootState) => items(state).loadedAt;

/** The menu's categories. Their product lists leave out products that are missing in the menu's `products`. */
export const categories = derive(
  [(state) => items(state).categories, products],
  (all, byId): CategoryWithKnownProducts[] => {
    const onMenu = (entries?: CategoryProduct[]) => (entries ?? []).filter(({ id }) => !isEmptyRecord(byId[id]));
    return (all ?? []).map((category) => ({
      ...category,
      products: onMenu(category.products),
      subcategories: (category.subcategories ?? []).map(({ name, products }) => ({ name, products: onMenu(products) })),
    }));
  },
);

/** The categories in a record. The keys are their `categoryId`s, not their `id`s. */
export const categoriesById = derive([categories], (all) => keyedBy(all, ({ categoryId }) => categoryId));
/** The `products` of all categories in one list. A product in two categories is listed twice. */
export const categoriesProducts = derive([categories], (all) => all.flatMap((category) => category.products));
/**
 * All categories of the menu, but without their invisible products. A category stays in the list even if none of its
 * products is visible.
 */
export const categoriesFilteredByVisible = derive([categories], (all) => filterInvisibleItemsFromCategories(all));

/** The categories that are available and have at least one available product. */
export const categoriesAvailable = derive([categories, products], (all, byId) =>
  all.filter((category) => category.isAvailable && category.products.some(({ id }) => byId[id]?.isAvailable)),
);

/** True if the menu contains serving hours ("dayparting data") for at least one category, such as breakfast. */
export const isDaypartingDataAvailable = derive([categories], (all) =>
  all.some(({ validityIntervals }) => !!validityIntervals?.length),
);

/** The groups of recommended dishes (`topPicks`), but only with visible products (`isVisible`). */
export const topPicksFilteredInvisibleItems = derive([topPicks], (list) => filterInvisibleItemsFromCategories(list));

/** Selects the number by which the app sorts this size among all sizes. Selects "" if there is none. */
export const sizeGroupSequence = memoizeByArguments(
  (size?: string) => (state) => sizeGroups(state)[size ?? '']?.sequence ?? '',
);

/**
 * The name of one size, such as "Large". Each "size group" is one size. For an unknown size, a cow emoji as a
 * placeholder.
 */
export const sizeGroupName = memoizeByArguments(
  (size?: string) => (state) => sizeGroups(state)[size ?? '']?.name ?? UNKNOWN_SIZE_NAME,
);

/**
 * Selects one entry for each size button, such as `{ id: 'cola-l', size: 'L', sizeGroupName: 'Large', price: 2 }`.
 * Pass a list with one product for each size.
 */
export const sizeGroupNames = memoizeByList(
  (product: Partial<MenuProduct>) => product.id,
  (sizes) =>
    derive([sizeGroups], (groups) => {
      const showsProductNames = sizes.some(({ size }) => size === EProductsSizeGroupKeys.SIZE_GROUP_9999);
      return sizes.map(({ id, size, displayName, defaultPrice }) => ({
        id,
        size,
        sizeGroupName: showsProductNames ? displayName : (groups[size ?? '']?.name ?? UNKNOWN_SIZE_NAME),
        price: defaultPrice,
      }));
    }),
);

/**
 * Selects an item's name by the id of the item's group, for example `{ name: 'Onions' }`. The group contains the item's
 * sizes or amounts.
 */
export const itemGroupById = memoizeByArguments(
  (id?: string) =>
    (state): { name?: string } =>
      itemGroups(state)?.[id ?? ''] ?? NO_FIELDS,
);

/** Selects the badges, such as "New", that are valid today. `itemType` must be "CATEGORIES" or "PRODUCTS". */
export const badges = memoizeByArguments((itemType: string) =>
  deriveEachMinute([badgeGroups], (all) => getValidBadges(all, itemType)),
);
