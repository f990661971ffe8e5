import type { PriceType } from '../enums/pricing';
import type { ProductMetadata, ValidityInterval } from './menu';

export type SelectedModifier = {
  productId: string;
  quantity: number;
  price?: number;
  sizeGroupId?: string;
  actionCode?: string;
  displayName?: string;
  modifierGroups?: SelectedModifierGroup[];
};

/** A group without such a record keeps its default modifiers. */
export type SelectedModifierGroup = {
  /** The id of the modifier group. */
  productId: string;
  /**
   * A removed default isn't listed, or has the quantity 0. But an unlisted ingredient with selectable amounts keeps its
   * default.
   */
  modifiers?: SelectedModifier[];
};

/** One part of a combo, such as the drink. */
export type ChildLine = {
  /** Set when the combo is added to the bag. */
  lineItemId?: number;
  productId: string;
  price: number;
  quantity: number;
  modifierGroups?: SelectedModifierGroup[];
  childItems?: ChildLine[];
  metadata?: ProductMetadata;
};

/** An ingredient that comes with a dish. */
export type UsualIngredient = {
  id: string;
  name: string;
  /** True if customers can choose an amount of it, such as "extra". */
  hasAmounts: boolean;
  /** The choice that leaves it out, such as "No onions", which another restaurant may not know. */
  removalId?: string;
};

/** For a reordered dish or a favorite. */
export type CopySource = {
  /** Without the defaults that the app has added to the line. */
  dishes: Pick<ChildLine, 'productId' | 'modifierGroups'>[];
  /** The restaurant whose recipes the customer knows. Missing if the app has already compared them. */
  storeId?: string;
};

export type NewBagLine = {
  productId: string;
  /** For one unit, without the prices in `modifierGroups` and `childItems`. */
  price: number;
  /** Missing for the default price, and for a price that the back end has corrected. */
  priceType?: PriceType;
  /** Rejected by the back end, which named `namedPrice` instead. */
  refusedPrice?: number;
  /** The right price of one unit, named by the back end when it rejected `refusedPrice`. */
  namedPrice?: number;
  quantity: number;
  modifierGroups?: SelectedModifierGroup[];
  childItems?: ChildLine[];
  /** The ingredients that came with the line's dishes when the customer chose them, by the dish's id. */
  usualIngredients?: Record<string, UsualIngredient[]>;
  copyOf?: CopySource;
  /** The serving hours of the category from which the customer chose the product. */
  categoryValidity?: ValidityInterval[];
  /** For analytics: the list from which the product was added, such as the favorites. */
  listName?: string;
  displayName?: string;
  /** For analytics: the product's position in `listName`. */
  index?: number;
  udpRecommendationId?: string;
  description?: string;
  note?: string;
};

export type BagLine = NewBagLine & {
  /** Unique in the bag. Can change at any time, because a discount can split, merge and renumber lines. */
  lineItemId: number;
};
