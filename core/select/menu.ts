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

/** Contains only products that also exist in the menu's `products`. */
export type CategoryWithKnownProducts = Omit<MenuCategory, 'products' | 'subcategories'> & {
  products: CategoryProduct[];
  subcategories: { name: string; products: CategoryProduct[] }[];
};

const NO_INFO_BANNER: MenuInfoBanner = { title: '', header: '', description: '' };
const UNKNOWN_SIZE_NAME = showMyEmoji('1F42E');

/** The whole slice, not a list of dishes. */
export const items = (state: RootState) => state.menu;

/** By product id. Includes modifiers and sold-out products. */
export const products = (state: RootState) => items(state).products;
export const hasProducts = (state: RootState) => !isEmptyRecord(products(state));
/** Unused. For a product's modifiers, use `product.filledModifiers`. */
export const modifiers = (state: RootState) => items(state).modifierGroups ?? NO_FIELDS;
/** By size id. Each "group" is one size, such as "Large". */
export const sizeGroups = (state: RootState): SizeGroups => items(state).sizeGroups ?? NO_FIELDS;
/** The names of modifier groups, such as "Sauces", by `productGroupId`. */
export const productGroups = (state: RootState): ProductGroups => items(state).productGroups ?? NO_FIELDS;
/** The names of items with several sizes or amounts, such as "Fries" or "Onions", by group id. */
export const itemGroups = (state: RootState) => items(state).itemGroups;
/** By product id. */
export const images = (state: RootState): MenuImages => items(state).images ?? NO_FIELDS;
/** The icons on the size buttons of drinks, by size id. */
export const productSizeIcons = (state: RootState) => items(state).productSizeIcons ?? NO_FIELDS;
/** Unused. For the discounts that apply now, use `user.activeAutoDiscounts`. */
export const autoDiscounts = (state: RootState) => items(state).autoDiscounts ?? NO_ITEMS;
/** The dishes that the brand recommends, in groups. */
export const topPicks = (state: RootState) => items(state).topPicks ?? NO_ITEMS;
/** Always empty. To check whether a product is available, read its `isAvailable`. */
export const unavailableMenuItems = (state: RootState) => items(state).unavailableMenuItems ?? NO_ITEMS;
/** All badges, such as "New". For those that are valid today, use `badges`. */
export const badgeGroups = (state: RootState) => items(state).badges ?? NO_ITEMS;
/** Despite the name, the title and subtitle of the deals page, which ask guests to sign up. */
export const infoBanner = (state: RootState) => items(state).infoBanner ?? NO_INFO_BANNER;
export const caloriesLegal = (state: RootState) => items(state).caloriesLegal;
/** Unused. */
export const externalId = (state: RootState) => items(state).externalId;
/** Read this time with `new Date(…)`, because it can be a string. */
export const loadedAt = (state: RootState) => items(state).loadedAt;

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

/** By `categoryId`, not by `id`. */
export const categoriesById = derive([categories], (all) => keyedBy(all, ({ categoryId }) => categoryId));
/** A product in two categories is listed twice. */
export const categoriesProducts = derive([categories], (all) => all.flatMap((category) => category.products));
/** A category stays in the list even if none of its products is visible. */
export const categoriesFilteredByVisible = derive([categories], (all) => filterInvisibleItemsFromCategories(all));

export const categoriesAvailable = derive([categories, products], (all, byId) =>
  all.filter((category) => category.isAvailable && category.products.some(({ id }) => byId[id]?.isAvailable)),
);

/** "Dayparting data" means serving hours, such as those of breakfast. */
export const isDaypartingDataAvailable = derive([categories], (all) =>
  all.some(({ validityIntervals }) => !!validityIntervals?.length),
);

export const topPicksFilteredInvisibleItems = derive([topPicks], (list) => filterInvisibleItemsFromCategories(list));

/** The number by which the app sorts this size, or "" if there is none. */
export const sizeGroupSequence = memoizeByArguments(
  (size?: string) => (state) => sizeGroups(state)[size ?? '']?.sequence ?? '',
);

/** Each "size group" is one size, such as "Large". For an unknown size, selects a placeholder (a cow emoji). */
export const sizeGroupName = memoizeByArguments(
  (size?: string) => (state) => sizeGroups(state)[size ?? '']?.name ?? UNKNOWN_SIZE_NAME,
);

/** For the size buttons. Selects entries such as `{ id: 'cola-l', size: 'L', sizeGroupName: 'Large', price: 2 }`. */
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

/** Selects `{ name: 'Onions' }`, for example. An item's group contains its sizes or amounts. */
export const itemGroupById = memoizeByArguments(
  (id?: string) =>
    (state): { name?: string } =>
      itemGroups(state)?.[id ?? ''] ?? NO_FIELDS,
);

/** Selects today's badges. `itemType` must be "CATEGORIES" or "PRODUCTS". */
export const badges = memoizeByArguments((itemType: string) =>
  deriveEachMinute([badgeGroups], (all) => getValidBadges(all, itemType)),
);
