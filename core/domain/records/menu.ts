import type { EProductKinds } from '../enums/menu';
import type { EModifierGroupType } from '../enums/modifiers';
import type { RichTextNode } from './content';
import type { Offer } from './offer';

/**
 * When the app loaded data, such as the menu. Read the time with `new Date(…)`, because a saved `Date` is restored as a
 * string.
 */
export type LoadedAt = Date | string;

/** One rule for when a product or category is available: on which weekdays, and between which dates or times. */
export type ValidityEntry = {
  /** Weekdays in capitals, such as "MONDAY". */
  dayOfTheWeek: string[];
  /** The start and the end, such as "2026-01-01/2026-12-31" for dates, or "06:00/10:30" for times of day. */
  value: string;
};

/** When a product or category is available: the dates and the times of day. */
export type ValidityInterval = { Date?: ValidityEntry[]; Time?: ValidityEntry[] };

/** The product ids of a sauce's variants: regular, on the side, and extra. */
export type SauceVariantIds = { reg?: string; onSide?: string; extra?: string };

/**
 * A product's tags (see `EProductTagValues`). `PRODUCT` marks drinks and drink carriers (trays for cups), and
 * `ITEM_TYPE` marks kids' items.
 */
export type ProductTags = { PRODUCT?: string; ITEM_TYPE?: string };

/**
 * Settings for a product that is part of a combo. The app reads `COMBO_DEFAULT_PRICE` and `COMBO_DEFAULT_BUILD` only
 * for `Nobix`.
 */
export type ProductMetadata = {
  /** The string "true" if the combo's price includes this product. A more expensive choice adds only the difference. */
  COMBO_DEFAULT_PRICE?: string;
  /** The string "true" if this product adds nothing to the combo's price, even as the most expensive choice. */
  COMBO_DEFAULT_BUILD?: string;
  MODIFIER_GROUP_TYPE?: string;
};

/** How much of a nutrient a product contains, such as `{ name: 'Sodium (mg)', value: '2,450 mg' }`. */
export type NutritionalFact = { name: string; value: string | number };

export type NutritionData = {
  calories?: string;
  calorieRange?: { min?: number; max?: number };
  nutritionalFacts?: NutritionalFact[];
  allergicInformation?: string;
  ingredientStatement?: string;
};

/** A modifier of a product, such as onions. Also used for an amount of an ingredient, such as "extra onions". */
export type ModifierItem = {
  modifierProductId: string;
  price?: number;
  defaultQuantity?: number;
  minQuantity?: number;
  maxQuantity?: number;
  actionCodes?: string[];
  /** The item's position among the items of its group. */
  sequence?: number;
  /** Amounts of this ingredient that the customer can choose, such as "extra". */
  modifierItems?: ModifierItem[];
  /** Groups of options for this modifier itself, such as the dressing of a side salad. */
  modifiers?: ModifierGroup[];
};

/** A group of a product's modifiers, such as the sauces or the types of wings. */
export type ModifierGroup = {
  productGroupId: string;
  modifierGroupType?: EModifierGroupType;
  minQuantity?: number;
  maxQuantity?: number;
  freeQuantity?: number;
  modifierItems?: ModifierItem[];
};

/** A product that the customer can choose for one part (slot) of a combo, or a group of such products. */
export type ChildSlotEntry = {
  id: string;
  /** The product's price in this combo. The combo's own price may already include some or all of this amount. */
  price?: number;
  kind?: EProductKinds;
  metadata?: ProductMetadata;
  isSelectedByDefault?: boolean;
  groupId?: string;
  comboSection?: string;
  products?: ChildSlotEntry[];
};

/** One part of a combo, such as the drink, with the products from which the customer can choose. */
export type ChildSlot = {
  defaultProductId?: string;
  displayName?: string;
  isEntree?: boolean;
  products: ChildSlotEntry[];
};

export type MenuProduct = {
  id: string;
  displayName?: string;
  /** The product's name without its size. */
  parentName?: string;
  description?: string;
  defaultPrice?: number;
  /** The price during a promotion. Missing or 0 if there is no promotion. */
  promoPrice?: number;
  happyHourPrice?: number;
  isAvailable?: boolean;
  /**
   * False if the app can't sell the product, such as a beer that is only served in the restaurant. Missing means true.
   */
  isSaleable?: boolean;
  isVisible?: boolean;
  productKind?: string;
  productType?: string;
  bogoType?: string;
  hasChildItems?: boolean;
  makeItAMeal?: boolean;
  /** The ids of the combos to which the customer can upgrade this product. */
  upgradeProducts?: string[];
  categoryIds?: string[];
  childProducts?: ChildSlot[];
  modifiers?: ModifierGroup[];
  condiments?: ModifierGroup[];
  nutritionData?: NutritionData;
  tags?: ProductTags;
  /** The id of the product's size. The menu's `sizeGroups` contains the name for each id, such as "Large". */
  size?: string;
  /** The ids of the product's other sizes. On the menu, each size is a product with its own id. */
  relatedProducts?: string[];
  optionProducts?: string[];
  /** For a sauce: the ids of its other variants. A regular sauce usually has `onSide` and `extra`, but no `reg`. */
  relatedItems?: SauceVariantIds;
  heatIndex?: number;
  heatIndexName?: string;
  /** True for a choice such as "No sauce". */
  withoutAnything?: boolean;
  validityIntervals?: ValidityInterval[];
  validity?: unknown[];
  metadata?: ProductMetadata;
};

