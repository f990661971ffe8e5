/*
 * Defines the complete sample menu of one brand as plain data. Small helpers and shared constants
 * build the modifier groups and sizes first, and the exported table at the end puts them into its
 * sections. Variants are made by spreading a shared group and overriding some properties, so a
 * change to a shared group reaches each variant that does not override it. Strings link the parts:
 * recipes and groups name ingredients, combos name dishes, and sections name the section or parent
 * they belong to. Everything is evaluated once from top to bottom, so a constant must stand above
 * its first use.
 */
import { ActionCodes, EModifierGroupType, EProductTagValues } from '@corvane/core/domain';
import type { ChoiceGroup, MenuTable, Size } from '../menu/MenuTable';

/**
 * The keys are the vocabulary for the rest of the menu: the comma-separated text of a recipe and
 * the choices of a modifier group use exactly these names. A new topping or recipe ingredient
 * therefore needs an entry here first. The optional last string lists allergens in the same
 * comma-separated form as the allergens of a section. Some foods appear more than once on purpose,
 * such as 'Onions' and 'Crispy Onions', because each has its own values.
 */
const ingredients: MenuTable['ingredients'] = {
  'Beef Patty': ['🥩', 1.5, 230],
  'Double Beef': ['🥩', 2.5, 460],
  'Beef Frank': ['🌭', 1.2, 180],
  'Crispy Chicken': ['🍗', 2, 250, 'Wheat'],
  'Scrambled Eggs': ['🍳', 0.9, 140, 'Egg'],
  Sausage: ['🍖', 1.1, 170],
  Bacon: ['🥓', 1.1, 70],
  Chili: ['🍲', 0.8, 70],
  Cheese: ['🧀', 0.6, 70, 'Milk'],
  Lettuce: ['🥬', 0.2, 5],
  Tomato: ['🍅', 0.3, 5],
  Onions: ['🧅', 0.2, 5],
  Pickles: ['🥒', 0.2, 5],
  Jalapeños: ['🌶️', 0.5, 5],
  Avocado: ['🥑', 0.9, 60],
  Pineapple: ['🍍', 0.5, 25],
  Mayo: ['🥚', 0, 90, 'Egg'],
  Mustard: ['🟡', 0, 5],
  Ketchup: ['🥫', 0, 15],
  'Toasted Bun': ['🍞', 0, 190, 'Wheat, Sesame'],
  'Split-Top Roll': ['🥖', 0, 150, 'Wheat'],
  Tortilla: ['🫓', 0, 200, 'Wheat'],
  Croissant: ['🥐', 0, 260, 'Wheat, Milk'],
  'Pretzel Bun': ['🥨', 0.7, 230, 'Wheat'],
  'Lettuce Wrap': ['🥬', 0, 10],
  'Garage Sauce': ['🥫', 0, 60, 'Egg'],
  'Crispy Onions': ['🧅', 0.5, 60, 'Wheat'],
  'Corn Chips': ['🌽', 0.4, 70],
  'Fried Pickles': ['🥒', 0.6, 80, 'Wheat'],
  'Ranch Cup': ['🥛', 0.35, 110, 'Milk, Egg'],
  'BBQ Cup': ['🍖', 0.35, 45],
  'Honey Mustard Cup': ['🍯', 0.35, 90, 'Egg'],
  'Mashed Potatoes': ['🥔', 0, 180, 'Milk'],
  'Sweet Corn': ['🌽', 0, 130],
  'Baked Beans': ['🫘', 0, 160],
  'Apple Slices': ['🍎', 0, 40],
  'Side Salad': ['🥗', 0, 40],
  Vinaigrette: ['🍋', 0, 60],
  Ice: ['🧊', 0, 0],
  Cherry: ['🍒', 0.4, 40],
  Strawberry: ['🍓', 0.5, 30],
  Lemon: ['🍋', 0.3, 5],
  Coconut: ['🥥', 0.4, 45],
  'Popping Candy': ['🍬', 0.6, 60],
  'Whipped Cream': ['🍦', 0.3, 60, 'Milk'],
  'Hot Fudge': ['🍫', 0.6, 110, 'Milk'],
  'Cookie Pieces': ['🍪', 0.6, 90, 'Wheat'],
  Peanuts: ['🥜', 0.4, 80, 'Peanuts'],
};

