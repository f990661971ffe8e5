/*
 * Holds sample choices for dishes: a table of ingredients and the groups in which customers pick
 * them. Groups refer to their choices by name, either to a key of `ingredients` or to a dish such
 * as Sideline Fries. Several groups are built from others by spreading or by sharing arrays, so an
 * edit to `sauces`, `dip` or `cut` also reaches the groups derived from them. These constants are
 * evaluated in order when the module loads, so each must stay below those it uses.
 */
import { ECrispyTypes, EModifierGroupType, EWingTypes } from '@corvane/core/domain';
import type { ChoiceGroup, MenuTable } from '../menu/MenuTable';

/**
 * The order of levels and sauces matters, because `sauces` flattens this object into its list of
 * choices. A sauce added here appears there by itself, but it also needs a row in `ingredients`.
 */
export const heat: MenuTable['heat'] = {
  Mellow: ['Backyard BBQ', 'Garlic Butter Parm', 'Cracked Pepper Lemon'],
  Warm: ['Honey Ember', 'Sesame Ginger Glaze', 'Home Team Red'],
  Hot: ['Pineapple Scorch', 'Island Allspice', 'Away Team Red'],
  Fierce: ['Penalty Box', 'Sudden Death'],
};

/**
 * Each row holds a picture, a price, calories and, where there are some, the allergens as one
 * comma-separated text. The key is the name that groups use, so both must match to the letter,
 * including the curly apostrophe in Coach’s Blend. Options such as No Sauce need a row too, with
 * zeros.
 */
export const ingredients: MenuTable['ingredients'] = {
  'Backyard BBQ': ['🍖', 0.75, 70],
  'Garlic Butter Parm': ['🧄', 0.75, 130, 'Milk'],
  'Cracked Pepper Lemon': ['🍋', 0.75, 40],
  'Honey Ember': ['🍯', 0.75, 90],
  'Sesame Ginger Glaze': ['🥢', 0.75, 80, 'Soy, Sesame'],
  'Home Team Red': ['🍅', 0.75, 60],
  'Pineapple Scorch': ['🍍', 0.75, 80],
  'Island Allspice': ['🌴', 0.75, 70],
  'Away Team Red': ['🌶️', 0.75, 60],
  'Penalty Box': ['🔥', 0.75, 50],
  'Sudden Death': ['🌋', 0.75, 50],
  'No Sauce': ['🍗', 0, 0],
  Ranch: ['🥛', 0.75, 160, 'Milk, Egg'],
  'Blue Cheese': ['🧀', 0.75, 140, 'Milk, Egg'],
  'No Dip': ['🥣', 0, 0],
  [EWingTypes.MIXED]: ['🍗', 0, 0],
  'All Drums': ['🍗', 1.5, 0],
  'All Flats': ['🍖', 1.5, 0],
  [ECrispyTypes.REGULAR]: ['🍗', 0, 0],
  'Extra Crispy': ['🔥', 0, 0],
  'Double Beef': ['🥩', 3, 420],
  'Bean Patty': ['🫘', 2, 190, 'Soy'],
  'Fried Chicken': ['🍗', 3, 340, 'Wheat'],
  'Grilled Chicken': ['🍗', 3, 180],
  'Crispy Shrimp': ['🍤', 3, 260, 'Shellfish, Wheat'],
  Bacon: ['🥓', 1.5, 90],
  'Fried Egg': ['🍳', 1.25, 80, 'Egg'],
  Cheddar: ['🧀', 1, 90, 'Milk'],
  'Pepper Jack': ['🧀', 1, 90, 'Milk'],
  Mushrooms: ['🍄', 1, 30],
  Guacamole: ['🥑', 1.5, 80],
  Lettuce: ['🥬', 0, 5],
  Tomato: ['🍅', 0, 5],
  'Grilled Onions': ['🧅', 0.5, 25],
  Pickles: ['🥒', 0, 5],
  Jalapeños: ['🌶️', 0.5, 5],
  Slaw: ['🥗', 0.75, 80, 'Egg'],
  'Extra Sauce': ['🥫', 0.75, 60],
  'Honey Mustard': ['🍯', 0.75, 130, 'Egg'],
  'Coach’s Blend': ['📣', 0, 70],
  Mild: ['🙂', 0, 0],
  Medium: ['🌶️', 0, 0],
  Blazing: ['🔥', 0, 0],
  'Roast Garlic': ['🧄', 0.25, 10],
  Lime: ['🍋', 0.25, 5],
  Honey: ['🍯', 0.25, 30],
  Celery: ['🥬', 0, 10],
  Carrots: ['🥕', 0, 20],
  'No Veggies': ['🥣', 0, 0],
  'Baked Beans': ['🫘', 0, 160],
  'Corn on the Cob': ['🌽', 0, 120, 'Milk'],
  'Potato Salad': ['🥔', 0, 210, 'Egg'],
  'Side Salad': ['🥗', 0, 40],
  Vinaigrette: ['🫒', 0, 70],
  'Smoke Rub': ['🪵', 0, 5],
  'Chili Rub': ['🌶️', 0, 5],
  Cornbread: ['🌽', 0, 180, 'Wheat, Milk'],
  'Garlic Toast': ['🍞', 0, 150, 'Wheat, Milk'],
  'Glazed Doughnut': ['🍩', 0, 0, 'Wheat, Milk'],
  'Chocolate Doughnut': ['🍫', 0, 20, 'Wheat, Milk'],
  'Sprinkled Doughnut': ['🍬', 0, 10, 'Wheat, Milk'],
  Milk: ['🥛', 0, 110, 'Milk'],
  'Apple Juice': ['🧃', 0, 90],
  Water: ['💧', 0, 0],
  'Pitcher of Cola': ['🥤', 5, 800],
  'Pitcher of Lemonade': ['🍋', 6, 840],
  'Pitcher of Iced Tea': ['🧋', 5, 20],
  'Potato Bun': ['🍞', 0, 210, 'Wheat, Milk'],
  'Flour Tortilla': ['🫓', 0, 240, 'Wheat'],
};

