import type { ActionCodes, EBogoTypes, EModifierGroupType, EProductTagValues } from '@corvane/core/domain';

// The types of the sample menus. Dishes and ingredients are referenced by name, and each `picture` consists of emoji.

/** An ingredient, with the price and the calories of one unit. */
export type Ingredient = [picture: string, price: number, calories: number, allergens?: string];

/** A dish. Each size can change this `price` and these `calories` (see `Size`). */
export type Dish = [name: string, picture: string, price: number, calories: number, description: string];

/**
 * A dish with its ingredients, such as "Roast Beef, Cheddar, Brioche". The customer can't remove the first one (the
 * filling) or the last one (the bread).
 */
export type Recipe = [name: string, picture: string, price: number, calories: number, ingredients: string];

/**
 * A meal of several items, such as a burger with fries and a drink. `entree` is the main dish, or a list to choose
 * from. List the cheapest dish first. At Nobix, the combo's price includes the first dish, and a cheaper choice doesn't
 * lower it.
 */
export type Combo = [name: string, picture: string, entree: string | string[], description?: string];

/** A banner in a category of the menu. `terms` is its legal text. */
export type Banner = [title: string, description: string, terms?: string];

/** A size of a dish. `addedPrice` is added to the dish's price, and `calorieFactor` multiplies its calories. */
export type Size = [name: string, addedPrice: number, calorieFactor: number];

/** A modifier group, such as a dish's toppings. */
export type ChoiceGroup = {
  name: string;
  type?: EModifierGroupType;
  /**
   * The names of the ingredients that customers can choose. If `type` is `EXTRAS`, you can also list a dish. Each of
   * its sizes then becomes a choice.
   */
  choices: string[];
  /**
   * If true, the group also offers items that the dish's earlier groups offer. Groups of extras (`EXTRAS`) always do
   * so.
   */
  repeats?: boolean;
  /** The items that the dish contains by default. */
  preset?: string[];
  /** How many units the dish contains of each item in `preset` and `fixed`. The default is 1. */
  units?: number;
  /** The items that the dish always contains. The customer can't remove them. */
  fixed?: string[];
  /** How customers can change an item. `intensity`: less, more or none of it. `sauce`: more of it, or on the side. */
  levels?: 'intensity' | 'sauce';
  /**
   * Keyed by item name: the amounts that customers can choose, such as "extra". Other items use the group's `levels`.
   */
  ownLevels?: Record<string, ActionCodes[]>;
  /** The only size of the dish that offers this modifier group. By default, all sizes offer the group. */
  size?: string;
  min?: number;
  max?: number;
  free?: number;
  /** Prices that replace the items' usual prices: one price for all items, or prices keyed by item name. */
  prices?: number | Record<string, number>;
  /** The maximum quantity of each item. */
  each?: number;
};

/** A part of a combo, such as the drink. The first choice is the default. `saving`: the part's discount, in dollars. */
export type ComboSlot = { name: string; choices: string[]; saving: number; size?: string; isEntree?: boolean };

/** The fields in which one dish differs from the other dishes of its section. A missing field changes nothing. */
export type DishOverrides = {
  ingredients?: string;
  sizes?: Size[];
  slots?: ComboSlot[];
  /** Keyed by group name: the fields that this dish changes in its section's modifier groups. */
  groups?: Record<string, Partial<ChoiceGroup>>;
};

/** What the menu shows about a category: its name, texts, banners and look, but not its dishes. */
export type Heading = {
  name: string;
  tagline?: string;
  taglineEnd?: string;
  badge?: string;
  banners?: Banner[];
  colour: string;
  /** The emoji in the category's picture. A `Section` ignores this field, and uses its first dish's emoji. */
  picture?: string;
};

/** Dishes that the menu shows together under a heading: as a category, or inside the category that `within` names. */
export type Section = Heading & {
  kind: string;
  /**
   * The name of the parent category, whose page links to this category. Also add the parent to `MenuTable.parents`.
   * Otherwise, the menu hides this category.
   */
  under?: string;
  /**
   * The name of the category that shows this section under a subheading. Without `within`, the section is a category of
   * its own.
   */
  within?: string;
  served?: { hours?: string; days?: string[] };
  tag?: EProductTagValues;
  bogoType?: EBogoTypes;
  isSaleable?: boolean;
  hasCondiments?: boolean;
  allergens?: string;
  sizes?: Size[];
  /** True if `sizes` lists options, such as grilled or crispy, instead of real sizes. */
  hasOptions?: boolean;
  groups?: ChoiceGroup[];
  slots?: ComboSlot[];
  dishes?: Dish[];
  recipes?: Recipe[];
  combos?: Combo[];
  /** The names of dishes from other sections. The menu shows these dishes in this section, too. */
  alsoLists?: string[];
};

/** A brand's sample menu in a short form. `buildMenu` converts it to the back end's format. */
export type MenuTable = {
  sections: Section[];
  /** Keyed by dish name: how a dish differs from the other dishes of its section. */
  ownWays?: Record<string, DishOverrides>;
  parents?: Heading[];
  /** Categories that show dishes of other categories. */
  collections?: (Heading & { dishes: string[] })[];
  ingredients: Record<string, Ingredient>;
  /**
   * Keyed by ingredient name: an ingredient's own modifier groups. For example, customers can add garlic or honey to a
   * sauce.
   */
  ingredientGroups?: Record<string, ChoiceGroup[]>;
  /**
   * Keyed by heat level: the names of the sauces. List the mildest level first, because each further level gets one
   * more flame in the app.
   */
  heat?: Record<string, string[]>;
  condiments?: [name: string, picture: string, calories: number][];
  recipeLevels?: 'intensity';
  hasNobixCombos?: boolean;
  /** Dishes for which a category has several entries, one for each size. */
  listedInEverySize?: string[] | 'all';
  topPicks: string[];
  suggestions: string[];
  novelties: string[];
  promoPrices: Record<string, number>;
  happyHourPrices?: Record<string, number>;
};