/**
 * Makes an optional group: it sets no preset, min or max, so a caller that needs a limit spreads
 * the result and adds one, as 'Up to Two of These' does with max: 2. Groups that should not have
 * intensity levels, such as 'Add Some Crunch', are written out instead of using this helper.
 */
const addOns = (name: string, choices: string[]): ChoiceGroup => ({
  name,
  type: EModifierGroupType.MODIFICATIONS,
  choices,
  levels: 'intensity',
});

/**
 * Breakfast, Burgers and Hot Dogs share this very object, so changing it in place would affect all
 * three. Chicken spreads it into a copy to give Bacon a price of 0.5 there only. The name of the
 * group is also a key: the NOBIX entry in differences.ts changes the group for 'Crispy Coupe' and
 * 'Redline Burger' under 'Make It Yours', so both files must use the same text.
 */
const toppings = addOns('Make It Yours', ['Bacon', 'Cheese', 'Chili', 'Jalapeños', 'Avocado', 'Ketchup', 'Mayo']);
/**
 * Slushes and Soft Drinks share this group, so a flavor added here is offered for both.
 */
const flavors = addOns('Add a Flavor', ['Cherry', 'Strawberry', 'Lemon', 'Coconut', 'Popping Candy']);
/**
 * Shakes and Ice Cream share this group. Strawberry is also one of the flavors, and both groups
 * refer to the same ingredient entry, so changing that entry affects the cold drinks as well as
 * the treats.
 */
const mixIns = addOns('Mix-Ins', ['Hot Fudge', 'Cookie Pieces', 'Peanuts', 'Strawberry']);

/**
 * Lists what a dish already contains. The choices also serve as the preset, so everything in the
 * group starts out selected. A caller that overrides only choices keeps the original preset: the
 * Garage Burger passes three names and then widens choices to five, which leaves 'Beef Patty' and
 * 'Onions' outside the preset, and it lists those two as fixed instead.
 */
const included = (choices: string[]): ChoiceGroup => ({
  name: 'Comes With',
  type: EModifierGroupType.RECIPE,
  choices,
  preset: choices,
  levels: 'intensity',
});

/**
 * Short names for the level lists in the garage group below, which is evaluated as the module
 * loads, so this line has to come before it. An ownLevels entry replaces the usual levels for one
 * ingredient: Onions get this pair, while Mustard gets an empty list.
 */
const { EASY, EXTRA } = ActionCodes;

/**
 * The base for each group of dips in this menu. The Garage Burger uses it as it is, with two cups
 * free. Pit Crew Strips and the Blue Plate spread it and override the limits, for example to
 * exactly one cup with min and max of 1. Changing a number here also changes the copies that do
 * not override it: 'More Dips' still takes max and each from this object.
 */
const dippingCups: ChoiceGroup = {
  name: 'Dipping Cups',
  type: EModifierGroupType.SAUCES,
  choices: ['Ranch Cup', 'BBQ Cup', 'Honey Mustard Cup'],
  max: 2,
  each: 2,
  free: 2,
};

/** Customers build the Garage Burger themselves. It has most kinds of ingredients, such as fixed ones, for tests. */
const garage: ChoiceGroup[] = [
  {
    name: 'Pick a Bun',
    type: EModifierGroupType.SELECTIONS,
    choices: ['Toasted Bun', 'Pretzel Bun', 'Lettuce Wrap'],
    preset: ['Toasted Bun'],
    min: 1,
    max: 1,
  },
  {
    ...included(['Cheese', 'Mustard', 'Garage Sauce']),
    choices: ['Beef Patty', 'Onions', 'Cheese', 'Mustard', 'Garage Sauce'],
    fixed: ['Beef Patty', 'Onions'],
    ownLevels: { Onions: [EASY, EXTRA], Mustard: [], 'Garage Sauce': [EASY, EXTRA] },
  },
  { ...addOns('Make It Yours', ['Bacon', 'Avocado', 'Jalapeños']), ownLevels: { Jalapeños: [EASY, EXTRA] } },
  {
    name: 'Add Some Crunch',
    type: EModifierGroupType.MODIFICATIONS,
    choices: ['Crispy Onions', 'Corn Chips', 'Fried Pickles'],
    max: 2,
  },
  dippingCups,
];