/**
 * The levels contribute 3 + 3 + 3 + 2 = 11 sauces, and No Sauce makes 12 choices. As `min` is 1,
 * No Sauce is the way to decline. `free` equals `max`, so the price of 0.75 in the table applies
 * to neither of the two picks.
 */
export const sauces: ChoiceGroup = {
  name: 'Sauce',
  type: EModifierGroupType.SAUCES,
  choices: [...Object.values(heat).flat(), 'No Sauce'],
  levels: 'sauce',
  min: 1,
  max: 2,
  free: 2,
};

/**
 * Exactly one choice is required, and the preset Ranch already meets that, so customers can leave
 * this group alone.
 */
export const dip: ChoiceGroup = {
  name: 'Dip',
  type: EModifierGroupType.SELECTIONS,
  choices: ['Ranch', 'Blue Cheese', 'No Dip'],
  preset: ['Ranch'],
  min: 1,
  max: 1,
  free: 1,
};

/**
 * Without `min` the group is optional. The first choice costs nothing, while All Drums and All
 * Flats cost 1.50 each.
 */
export const cut: ChoiceGroup = {
  name: 'Wing Type',
  type: EModifierGroupType.WINGTYPE,
  choices: [EWingTypes.MIXED, 'All Drums', 'All Flats'],
  max: 1,
};

export const crispiness: ChoiceGroup = {
  name: 'Crispiness',
  type: EModifierGroupType.CRISPYTYPE,
  choices: [ECrispyTypes.REGULAR, 'Extra Crispy'],
  max: 1,
};

/**
 * `max` counts portions and not different toppings: two of Bacon and two of Cheddar leave room for
 * one more.
 */
export const toppings: ChoiceGroup = {
  name: 'Add Toppings',
  type: EModifierGroupType.MODIFICATIONS,
  choices: ['Bacon', 'Fried Egg', 'Cheddar', 'Pepper Jack', 'Mushrooms', 'Guacamole', 'Jalapeños'],
  max: 5,
  each: 2,
};

/**
 * These are dishes and not keys of `ingredients`. There is no `max`, so the limit of five applies
 * to each side separately and not to the group.
 */
export const sides: ChoiceGroup = {
  name: 'Sides',
  type: EModifierGroupType.EXTRAS,
  choices: ['Sideline Fries', 'Celery & Carrots', 'Charred Corn', 'Fudge Brownie'],
  each: 5,
};

/**
 * Short names for the one-line groups below. As a `const`, this must come before `extraSauce`,
 * which reads `EXTRASAUCE` while the module loads.
 */
const { DRINKS, EXTRAS, EXTRASAUCE, MODIFICATIONS, RECIPE, SELECTIONS, WINGTYPE } = EModifierGroupType;

/** The app shows this group as a check box under the sauces. */
export const extraSauce: ChoiceGroup = { name: 'Extra Sauce', type: EXTRASAUCE, choices: ['Extra Sauce'], max: 1 };

export const drinksToAdd: ChoiceGroup = {
  name: 'Drinks',
  type: EXTRAS,
  choices: ['Fountain Cola', 'Berry Lemonade', 'Iced Tea'],
  max: 2,
  each: 2,
};

/**
 * Unlike the drinks in `drinksToAdd`, these three have rows in `ingredients`. The preset Milk
 * satisfies the minimum of one.
 */
export const kidsDrink: ChoiceGroup = {
  name: 'Drink',
  type: DRINKS,
  choices: ['Milk', 'Apple Juice', 'Water'],
  preset: ['Milk'],
  min: 1,
  max: 1,
};

/**
 * Groups that belong to an ingredient, keyed by its name. Coach’s Blend requires one heat, while
 * its stir-ins are optional: two portions of Lime add 2 × 0.25 = 0.50.
 */
export const ingredientGroups: MenuTable['ingredientGroups'] = {
  'Coach’s Blend': [
    { name: 'Heat', type: SELECTIONS, choices: ['Mild', 'Medium', 'Blazing'], min: 1, max: 1 },
    { name: 'Stir-Ins', type: MODIFICATIONS, choices: ['Roast Garlic', 'Lime', 'Honey'], max: 5, each: 2 },
  ],
  'Side Salad': [{ name: 'Dressing', type: SELECTIONS, choices: ['Vinaigrette', 'Ranch'], min: 1, max: 1 }],
};

