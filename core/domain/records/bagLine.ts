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
 * What was chosen in one of a dish's groups. A group that a line names is whole: what isn't in it was taken off, even if it comes with the
 * dish. A group that the line doesn't name is as the dish comes.
 */
export type SelectedModifierGroup = {
  /** The id of the modifier group. */
  productId: string;
  modifiers?: SelectedModifier[];
};

/** What fills one slot of a combo. It has its line id once the combo is in the bag. */
export type ChildLine = {
  lineItemId?: number;
  productId: string;
  price: number;
  quantity: number;
  modifierGroups?: SelectedModifierGroup[];
  childItems?: ChildLine[];
  metadata?: ProductMetadata;
};

/** A line on its way into the bag. */
export type NewBagLine = {
  productId: string;
  /** Of one unit. */
  price: number;
  /** Absent for the default price. */
  priceType?: PriceType;
  /** The menu's price that the back end has refused for this line, and the one that it named instead. */
  refusedPrice?: number;
  namedPrice?: number;
  quantity: number;
  modifierGroups?: SelectedModifierGroup[];
  childItems?: ChildLine[];
  /** When the category from which the product was added is offered; empty means always. */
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
   * Unique across the available and the unavailable lines. A discount can split, merge and renumber the lines: to find a line
   * again after a call, use `findMergedLines`.
   */
  lineItemId: number;
};