/**
 * Equal min and max values make a choice exact: two sides, then one dip. Both dip groups come from
 * dippingCups, so each sets its own name; otherwise the dish would have two groups called 'Dipping
 * Cups'. The overrides must follow the spread, or the base values would win. Among the sides,
 * 'Side Salad' brings a further required choice, the dressing, which the table defines under
 * ingredientGroups by that same name.
 */
const plateGroups: ChoiceGroup[] = [
  {
    name: 'Two Sides',
    type: EModifierGroupType.SELECTIONS,
    choices: ['Mashed Potatoes', 'Sweet Corn', 'Baked Beans', 'Apple Slices', 'Side Salad'],
    min: 2,
    max: 2,
  },
  { ...dippingCups, name: 'Dip', min: 1, max: 1, each: 1, free: 1 },
  { ...dippingCups, name: 'More Dips', repeats: true, free: 0 },
  // Although this required group has no choices, customers must be able to order the dish.
  { name: 'Today’s Relish', type: EModifierGroupType.SELECTIONS, choices: [], min: 1, max: 1 },
];

/**
 * Collects rules that the other dishes do not combine. 'Two Relishes' starts with two presets and
 * requires exactly two, so it is complete before the customer touches it, and a swap means
 * removing one first. Cheese appears both in 'Comes With' and in 'Add Cheese', so an ingredient
 * name alone does not identify a choice within this dish; the group matters too. Here prices is
 * one number for the whole group, whereas Chicken gives it as an object with a price by
 * ingredient.
 */
const stackGroups: ChoiceGroup[] = [
  { ...included(['Cheese', 'Mayo']), ownLevels: { Cheese: [] } },
  {
    name: 'Two Relishes',
    type: EModifierGroupType.SELECTIONS,
    choices: ['Pickles', 'Onions', 'Lettuce', 'Tomato', 'Pineapple'],
    preset: ['Pickles', 'Onions'],
    prices: 0,
    min: 2,
    max: 2,
  },
  {
    name: 'Two Toppings Free',
    type: EModifierGroupType.MODIFICATIONS,
    choices: ['Crispy Onions', 'Corn Chips', 'Fried Pickles', 'Sausage'],
    prices: 0.5,
    free: 2,
  },
  { ...addOns('Up to Two of These', ['Bacon', 'Chili', 'Jalapeños', 'Avocado']), max: 2 },
  { name: 'Add Cheese', type: EModifierGroupType.MODIFICATIONS, choices: ['Cheese'], repeats: true, prices: 0.5 },
];

/**
 * The order matters as well as the values. Combos take sizes.slice(1), which leaves Medium and
 * Large, and the cherry groups below pair their units with these entries by index: 1 for Small, 1
 * for Medium and 2 for Large. Inserting a size at the front or in the middle would shift both. The
 * labels are references too, since the slots of the Back Seat Meals ask for 'Small' by name.
 */
const sizes: Size[] = [
  ['Small', 0, 1],
  ['Medium', 0.5, 1.4],
  ['Large', 1, 2],
];

/** A large shake comes with two cherries. */
const cherries = [1, 1, 2].map(
  (units, index): ChoiceGroup => ({
    name: 'Cherry on Top',
    type: EModifierGroupType.MODIFICATIONS,
    choices: ['Cherry'],
    preset: ['Cherry'],
    units,
    each: 3,
    size: sizes[index]?.[0],
  }),
);

/**
 * Slushes and soft drinks come in four sizes. Spreading into a new array leaves sizes at three, so
 * sides, shakes and combos do not gain a Tanker. The first three entries are the same tuples as in
 * sizes, so a change there carries over to the drinks.
 */
const cups: Size[] = [...sizes, ['Tanker', 1.5, 2.8]];

/**
 * Three groups of combos offer this same list, so a drink added here appears in all of them. Each
 * entry must be the name of a dish in Slushes or Soft Drinks, not of an ingredient. Back Seat
 * Meals keep their own shorter list.
 */
const drinks = ['Drive-In Cola', 'Zero Cola', 'Orange Soda', 'Sweet Tea', 'Blue Comet Slush', 'Cherry Bomb Slush'];

/**
 * In dishes the last string is a description, while in recipes it is the list of ingredients. A
 * combo names its main dish third, or several to choose from, as the Pick-a-Dog Combo does with
 * three hot dogs. A section with within follows the section that it names, and one with under
 * names an entry of parents. Names in topPicks, suggestions, novelties, promoPrices and alsoLists
 * refer to dishes or combos defined in the sections: 'Iced Coffee' is listed at breakfast but
 * defined once, under Soft Drinks. Renaming a dish means updating these references as well.
 */