/**
 * The spread comes first so that the later fields replace those of `sauces`. The type, `levels`
 * and `min: 1` are kept, which together with `max: 1` requires exactly one sauce, and `free: 1`
 * covers it.
 */
const sauceGroup = (name: string, choices: string[]): ChoiceGroup => ({ ...sauces, name, choices, max: 1, free: 1 });

// biome-ignore format: one group a row
export const platterGroups: ChoiceGroup[] = [
  sauceGroup('Sauce for the Mild Half', ['Backyard BBQ', 'Garlic Butter Parm', 'Honey Ember']),
  sauceGroup('Sauce for the Hot Half', ['Pineapple Scorch', 'Away Team Red', 'Penalty Box']),
  extraSauce,
  { name: 'Two Dips', type: SELECTIONS, choices: ['Ranch', 'Blue Cheese', 'Honey Mustard'], min: 2, max: 2, each: 2, free: 2 },
  { name: 'Veggies', type: MODIFICATIONS, choices: ['Celery', 'Carrots', 'No Veggies'], max: 2 },
  { name: 'Pitchers', type: DRINKS, choices: ['Pitcher of Cola', 'Pitcher of Lemonade', 'Pitcher of Iced Tea'], max: 2 },
  { name: 'Starters', type: EXTRAS, choices: ['Pretzel Bats', 'Chicken Salad', 'Riblets'], max: 3 },
  { name: 'Refills', type: EXTRAS, choices: ['Pitcher of Cola', 'Pitcher of Lemonade'], each: 3 },
];

// biome-ignore format: one group a row
export const ribletGroups: ChoiceGroup[] = [
  { ...sauces, choices: ['Coach’s Blend', ...sauces.choices], each: 2 },
  { ...dip, size: 'Large' },
  { name: 'Seconds', type: EXTRAS, choices: ['Riblets', 'Skillet Mac'], max: 1 },
];

/**
 * Shared by two groups of `plateGroups`: one required dip that is free, and then up to four more,
 * at most two of each. The second group has `repeats` because it offers the same names again.
 */
const dips = ['Ranch', 'Blue Cheese', 'Honey Mustard'];

// biome-ignore format: one group a row
export const plateGroups: ChoiceGroup[] = [
  { name: 'Two Sides', type: SELECTIONS, choices: ['Baked Beans', 'Corn on the Cob', 'Potato Salad', 'Slaw', 'Side Salad'], prices: 0, min: 2, max: 2 },
  { name: 'Dip', type: SELECTIONS, choices: dips, min: 1, max: 1, free: 1 },
  { name: 'More Dips', type: MODIFICATIONS, choices: dips, repeats: true, max: 4, each: 2 },
];

// biome-ignore format: one group a row
export const stackGroups: ChoiceGroup[] = [
  { name: 'Two Relishes', type: SELECTIONS, choices: ['Slaw', 'Grilled Onions', 'Jalapeños', 'Lettuce', 'Tomato'], preset: ['Slaw', 'Grilled Onions'], prices: 0, min: 2, max: 2 },
  { name: 'Two Toppings Free', type: MODIFICATIONS, choices: ['Bacon', 'Fried Egg', 'Mushrooms', 'Guacamole', 'Pepper Jack'], prices: 0.5, free: 2 },
  { name: 'Add Cheese', type: MODIFICATIONS, choices: ['Cheddar', 'Pepper Jack'], repeats: true, prices: 0.5 },
];

/** For testing required choices. In other dishes, groups of the types `WINGTYPE` and `EXTRAS` are optional. */
// biome-ignore format: one group a row
export const draftGroups: ChoiceGroup[] = [
  { name: 'Pick Your Wings', type: WINGTYPE, choices: cut.choices, min: 1, max: 1 },
  { name: 'Rub', type: RECIPE, choices: ['Smoke Rub', 'Chili Rub'], min: 1, max: 1 },
  { name: 'Bread', choices: ['Cornbread', 'Garlic Toast'], min: 1, max: 1 },
  { name: 'A Side to Go With It', type: EXTRAS, choices: ['Celery & Carrots', 'Charred Corn'], min: 1, max: 1 },
  // Although this required group has no choices, customers must be able to order the dish.
  { name: 'Today’s Relish', type: SELECTIONS, choices: [], min: 1, max: 1 },
];

/**
 * Exactly six doughnuts, in any mix, because `each` allows all six to be the same. Glazed counts
 * as 0 calories in the table, so four glazed and two chocolate ones add 2 × 20 = 40.
 */
export const doughnuts: ChoiceGroup = {
  name: 'Doughnuts',
  type: SELECTIONS,
  choices: ['Glazed Doughnut', 'Chocolate Doughnut', 'Sprinkled Doughnut'],
  min: 6,
  max: 6,
  each: 6,
};
