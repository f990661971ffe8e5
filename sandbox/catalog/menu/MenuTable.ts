import type { ActionCodes, EBogoTypes, EModifierGroupType, EProductTagValues } from '@corvane/core/domain';

// The form in which sample menus are written. Rows name each other by their display names; pictures are emoji.

export type Ingredient = [picture: string, price: number, calories: number, allergens?: string];

/** Price and calories are those of the smallest size. */
export type Dish = [name: string, picture: string, price: number, calories: number, description: string];

/** The first and the last ingredient, the filling and the bread, cannot be taken off. */
export type Recipe = [name: string, picture: string, price: number, calories: number, ingredients: string];

/** Of several entrées the customer picks one. The first is the default, and must be the cheapest. */
export type Combo = [name: string, picture: string, entree: string | string[], description?: string];

export type Banner = [title: string, description: string, terms?: string];

export type Size = [name: string, addedPrice: number, calorieFactor: number];

export type ChoiceGroup = {
  name: string;
  type?: EModifierGroupType;
  /** Ingredients; in a group of extras, also dishes in all their sizes. */
  choices: string[];
  /** Whether it also offers what an earlier group of the dish holds. */
  repeats?: boolean;
  preset?: string[];
  /** How many of each preset choice the dish comes with. */
  units?: number;
  fixed?: string[];
  /** Each choice comes easy, extra or not at all; or, as a sauce, regular, extra or on the side. */
  levels?: 'intensity' | 'sauce';
  /** The intensities of the choices that have others than the rest of the group. */
  ownLevels?: Record<string, ActionCodes[]>;
  /** Only this size of the dish has the group. */
  size?: string;
  min?: number;
  max?: number;
  free?: number;
  /** What the dish charges for each choice, or for those that cost something else on their own. */
  prices?: number | Record<string, number>;
  /** How often one choice may be taken. */
  each?: number;
};

/** A combo's slot after the entrée. Its first choice is the default, and each costs `saving` less than on its own. */
export type Slot = { name: string; choices: string[]; saving: number; size?: string; isEntree?: boolean };

/** What a dish has in place of what its row and its section say. Of a group, only what is named here differs. */
export type OwnWay = {
  ingredients?: string;
  sizes?: Size[];
  slots?: Slot[];
  groups?: Record<string, Partial<ChoiceGroup>>;
};

export type Heading = {
  name: string;
  tagline?: string;
  /** The app continues the tagline with it. */
  taglineEnd?: string;
  badge?: string;
  banners?: Banner[];
  colour: string;
  picture?: string;
};

export type Section = Heading & {
  kind: string;
  /** Makes the section a page under one of the menu's `parents`. */
  under?: string;
  /** Makes the section a subheading within another one. */
  within?: string;
  served?: { hours?: string; days?: string[] };
  tag?: EProductTagValues;
  bogoType?: EBogoTypes;
  isSaleable?: boolean;
  hasCondiments?: boolean;
  allergens?: string;
  sizes?: Size[];
  /** The "sizes" are ways to make the dish, such as grilled or crispy. */
  hasOptions?: boolean;
  groups?: ChoiceGroup[];
  slots?: Slot[];
  dishes?: Dish[];
  recipes?: Recipe[];
  combos?: Combo[];
  /** Dishes of other sections that stand in this list as well. */
  alsoLists?: string[];
};

export type MenuTable = {
  sections: Section[];
  /** By the dishes that differ from their section. */
  ownWays?: Record<string, OwnWay>;
  parents?: Heading[];
  /** Categories that show dishes of other categories. */
  collections?: (Heading & { dishes: string[] })[];
  ingredients: Record<string, Ingredient>;
  /** The choices to be made about an ingredient itself. */
  ingredientGroups?: Record<string, ChoiceGroup[]>;
  /** Sauces by the name of their heat, mildest first. */
  heat?: Record<string, string[]>;
  condiments?: [name: string, picture: string, calories: number][];
  recipeLevels?: 'intensity';
  /** A combo's slot offers one tile for all sizes of a choice, and the combo carries the price of its defaults. */
  groupsComboChoices?: boolean;
  /** Lists hold one size of a dish, but all sizes of these. With "all", the app hides the surplus itself. */
  listedInEverySize?: string[] | 'all';
  topPicks: string[];
  suggestions: string[];
  novelties: string[];
  promoPrices: Record<string, number>;
  happyHourPrices?: Record<string, number>;
};