export const nobixMenu: MenuTable = {
  ingredients,
  ingredientGroups: {
    'Side Salad': [
      {
        name: 'Dressing',
        type: EModifierGroupType.SELECTIONS,
        choices: ['Vinaigrette', 'Ranch Cup'],
        prices: 0,
        min: 1,
        max: 1,
      },
    ],
  },
  recipeLevels: 'intensity',
  hasNobixCombos: true,
  listedInEverySize: 'all',
  topPicks: ['Cruiser Burger', 'Blue Comet Slush', 'Chili Hot Rod', 'Potato Pops', 'Cookie Pileup'],
  suggestions: ['Potato Pops', 'Blue Comet Slush', 'Soft-Serve Cone', 'Cheese Dippers'],
  novelties: ['Luau Burger', 'Watermelon Wave Slush'],
  promoPrices: { 'Corn Dog': 1.49, 'Blue Plate Combo': 7.5 },
  condiments: [
    ['Ketchup Packet', '🥫', 10],
    ['Mustard Packet', '🟡', 5],
    ['Mayo Packet', '🥚', 80],
    ['Hot Sauce Packet', '🌶️', 0],
    ['Salt Packet', '🧂', 0],
  ],
  parents: [
    {
      name: 'Frozen Treats',
      tagline: 'Shakes, sundaes and cones',
      picture: '🍨🍒',
      colour: 'FBDDE9',
      banners: [
        [
          'Mix It Your Way',
          'Fudge, cookies or peanuts go into any treat.',
          'Mix-ins cost extra. At participating drive-ins.',
        ],
        ['Made by Hand', 'Every shake is spun when you order it.'],
      ],
    },
  ],
  sections: [
    {
      name: 'Breakfast',
      tagline: 'Until eleven every morning',
      colour: 'FFEDB8',
      kind: 'Breakfast',
      served: { hours: '05:00/10:59' },
      hasCondiments: true,
      groups: [toppings],
      recipes: [
        ['Sunrise Burrito', '🌯🍳', 3.99, 480, 'Scrambled Eggs, Bacon, Cheese, Tortilla'],
        ['Long Haul Burrito', '🌯🌶️', 4.99, 660, 'Scrambled Eggs, Sausage, Cheese, Jalapeños, Onions, Tortilla'],
        ['Green Light Burrito', '🌯🥑', 4.29, 470, 'Scrambled Eggs, Avocado, Tomato, Cheese, Tortilla'],
        ['Bacon Croissant', '🥐🥓', 4.29, 540, 'Scrambled Eggs, Bacon, Cheese, Croissant'],
        ['Sausage Croissant', '🥐🍳', 4.29, 640, 'Scrambled Eggs, Sausage, Cheese, Croissant'],
      ],
      alsoLists: ['Iced Coffee'],
    },
    {
      name: 'From the Griddle',
      within: 'Breakfast',
      colour: 'FFEDB8',
      kind: 'Breakfast',
      allergens: 'Milk, Egg, Wheat',
      served: { hours: '05:00/10:59' },
      dishes: [
        ['Short Stack', '🥞', 3.49, 430, 'Three pancakes with butter and syrup.'],
        ['Waffle Dippers', '🧇🍯', 3.29, 410, 'Waffle sticks with a cup of warm syrup.'],
        ['Glazed Tire', '🍩', 1.49, 280, 'One big doughnut, still a little warm.'],
      ],
    },
    {
      name: 'Combos',
      tagline: 'With a side and a drink',
      colour: 'D4EAF8',
      kind: 'Combo',
      sizes: sizes.slice(1),
      slots: [
        { name: 'Side', saving: 0.5, choices: ['Potato Pops', 'Shoestring Fries', 'Onion Hoops'] },
        { name: 'Drink', saving: 0.5, choices: drinks },
      ],
      combos: [
        ['Cruiser Combo', '🍔🍟🥤', 'Cruiser Burger'],
        ['Double Cruiser Combo', '🍔🧀🥤', 'Double Cruiser'],
        ['Bacon Roadster Combo', '🍔🥓🥤', 'Bacon Roadster'],
        ['Chili Hot Rod Combo', '🌭🍟🥤', 'Chili Hot Rod'],
        ['Crispy Coupe Combo', '🥪🍟🥤', 'Crispy Coupe'],
        ['Pit Crew Strips Combo', '🍗🍟🥤', 'Pit Crew Strips'],
      ],
    },
    {
      name: 'Double Up',
      within: 'Combos',
      colour: 'D4EAF8',
      kind: 'Combo',
      slots: [
        { name: 'Second Burger', saving: 0, choices: ['Compact Burger'], isEntree: true },
        { name: 'Side', saving: 0.5, choices: ['Potato Pops', 'Shoestring Fries', 'Soft Pretzel', 'Pit Crew Strips'] },
        { name: 'Drink', saving: 0.5, choices: drinks },
      ],
      combos: [
        [
          'Twin Compact Combo',
          '🍔🍔🥤',
          'Compact Burger',
          'Two Compact Burgers with a side and a drink of your choice.',
        ],
      ],
    },
    {
      name: 'Snack Stops',
      within: 'Combos',
      colour: 'D4EAF8',
      kind: 'Combo',
      slots: [
        { name: 'Drink', saving: 0.5, choices: drinks },
        { name: 'Treat', saving: 0.5, choices: ['Soft-Serve Cone'] },
      ],
      combos: [
        [
          'Pick-a-Dog Combo',
          '🌭🍦🥤',
          ['Main Street Dog', 'Lakefront Dog', 'Desert Dog'],
          'The hot dog and the drink of your choice, and a cone to finish.',
        ],
        [
          'Blue Plate Combo',
          '🍗🍦🥤',
          'Blue Plate',
          'A Blue Plate and the drink of your choice, and a cone to finish.',
        ],
      ],
    },
    {
      name: 'Burgers',
      tagline: 'Grilled when you pull in',
      colour: 'FFDCCB',
      kind: 'Burger',
      hasCondiments: true,
      groups: [toppings],
      recipes: [
        ['Cruiser Burger', '🍔', 5.29, 600, 'Beef Patty, Cheese, Lettuce, Tomato, Pickles, Mayo, Toasted Bun'],
        ['Double Cruiser', '🍔🧀', 6.79, 830, 'Double Beef, Cheese, Lettuce, Tomato, Pickles, Mayo, Toasted Bun'],
        ['Bacon Roadster', '🍔🥓', 7.29, 810, 'Double Beef, Bacon, Cheese, Onions, Ketchup, Toasted Bun'],
        ['Redline Burger', '🍔🌶️', 5.99, 510, 'Beef Patty, Jalapeños, Cheese, Onions, Mustard, Toasted Bun'],
        ['Luau Burger', '🍔🍍', 6.29, 590, 'Beef Patty, Pineapple, Bacon, Cheese, Toasted Bun'],
        ['Coastal Burger', '🍔🥑', 6.29, 560, 'Beef Patty, Avocado, Cheese, Tomato, Toasted Bun'],
        ['Compact Burger', '🍔🥒', 2.49, 340, 'Beef Patty, Pickles, Ketchup, Mustard, Toasted Bun'],
      ],
    },
    {
      name: 'Build Your Own',
      within: 'Burgers',
      colour: 'FFDCCB',
      kind: 'Burger',
      allergens: 'Wheat, Milk, Egg',
      hasCondiments: true,
      groups: garage,
      dishes: [
        [
          'Garage Burger',
          '🍔🔧',
          5.99,
          560,
          'A patty grilled with onions. The bun, the crunch and the dip are up to you.',
        ],
      ],
    },
    {
      name: 'Your Way',
      within: 'Burgers',
      colour: 'FFDCCB',
      kind: 'Burger',
      allergens: 'Wheat, Milk, Egg',
      hasCondiments: true,
      groups: stackGroups,
      dishes: [['Chrome Burger', '🍔✨', 6.49, 640, 'Beef and cheese on a toasted bun, with two relishes.']],
    },
    {
      name: 'Hot Dogs',
      tagline: 'All beef, on a toasted roll',
      colour: 'FFE3B3',
      kind: 'Hot Dog',
      hasCondiments: true,
      groups: [toppings],
      recipes: [
        ['Chili Hot Rod', '🌭🍲', 3.99, 470, 'Beef Frank, Chili, Cheese, Onions, Split-Top Roll'],
        ['Main Street Dog', '🌭', 2.99, 360, 'Beef Frank, Ketchup, Mustard, Onions, Split-Top Roll'],
        ['Lakefront Dog', '🌭🥒', 3.49, 350, 'Beef Frank, Pickles, Tomato, Onions, Mustard, Split-Top Roll'],
        ['Desert Dog', '🌭🥑', 3.99, 470, 'Beef Frank, Bacon, Avocado, Jalapeños, Split-Top Roll'],
      ],
    },
    {
      name: 'Chicken',
      tagline: 'White meat, golden crust',
      colour: 'FFF0C7',
      kind: 'Sandwich',
      hasCondiments: true,
      groups: [{ ...toppings, prices: { Bacon: 0.5 } }],
      recipes: [
        ['Crispy Coupe', '🥪🍗', 5.19, 540, 'Crispy Chicken, Pickles, Mayo, Toasted Bun'],
        ['Club Convertible', '🥪🥓', 6.29, 680, 'Crispy Chicken, Bacon, Cheese, Lettuce, Tomato, Mayo, Toasted Bun'],
        ['Glovebox Wrap', '🌯🍗', 2.99, 390, 'Crispy Chicken, Cheese, Lettuce, Tortilla'],
        ['Spark Plug Wrap', '🌯🔥', 2.99, 400, 'Crispy Chicken, Jalapeños, Cheese, Tortilla'],
      ],
    },
    {
      name: 'To Dip',
      within: 'Chicken',
      colour: 'FFF0C7',
      kind: 'Strips',
      allergens: 'Wheat',
      hasCondiments: true,
      groups: [{ ...dippingCups, max: 1, min: 1, each: 1, free: 1 }],
      dishes: [['Pit Crew Strips', '🍗🥣', 4.99, 480, 'Four crispy strips, with a dipping cup of your choice.']],
    },
    {
      name: 'Plates',
      within: 'Chicken',
      colour: 'FFF0C7',
      kind: 'Plate',
      hasCondiments: true,
      groups: plateGroups,
      dishes: [['Blue Plate', '🍗🍽️', 6.99, 450, 'Grilled chicken with two sides and a dip.']],
    },
    {
      name: 'Sides & Snacks',
      tagline: 'Made for the dashboard',
      colour: 'FFF4B8',
      kind: 'Side',
      allergens: 'Wheat',
      hasCondiments: true,
      sizes,
      groups: [included(['Ketchup']), addOns('Load Them Up', ['Cheese', 'Chili', 'Bacon', 'Jalapeños'])],
      dishes: [
        ['Potato Pops', '🍟🧂', 1.99, 250, 'Little barrels of crisp, shredded potato.'],
        ['Shoestring Fries', '🍟', 1.99, 230, 'Thin, golden and salted.'],
        ['Onion Hoops', '🧅', 2.59, 320, 'Sliced and breaded every morning.'],
        ['Chicken Pebbles', '🧆🍗', 3.49, 330, 'Bite-size pieces of crispy chicken.'],
      ],
    },
    {
      name: 'Snacks',
      within: 'Sides & Snacks',
      colour: 'FFF4B8',
      kind: 'Side',
      allergens: 'Wheat, Milk',
      hasCondiments: true,
      dishes: [
        ['Cheese Dippers', '🧀🍅', 3.49, 380, 'Four sticks of fried mozzarella with marinara.'],
        ['Corn Dog', '🌭🌽', 1.99, 230, 'In sweet cornmeal batter, on a stick.'],
        ['Soft Pretzel', '🥨', 2.49, 290, 'Buttered, salted and served warm.'],
        ['Movie Popcorn', '🍿', 1.99, 260, 'Buttered, in a striped box.'],
      ],
    },
    {
      name: 'Slushes',
      tagline: 'Crushed ice in loud colors',
      colour: 'CFF0F5',
      kind: 'Drink',
      tag: EProductTagValues.DRINK,
      badge: 'Happy Hour 2–4 PM',
      banners: [['Pit Stop Hours', 'Slushes and soft drinks cost less from 2 to 4 PM.', 'At participating drive-ins.']],
      sizes: cups,
      groups: [included(['Ice']), flavors],
      dishes: [
        ['Blue Comet Slush', '🍧🫐', 2.19, 190, 'Blue raspberry, as bright as it sounds.'],
        ['Cherry Bomb Slush', '🍧🍒', 2.19, 190, 'Sweet cherry with a tart finish.'],
        ['Watermelon Wave Slush', '🍧🍉', 2.39, 180, 'Summer in a cup, all year.'],
        ['Grape Escape Slush', '🍧🍇', 2.19, 190, 'Deep purple and proud of it.'],
        ['Mango Mirage Slush', '🍧🥭', 2.39, 200, 'Ripe mango with a little lime.'],
        ['Sour Apple Slush', '🍧🍏', 2.19, 190, 'Green, sharp and very cold.'],
      ],
    },
    {
      name: 'Soft Drinks',
      tagline: 'Add any flavor you like',
      colour: 'DCE6FA',
      kind: 'Drink',
      tag: EProductTagValues.DRINK,
      sizes: cups,
      groups: [included(['Ice']), flavors],
      dishes: [
        ['Drive-In Cola', '🥤', 1.69, 140, 'The classic, over crushed ice.'],
        ['Zero Cola', '🥤🧊', 1.69, 0, 'All of the fizz, none of the sugar.'],
        ['Orange Soda', '🥤🍊', 1.69, 150, 'Sunny and free of caffeine.'],
        ['Sparkling Lemonade', '🍹🍋', 1.99, 130, 'Fresh lemon and plenty of bubbles.'],
        ['Sweet Tea', '🍹🍃', 1.69, 120, 'Brewed strong and sweetened while hot.'],
        ['Iced Coffee', '🧋☕', 2.49, 20, 'Steeped cold for sixteen hours.'],
      ],
    },
    {
      name: 'Shakes',
      under: 'Frozen Treats',
      tagline: 'Mixed by hand',
      colour: 'FBDDE9',
      kind: 'Shake',
      allergens: 'Milk',
      tag: EProductTagValues.DRINK,
      sizes,
      groups: [included(['Whipped Cream']), ...cherries, mixIns],
      dishes: [
        ['Vanilla Shake', '🥤🍦', 3.29, 460, 'Soft-serve and whole milk, nothing else.'],
        ['Chocolate Shake', '🧋🍫', 3.29, 520, 'With a ribbon of fudge.'],
        ['Strawberry Shake', '🥤🍓', 3.29, 480, 'With pieces of real strawberry.'],
        ['Banana Shake', '🥤🍌', 3.29, 490, 'A whole banana in every cup.'],
        ['Caramel Shake', '🧋🍮', 3.59, 560, 'Thick enough to hold the straw upright.'],
      ],
    },
    {
      name: 'Ice Cream',
      under: 'Frozen Treats',
      tagline: 'Sundaes and cones',
      colour: 'F1E0F7',
      kind: 'Dessert',
      allergens: 'Milk, Wheat',
      groups: [included(['Whipped Cream']), mixIns],
      dishes: [
        ['Soft-Serve Cone', '🍦', 1.49, 250, 'A tall vanilla swirl.'],
        ['Fudge Sundae', '🍨🍫', 3.19, 520, 'Hot fudge over cold vanilla.'],
        ['Strawberry Sundae', '🍨🍓', 3.19, 430, 'Sliced berries over cold vanilla.'],
        ['Cookie Pileup', '🍨🍪', 4.29, 680, 'Soft-serve, packed with broken cookies.'],
        ['Banana Boat', '🍨🍌', 4.49, 590, 'Three swirls between two halves of a banana.'],
      ],
    },
    {
      name: 'Back Seat Meals',
      tagline: 'For kids, with a toy',
      colour: 'DDF3DE',
      kind: 'Combo',
      tag: EProductTagValues.KIDS_ITEM,
      slots: [
        { name: 'Side', saving: 0.7, size: 'Small', choices: ['Potato Pops', 'Shoestring Fries'] },
        { name: 'Drink', saving: 0.7, size: 'Small', choices: ['Sparkling Lemonade', 'Blue Comet Slush'] },
      ],
      combos: [
        ['Back Seat Burger', '🍔🍟🎈', 'Compact Burger'],
        ['Back Seat Dog', '🌭🍟🎈', 'Main Street Dog'],
        ['Back Seat Wrap', '🌯🍟🎈', 'Glovebox Wrap'],
      ],
    },
  ],
};
