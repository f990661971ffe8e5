import type { ActionCodes, EBogoTypes, EModifierGroupType, EProductTagValues } from '@corvane/core/domain';

// The types of the sample menus. Rows refer to each other by display names, and pictures are emoji.

/** An ingredient, with the price and the calories of one unit. */
export type Ingredient = [picture: string, price: number, calories: number, allergens?: string];

/** A dish. `price` and `calories` are for the size that doesn't change them, such as "Small" (see `Size`). */
export type Dish = [name: string, picture: string, price: number, calories: number, description: string];

/**
 * A dish whose `ingredients` are listed as "Roast Beef, Cheddar, Brioche". The customer can't remove the first and the
 * last one, the filling and the bread.
 */
export type Recipe = [name: string, picture: string, price: number, calories: number, ingredients: string];

/**
 * A combo. If `entree` lists several main dishes, the customer chooses one. The first one is the default. It must be
 * the cheapest, because the app can't show a negative surcharge for the others.
 */
export type Combo = [name: string, picture: string, entree: string | string[], description?: string];

/** A banner in a category of the menu. `terms` is its legal text. */
export type Banner = [title: string, description: string, terms?: string];

/** A size of a dish. `addedPrice` is added to the dish's price, and `calorieFactor` multiplies its calories. */
export type Size = [name: string, addedPrice: number, calorieFactor: number];

/**
 * A dish's modifier group, such as its toppings. `preset` lists the items that the dish contains by default, and
 * `fixed` those that can't be removed.
 */
export type ChoiceGroup = {
  name: string;
  type?: EModifierGroupType;
  /** The names of the ingredients. A group of extras can also contain dishes, with all of their sizes. */
  choices: string[];
  /**
   * By default, the group leaves out items that are in an earlier group of the dish. If `repeats` is true, it keeps
   * them.
   */
  repeats?: boolean;
  preset?: string[];
  /** How many units the dish contains of each item in `preset` and `fixed`. The default is 1. */
  units?: number;
  fixed?: string[];
  /**
   * The variants in which the customer can order each item. `sauce`: regular, extra or on the side. `intensity`: less,
   * regular or extra, and also "none" if the dish contains the item by default.
   */
  levels?: 'intensity' | 'sauce';
  /** Keyed by item name: the intensities of an item, such as "extra", if they differ from the rest of the group. */
  ownLevels?: Record<string, ActionCodes[]>;
  /** If set, only this size of the dish has the group. */
  size?: string;
  min?: number;
  max?: number;
  free?: number;
  /**
   * The price of the items in this dish: one price for all, or prices by item name. Items without an entry have their
   * usual price.
   */
  prices?: number | Record<string, number>;
  /** The maximum quantity of one item. */
  each?: number;
};

/**
 * A part of a combo, such as the side or the drink. The customer chooses one of `choices`, and the first one is the
 * default. In the combo, each choice is cheaper by the amount `saving`.
 */
export type Slot = { name: string; choices: string[]; saving: number; size?: string; isEntree?: boolean };

/**
 * How one dish differs from the rest of its section. Everything that is missing here is the same as in the section.
 * This is also true for the fields of each modifier group in `groups`.
 */
export type OwnWay = {
  ingredients?: string;
  sizes?: Size[];
  slots?: Slot[];
  groups?: Record<string, Partial<ChoiceGroup>>;
};

/** What the menu shows about a category: its name, texts, banners, colour and picture. */
export type Heading = {
  name: string;
  tagline?: string;
  /** A text that the app appends to the tagline. */
  taglineEnd?: string;
  badge?: string;
  banners?: Banner[];
  colour: string;
  picture?: string;
};

/** A category of the menu, or a part of one with its own subheading (`within`), and the dishes in it. */
export type Section = Heading & {
  kind: string;
  /** The name of the parent category, one of the menu's `parents`. */
  under?: string;
  /** The name of the section whose category shows this section under a subheading. */
  within?: string;
  served?: { hours?: string; days?: string[] };
  tag?: EProductTagValues;
  bogoType?: EBogoTypes;
  isSaleable?: boolean;
  hasCondiments?: boolean;
  allergens?: string;
  sizes?: Size[];
  /** True if `sizes` lists options instead of sizes, such as grilled or crispy. */
  hasOptions?: boolean;
  groups?: ChoiceGroup[];
  slots?: Slot[];
  dishes?: Dish[];
  recipes?: Recipe[];
  combos?: Combo[];
  /** The names of dishes from other sections that this section's category also lists. */
  alsoLists?: string[];
};

/** A brand's sample menu in a short form. `buildMenu` converts it to the back end's format. */
export type MenuTable = {
  sections: Section[];
  /** Keyed by dish name: how a dish differs from the rest of its section. */
  ownWays?: Record<string, OwnWay>;
  parents?: Heading[];
  /** Categories that show dishes of other categories. */
  collections?: (Heading & { dishes: string[] })[];
  ingredients: Record<string, Ingredient>;
  /**
   * Keyed by ingredient name: the modifier groups of an ingredient that the customer can change, too. For example, a
   * side salad has a choice of dressings.
   */
  ingredientGroups?: Record<string, ChoiceGroup[]>;
  /** Keyed by heat level, the mildest first: the names of the sauces. */
  heat?: Record<string, string[]>;
  condiments?: [name: string, picture: string, calories: number][];
  recipeLevels?: 'intensity';
  /**
   * If true, a combo's own price includes the default choices, and a side or drink with a `saving` has one entry for
   * all of its sizes. If false, the app adds up the prices of the choices.
   */
  groupsComboChoices?: boolean;
  /**
   * The dishes that categories list in every size. Other dishes are listed only in their standard size. `Nobix` can use
   * "all", because its app shows only the entry for the standard size (see `entriesOf`).
   */
  listedInEverySize?: string[] | 'all';
  topPicks: string[];
  suggestions: string[];
  novelties: string[];
  promoPrices: Record<string, number>;
  happyHourPrices?: Record<string, number>;
};
