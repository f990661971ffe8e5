import type { ActionCodes, EBogoTypes, EModifierGroupType, EProductTagValues } from '@corvane/core/domain';

// The types of the sample menus. Rows refer to each other by display names, and pictures are emoji.

/** An ingredient, with the price and the calories of one unit. */
export type Ingredient = [picture: string, price: number, calories: number, allergens?: string];

/** A dish. Price and calories are those of its smallest size. */
export type Dish = [name: string, picture: string, price: number, calories: number, description: string];

/** A dish with ingredients. The first and the last one, the filling and the bread, can't be removed. */
export type Recipe = [name: string, picture: string, price: number, calories: number, ingredients: string];

/**
 * A combo. If there are several main dishes, the customer chooses one. The first is the default, and must be the
 * cheapest.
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
  /** If true, the group also contains items that are in an earlier group of the dish. */
  repeats?: boolean;
  preset?: string[];
  /** How many units of each preset item the dish contains. */
  units?: number;
  fixed?: string[];
  /**
   * The variants of each item. `intensity`: less, extra or none, or for an item that isn't in the dish by default:
   * less, regular or extra. `sauce`: regular, extra or on the side.
   */
  levels?: 'intensity' | 'sauce';
  /** The intensities of single items, if they differ from the rest of the group. */
  ownLevels?: Record<string, ActionCodes[]>;
  /** If set, only this size of the dish has the group. */
  size?: string;
  min?: number;
  max?: number;
  free?: number;
  /**
   * The price of the items in this dish: one price for all, or the prices of those items that cost more or less than
   * usual.
   */
  prices?: number | Record<string, number>;
  /** The maximum quantity of one item. */
  each?: number;
};

/**
 * A part of a combo besides the main dish, such as the side or the drink. The customer chooses one of `choices`, and
 * the first one is the default. Each choice costs `saving` less than on its own.
 */
export type Slot = { name: string; choices: string[]; saving: number; size?: string; isEntree?: boolean };

/**
 * How one dish differs from the rest of its section. Missing fields stay as in the section, also those of the modifier
 * groups in `groups`.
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
  /** True if the "sizes" are options, such as grilled or crispy. */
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
  /** The differences of single dishes from their section, by the dish's name. */
  ownWays?: Record<string, OwnWay>;
  parents?: Heading[];
  /** Categories that show dishes of other categories. */
  collections?: (Heading & { dishes: string[] })[];
  ingredients: Record<string, Ingredient>;
  /**
   * The modifier groups of ingredients that have choices themselves, such as a side salad's dressing, by the
   * ingredient's name.
   */
  ingredientGroups?: Record<string, ChoiceGroup[]>;
  /** The names of the sauces by heat level, the mildest level first. */
  heat?: Record<string, string[]>;
  condiments?: [name: string, picture: string, calories: number][];
  recipeLevels?: 'intensity';
  /** If true, a combo has one entry for all sizes of a choice, and its price includes the default choices. */
  groupsComboChoices?: boolean;
  /**
   * Dishes whose categories list every size. Other dishes are listed in their standard size only. `Nobix` uses "all",
   * because its app shows only entries with `isVisible: true`.
   */
  listedInEverySize?: string[] | 'all';
  topPicks: string[];
  suggestions: string[];
  novelties: string[];
  promoPrices: Record<string, number>;
  happyHourPrices?: Record<string, number>;
};
