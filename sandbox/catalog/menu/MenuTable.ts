import type { ActionCodes, EBogoTypes, EModifierGroupType, EProductTagValues } from '@corvane/core/domain';

// Dishes and ingredients are referenced by name, and each `picture` consists of emoji.

/** The price and the calories of one unit. */
export type Ingredient = [picture: string, price: number, calories: number, allergens?: string];

/** Each size can change this `price` and these `calories` (see `Size`). */
export type Dish = [name: string, picture: string, price: number, calories: number, description: string];

/** A dish with ingredients such as "Roast Beef, Cheddar, Brioche". Customers can't remove the first or last one. */
export type Recipe = [name: string, picture: string, price: number, calories: number, ingredients: string];

/**
 * `entree` is the main dish, or a list to choose from, the cheapest first. At Nobix, the combo's price includes the
 * first dish, and a cheaper choice doesn't lower it.
 */
export type Combo = [name: string, picture: string, entree: string | string[], description?: string];

/** `terms` is the banner's legal text. */
export type Banner = [title: string, description: string, terms?: string];

export type Size = [name: string, addedPrice: number, calorieFactor: number];

/** A modifier group, such as a dish's toppings. */
export type ChoiceGroup = {
  name: string;
  type?: EModifierGroupType;
  /** Names of ingredients. In a group of the type `EXTRAS`, also names of dishes, in all their sizes. */
  choices: string[];
  /** Also offers items that the dish's earlier groups offer. Groups of extras (`EXTRAS`) always do so. */
  repeats?: boolean;
  /** The items that the dish contains by default. */
  preset?: string[];
  /** How many units of each item in `preset` and `fixed` the dish contains, by default 1. */
  units?: number;
  /** Items of the dish that the customer can't remove. */
  fixed?: string[];
  /** How customers can change an item. `intensity`: less, more or none of it. `sauce`: more of it, or on the side. */
  levels?: 'intensity' | 'sauce';
  /** Keyed by item name: amounts such as "extra". Other items use the group's `levels`. */
  ownLevels?: Record<string, ActionCodes[]>;
  /** Only this size of the dish offers the group. By default, all sizes do. */
  size?: string;
  min?: number;
  max?: number;
  free?: number;
  /** Replace the items' usual prices: one price for all items, or prices keyed by item name. */
  prices?: number | Record<string, number>;
  /** The maximum quantity of each item. */
  each?: number;
};

/** The first choice is the default. `saving` is the discount for this part of the combo, in dollars. */
export type ComboSlot = { name: string; choices: string[]; saving: number; size?: string; isEntree?: boolean };

/** How a dish differs from the other dishes of its section. A missing field changes nothing. */
export type DishOverrides = {
  ingredients?: string;
  sizes?: Size[];
  slots?: ComboSlot[];
  /** Keyed by group name: the changed fields of the section's modifier groups. */
  groups?: Record<string, Partial<ChoiceGroup>>;
};

/** What the menu shows about a category, but not its dishes. */
export type Heading = {
  name: string;
  tagline?: string;
  taglineEnd?: string;
  badge?: string;
  banners?: Banner[];
  colour: string;
  /** Emoji. A `Section` ignores this field, and uses its first dish's emoji. */
  picture?: string;
};

/** A category, or a part of the category that `within` names. */
export type Section = Heading & {
  kind: string;
  /** The parent category. Also add it to `MenuTable.parents`. Otherwise, the menu hides this category. */
  under?: string;
  /** The category that shows this section under a subheading. By default, the section is a category of its own. */
  within?: string;
  served?: { hours?: string; days?: string[] };
  tag?: EProductTagValues;
  bogoType?: EBogoTypes;
  isSaleable?: boolean;
  hasCondiments?: boolean;
  allergens?: string;
  sizes?: Size[];
  /** `sizes` lists options, such as grilled or crispy, instead of real sizes. */
  hasOptions?: boolean;
  groups?: ChoiceGroup[];
  slots?: ComboSlot[];
  dishes?: Dish[];
  recipes?: Recipe[];
  combos?: Combo[];
  /** Dishes of other sections that this section shows, too. */
  alsoLists?: string[];
};

/** A brand's sample menu in a short form, which `buildMenu` converts to the back end's format. */
export type MenuTable = {
  sections: Section[];
  /** Keyed by dish name. */
  ownWays?: Record<string, DishOverrides>;
  parents?: Heading[];
  /** Categories that show dishes of other categories. */
  collections?: (Heading & { dishes: string[] })[];
  ingredients: Record<string, Ingredient>;
  /** Keyed by ingredient name. For example, customers can add garlic or honey to a sauce. */
  ingredientGroups?: Record<string, ChoiceGroup[]>;
  /** Sauces, keyed by heat level, the mildest first. Each further level gets one more flame in the app. */
  heat?: Record<string, string[]>;
  condiments?: [name: string, picture: string, calories: number][];
  recipeLevels?: 'intensity';
  hasNobixCombos?: boolean;
  /** In a category, these dishes have one entry for each size. */
  listedInEverySize?: string[] | 'all';
  topPicks: string[];
  suggestions: string[];
  novelties: string[];
  promoPrices: Record<string, number>;
  happyHourPrices?: Record<string, number>;
};
