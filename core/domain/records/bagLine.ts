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

/**
 * What the customer has chosen in one modifier group of a dish. The list is complete: an ingredient that it lacks was
 * taken off, even if the dish normally has it. If a line lacks a whole group, the dish has the group's default
 * ingredients.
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
  /** Missing if the line has the default price. */
  priceType?: PriceType;
  /** The menu's price, if the back end has rejected it for this line. */
  refusedPrice?: number;
  /** The price that the back end has sent instead of the rejected one. */
  namedPrice?: number;
  quantity: number;
  modifierGroups?: SelectedModifierGroup[];
  childItems?: ChildLine[];
  /** The times at which the product's category is available. An empty list means always. */
  categoryValidity?: ValidityInterval[];
  listName?: string;
  displayName?: string;
  /** The product's position in the list named by `listName`. */
  index?: number;
  udpRecommendationId?: string;
  description?: string;
  note?: string;
};

export type BagLine = NewBagLine & {
  /**
   * Unique among all lines, the unavailable ones included. But a discount can split, merge and renumber lines. So use
   * `findMergedLines` to find a line again after an API call.
   */
  lineItemId: number;
};