/** The products of a menu, keyed by product id. */
export type MenuProducts = Record<string, MenuProduct>;

/** A product in the list of a category. Its price and other details are in `MenuProduct`. */
export type CategoryProduct = {
  id: string;
  displayName?: string;
  /** The path segment of the product in web URLs and deep links. */
  nameInUrl?: string;
  image?: string;
  isVisible?: boolean;
};

export type MenuSubcategory = { name: string; products?: CategoryProduct[] };

/** A banner at the top of a category's page. */
export type CategoryTopSection = {
  id: string;
  title?: string;
  description?: string;
  image?: string;
  viewDetailsTitle?: string;
  legalMessage?: string;
};

export type MenuCategory = {
  id: string;
  categoryId: string;
  categoryName: string;
  /** The path segment of the category in web URLs and deep links. */
  nameInUrl?: string;
  /** The ids of other categories, if this category collects its products from them. */
  categoryIdList?: string[];
  parentCategoryId?: string;
  hasNestedCategories?: boolean;
  isNestedCategory?: boolean;
  isAvailable?: boolean;
  image?: string;
  taglineHeading?: string;
  taglineDescription?: string;
  topSections?: CategoryTopSection[];
  products?: CategoryProduct[];
  subcategories?: MenuSubcategory[];
  validityIntervals?: ValidityInterval[];
  /**
   * If several top-level categories have the same name, the menu lists only one of them. The highest `DEFAULT_REASON`
   * wins.
   */
  metadata?: { DEFAULT_REASON?: number };
};

/** A category with recommended products. */
export type TopPicks = Partial<MenuCategory> & { title?: string };

/** A label on certain products or categories of the menu, such as "New". */
export type MenuBadge = {
  itemIds: string[];
  itemType?: string;
  displayText?: string;
  name?: string;
  startDate?: string;
  endDate?: string;
  textColor?: string;
  backgroundColor?: string;
};

/**
 * The names of modifier groups, such as "Sauces", keyed by `productGroupId`. For groups that contain one item's sizes
 * or amounts, use `ItemGroups`.
 */
export type ProductGroups = Record<string, { name: string }>;
/** Item names, such as "Fries" or "Onions", keyed by group id. A group contains the item's sizes or amounts. */
export type ItemGroups = Record<string, { name: string }>;
/** A size in which products are sold, such as "Large". The app sorts the sizes by `sequence`. */
export type ProductSize = { name: string; sequence?: number };
/** The menu's sizes, keyed by id. `MenuProduct.size` contains this id. */
export type SizeGroups = Record<string, ProductSize>;
/** The pictures of the products, keyed by product id. */
export type MenuImages = Record<string, { image?: string }>;
/** The `infoBanner` in the menu's data: texts on the deals page that ask guests to sign up. */
export type MenuInfoBanner = { title?: string; header?: string; description?: string };

/** The fields that `MenuResponse` and `StoredMenu` have in common. */
export type MenuContent = {
  products: MenuProducts;
  categories?: MenuCategory[];
  topPicks?: TopPicks[];
  modifierGroups?: Record<string, unknown>;
  productGroups?: ProductGroups;
  itemGroups?: ItemGroups;
  sizeGroups?: SizeGroups;
  productSizeIcons?: Record<string, { iconUrl?: string }>;
  badges?: MenuBadge[];
  infoBanner?: MenuInfoBanner;
  caloriesLegal?: RichTextNode;
  externalId?: string;
  autoDiscounts?: Offer[];
};

export type MenuResponse = MenuContent & {
  mappedCategories?: Partial<MenuContent>;
  productToItems?: unknown;
  validity?: unknown;
};

/** The menu that the app keeps in the Redux state, with the products' pictures and the time of loading. */
export type StoredMenu = MenuContent & { images?: MenuImages; loadedAt?: LoadedAt | null };

/** The sold-out products of a restaurant. */
export type UnavailableMenuItems = {
  brand?: string;
  locationId?: string | number;
  channelId?: string;
  itemUnavailabilityList?: { itemId: string }[];
};

/** The request that asks whether the app's stored menu is stale. Despite the name, it clears nothing. */
export type ClearCacheRequest = { platform: string; menu: { loadedAt: string } };
/**
 * Tells which of the app's stored data is stale. If `cachesToClear` contains "menu", the app must load the menu again.
 */
export type ClearCacheResponse = { cachesToClear?: string[] };
