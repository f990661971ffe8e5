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

/** What the customer has chosen in one modifier group. A group without such a record keeps its default modifiers. */
export type SelectedModifierGroup = {
  /** The id of the modifier group. */
  productId: string;
  /**
   * The selected modifiers. A removed default modifier isn't listed, or has the quantity 0. But an unlisted ingredient
   * with selectable amounts, such as onions, keeps its default amount.
   */
  modifiers?: SelectedModifier[];
};

/** The product that the customer has chosen for one part of a combo, such as the drink. */
export type ChildLine = {
  /** Identifies this item in the bag. The app sets the id when it adds the combo to the bag. */
  lineItemId?: number;
  productId: string;
  price: number;
  quantity: number;
  modifierGroups?: SelectedModifierGroup[];
  childItems?: ChildLine[];
  metadata?: ProductMetadata;
};

/** An ingredient that comes with a dish. `hasAmounts`: customers can choose an amount of it, such as "extra". */
export type UsualIngredient = { id: string; name: string; hasAmounts: boolean };

/** A line that is about to be added to the bag. */
export type NewBagLine = {
  productId: string;
  /** The price of one unit, without the prices in `modifierGroups` and `childItems`. */
  price: number;
  /**
   * The kind of price, such as `HAPPY_HOUR`. Missing for the default price, and for a price that the back end has
   * corrected.
   */
  priceType?: PriceType;
  /** A price that the back end has rejected for this line. The app uses `namedPrice` instead. */
  refusedPrice?: number;
  /** The correct price of one unit, sent ("named") by the back end when it rejected `refusedPrice`. */
  namedPrice?: number;
  quantity: number;
  modifierGroups?: SelectedModifierGroup[];
  childItems?: ChildLine[];
  /** What the line's dishes came with when the customer chose them, by the dish's id. */
  usualIngredients?: Record<string, UsualIngredient[]>;
  /** The serving hours of the category from which the customer chose the product. */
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
   * Unique among all lines of the bag. Can change at any time, because a discount can split, merge and renumber lines.
   */
  lineItemId: number;
};
