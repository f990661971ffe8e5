import type { PriceType } from '../enums/pricing';
import type { ProductMetadata, ValidityInterval } from './menu';

/** A modifier on a dish, such as cheese or a sauce, with its quantity. */
export type SelectedModifier = {
  productId: string;
  quantity: number;
  price?: number;
  sizeGroupId?: string;
  actionCode?: string;
  displayName?: string;
  modifierGroups?: SelectedModifierGroup[];
};

/**
 * What the customer has chosen in one modifier group of a dish.
 *
 * - If a line lacks the whole group, the dish has the group's default ingredients.
 * - If the line has the group, but not one of its default ingredients, the customer has taken this ingredient off.
 * - Toppings with levels, such as "easy" and "none", are an exception: they are only listed if the customer has changed
 *   them.
 */
export type SelectedModifierGroup = {
  /** The id of the modifier group. */
  productId: string;
  modifiers?: SelectedModifier[];
};

/**
 * The product that the customer has chosen for one part of a combo, such as the drink. It gets a `lineItemId` when the
 * combo is added to the bag.
 */
export type ChildLine = {
  lineItemId?: number;
  productId: string;
  price: number;
  quantity: number;
  modifierGroups?: SelectedModifierGroup[];
  childItems?: ChildLine[];
  metadata?: ProductMetadata;
};

/** A line that is about to be added to the bag. */
export type NewBagLine = {
  productId: string;
  /** The price of one unit. */
  price: number;
  /** Missing for the default price, and for a price that the back end has corrected. */
  priceType?: PriceType;
  /**
   * A price that the back end has rejected for this line. As long as the menu still has it, the app uses `namedPrice`
   * instead.
   */
  refusedPrice?: number;
  /** The price that the back end has sent as the correct one. */
  namedPrice?: number;
  quantity: number;
  modifierGroups?: SelectedModifierGroup[];
  childItems?: ChildLine[];
  /**
   * The serving hours of the category from which the customer chose the product. If the list is empty, the hours of all
   * the product's categories count.
   */
  categoryValidity?: ValidityInterval[];
  /** For analytics: the list from which the product was added, such as the favorites. */
  listName?: string;
  displayName?: string;
  /** For analytics: the position at which the list `listName` showed the product. */
  index?: number;
  udpRecommendationId?: string;
  description?: string;
  note?: string;
};

/** A line of the bag: a product with its quantity and the customer's choices. */
export type BagLine = NewBagLine & {
  /**
   * Unique among all lines, the unavailable ones included. But a discount can split, merge and renumber lines. So use
   * `findMergedLines` to find a line again after an API call.
   */
  lineItemId: number;
};
