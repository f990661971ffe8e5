import type { EBogoTypes, EModifierGroupType, EProductTagValues } from '@corvane/core/domain';

// The form in which sample menus are written. Rows name each other by their display names; pictures are emoji.

export type Ingredient = [picture: string, price: number, calories: number, allergens?: string];

/** Price and calories are those of the smallest size. */
export type Dish = [name: string, picture: string, price: number, calories: number, description: string];

/** The first and the last ingredient, the filling and the bread, cannot be taken off. */
export type Recipe = [name: string, picture: string, price: number, calories: number, ingredients: string];

export type Combo = [name: string, picture: string, entree: string];

export type Size = [name: string, addedPrice: number, calorieFactor: number];

export type ChoiceGroup = {
  name: string;
  type: EModifierGroupType;
  /** Ingredients; in a group of extras, dishes. */
  choices: string[];
  preset?: string[];
  fixed?: string[];
  /** Each choice comes easy, extra or not at all; or, as a sauce, regular, extra or on the side. */
  levels?: 'intensity' | 'sauce';
  min?: number;
  max?: number;
  free?: number;
  /** How often one choice may be taken. */
  each?: number;
};

/** A combo's slot after the entrée. Its first choice is the default, and each costs `saving` less than on its own. */
export type Slot = { name: string; choices: string[]; saving: number; size?: string };

export type Heading = { name: string; tagline?: string; colour: string; picture?: string };

export type Section = Heading & {
  kind: string;
  /** Makes the section a page under one of the menu's `parents`. */
  under?: string;
  /** Makes the section a subheading within another one. */
  within?: string;
  served?: { hours?: string; days?: string[] };
  banner?: [title: string, description: string, terms: string];
  tag?: EProductTagValues;
  bogoType?: EBogoTypes;
  isSaleable?: boolean;
  hasCondiments?: boolean;
  allergens?: string;
  sizes?: Size[];
  groups?: ChoiceGroup[];
  slots?: Slot[];
  dishes?: Dish[];
  recipes?: Recipe[];
  combos?: Combo[];
};

export type MenuTable = {
  sections: Section[];
  parents?: Heading[];
  ingredients: Record<string, Ingredient>;
  /** Sauces by the name of their heat, mildest first. */
  heat?: Record<string, string[]>;
  condiments?: [name: string, picture: string, calories: number][];
  recipeLevels?: 'intensity';
  /** A combo's slot offers one tile for all sizes of a choice, and the combo carries the price of its defaults. */
  groupsComboChoices?: boolean;
  topPicks: string[];
  suggestions: string[];
  novelties: string[];
  promoPrices: Record<string, number>;
};
