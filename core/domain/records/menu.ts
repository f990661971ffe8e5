import type { EProductKinds } from '../enums/menu';
import type { EModifierGroupType } from '../enums/modifiers';
import type { RichTextNode } from './content';
import type { Offer } from './offer';

/** Read it with `new Date(…)`, because a saved `Date` is restored as a string. */
export type LoadedAt = Date | string;

/** One rule for when a product or category is available. */
export type ValidityEntry = {
  /** In capitals, such as "MONDAY". */
  dayOfTheWeek: string[];
  /** "2026-01-01/2026-12-31" for dates, or "06:00/10:30" for times of day. */
  value: string;
};

/** When a product or category is available. */
export type ValidityInterval = { Date?: ValidityEntry[]; Time?: ValidityEntry[] };

export type SauceVariantIds = { reg?: string; onSide?: string; extra?: string };

/** `PRODUCT` marks drinks and drink carriers, and `ITEM_TYPE` kids' items (see `EProductTagValues`). */
export type ProductTags = { PRODUCT?: string; ITEM_TYPE?: string };

/** For a product in a combo. Only `Nobix` uses them. */
export type ProductMetadata = {
  /** "true" if the combo's price includes this product. A dearer choice adds only the difference. */
  COMBO_DEFAULT_PRICE?: string;
  /** "true" if this product adds nothing to the combo's price, even as the dearest choice. */
  COMBO_DEFAULT_BUILD?: string;
  MODIFIER_GROUP_TYPE?: string;
};

/** Such as `{ name: 'Sodium (mg)', value: '2,450 mg' }`. */
export type NutritionalFact = { name: string; value: string | number };

export type NutritionData = {
  calories?: string;
  calorieRange?: { min?: number; max?: number };
  nutritionalFacts?: NutritionalFact[];
  allergicInformation?: string;
  ingredientStatement?: string;
};

/** Such as onions, or an amount of an ingredient, such as "extra onions". */
export type ModifierItem = {
  modifierProductId: string;
  price?: number;
  defaultQuantity?: number;
  minQuantity?: number;
  maxQuantity?: number;
  actionCodes?: string[];
  /** The item's position in its group. */
  sequence?: number;
  /** Amounts of this ingredient, such as "extra". */
  modifierItems?: ModifierItem[];
  /** Choices for this modifier itself, such as the dressing of a side salad. */
  modifiers?: ModifierGroup[];
};

/** Such as the sauces, or the types of wings. */
export type ModifierGroup = {
  productGroupId: string;
  modifierGroupType?: EModifierGroupType;
  minQuantity?: number;
  maxQuantity?: number;
  freeQuantity?: number;
  modifierItems?: ModifierItem[];
};

/** One product for a combo's slot, or a group of such products. */
export type ChildSlotEntry = {
  id: string;
  /** This product's price in the combo. The combo's own price may already include some or all of this amount. */
  price?: number;
  kind?: EProductKinds;
  metadata?: ProductMetadata;
  isSelectedByDefault?: boolean;
  groupId?: string;
  comboSection?: string;
  products?: ChildSlotEntry[];
};

/** One part of a combo, such as the drink. */
export type ChildSlot = {
  defaultProductId?: string;
  displayName?: string;
  isEntree?: boolean;
  products: ChildSlotEntry[];
};

export type MenuProduct = {
  id: string;
  displayName?: string;
  /** The name without the size. */
  parentName?: string;
  description?: string;
  defaultPrice?: number;
  /** Missing or 0 if there is no promotion. */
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
  /** The combos to which the customer can upgrade this product. */
  upgradeProducts?: string[];
  categoryIds?: string[];
  childProducts?: ChildSlot[];
  modifiers?: ModifierGroup[];
  condiments?: ModifierGroup[];
  nutritionData?: NutritionData;
  tags?: ProductTags;
  /** A key of the menu's `sizeGroups`, which name the sizes. */
  size?: string;
  /** The product's other sizes. Each size is a product with its own id. */
  relatedProducts?: string[];
  optionProducts?: string[];
  /** For a sauce: its other variants. A regular sauce usually has no `reg`. */
  relatedItems?: SauceVariantIds;
  heatIndex?: number;
  heatIndexName?: string;
  /** True for a choice such as "No sauce". */
  withoutAnything?: boolean;
  validityIntervals?: ValidityInterval[];
  validity?: unknown[];
  metadata?: ProductMetadata;
};

/** By product id. */
export type MenuProducts = Record<string, MenuProduct>;

/** Price and other details are in `MenuProduct`. */
export type CategoryProduct = {
  id: string;
  displayName?: string;
  /** The product's path segment in web URLs and deep links. */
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
  /** The category's path segment in web URLs and deep links. */
  nameInUrl?: string;
  /** Other categories, from which this one collects its products. */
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
  /** Of top-level categories with the same name, the menu only lists the one with the highest `DEFAULT_REASON`. */
  metadata?: { DEFAULT_REASON?: number };
};

export type TopPicks = Partial<MenuCategory> & { title?: string };

/** A label on certain products or categories, such as "New". */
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

/** Names of modifier groups, by `productGroupId`. */
export type ProductGroups = Record<string, { name: string }>;
/** Names of items, such as "Fries", by the id of the group with the item's sizes or amounts. */
export type ItemGroups = Record<string, { name: string }>;
/** Sizes are sorted by `sequence`. */
export type ProductSize = { name: string; sequence?: number };
/** By the id in `MenuProduct.size`. */
export type SizeGroups = Record<string, ProductSize>;
/** By product id. */
export type MenuImages = Record<string, { image?: string }>;
/** Texts on the deals page that ask guests to sign up. */
export type MenuInfoBanner = { title?: string; header?: string; description?: string };

/** What `MenuResponse` and `StoredMenu` share. */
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

/** The menu in the Redux state, with its pictures. */
export type StoredMenu = MenuContent & { images?: MenuImages; loadedAt?: LoadedAt | null };

/** The sold-out products of a restaurant. */
export type UnavailableMenuItems = {
  brand?: string;
  locationId?: string | number;
  channelId?: string;
  itemUnavailabilityList?: { itemId: string }[];
};

/** Despite its name, asks whether the stored menu is stale. */
export type ClearCacheRequest = { platform: string; menu: { loadedAt: string } };
/** If `cachesToClear` contains "menu", the app must load the menu again. */
export type ClearCacheResponse = { cachesToClear?: string[] };
