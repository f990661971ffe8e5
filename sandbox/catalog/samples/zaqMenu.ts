/*
 * Defines the whole sample menu of one brand as data, from the ingredients and the reusable choice
 * groups to the sections that use them. Everything is linked by name: groups, recipes, bundles and
 * the lists of picks repeat the exact text of an ingredient or a dish, so a renamed item must be
 * renamed everywhere. The constants above `zaqMenu` are shared by several sections, which means
 * that one edit can change many dishes. Nothing is computed here except the list of sauces, which
 * comes from the heat levels.
 */
import { EBogoTypes, ECrispyTypes, EModifierGroupType, EProductTagValues, EWingTypes } from '@corvane/core/domain';
import type { ChoiceGroup, MenuTable, Size } from '../menu/MenuTable';

/**
 * The level is the key, and its sauces are listed in the order in which they are offered, since
 * `sauces` flattens this object. Every sauce also needs a row in `ingredients`. The tagline of the
 * Wings section says that there are eleven, so it must change with this list.
 */
const heat: MenuTable['heat'] = {
  Mellow: ['Backyard BBQ', 'Garlic Butter Parm', 'Cracked Pepper Lemon'],
  Warm: ['Honey Ember', 'Sesame Ginger Glaze', 'Home Team Red'],
  Hot: ['Pineapple Scorch', 'Island Allspice', 'Away Team Red'],
  Fierce: ['Penalty Box', 'Sudden Death'],
};

/**
 * A row holds a picture, a price, calories and optionally the allergens in one text. The choice
 * groups and the `recipes` of burgers and handhelds look up to these keys: the Rookie Burger names
 * Double Beef, Cheddar, Pickles and Potato Bun, which are four rows. Since recipes separate names
 * with commas, a name must not contain one. Some rows, such as Potato Bun and Flour Tortilla,
 * occur in recipes but in none of the groups.
 */
const ingredients: MenuTable['ingredients'] = {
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
  'Potato Bun': ['🍞', 0, 210, 'Wheat, Milk'],
  'Flour Tortilla': ['🫓', 0, 240, 'Wheat'],
};

/**
 * Customers must pick one or two, and No Sauce is there for those who want none. Since `free` is
 * as high as `max`, both picks are covered although the table prices a sauce at 0.75. No Sauce is
 * added by hand because it belongs to no heat level.
 */
const sauces: ChoiceGroup = {
  name: 'Sauce',
  type: EModifierGroupType.SAUCES,
  choices: [...Object.values(heat).flat(), 'No Sauce'],
  levels: 'sauce',
  min: 1,
  max: 2,
  free: 2,
};

/**
 * `min` and `max` of 1 require exactly one dip. Ranch is preset, so the group is valid from the
 * start, and `free: 1` covers its 0.75. The starters use this group as well as the wings and the
 * lunch dishes.
 */
const dip: ChoiceGroup = {
  name: 'Dip',
  type: EModifierGroupType.SELECTIONS,
  choices: ['Ranch', 'Blue Cheese', 'No Dip'],
  preset: ['Ranch'],
  min: 1,
  max: 1,
  free: 1,
};

/**
 * The first choice is an enum value, which `ingredients` uses as a computed key, so the two stay
 * equal even if the value changes. Without `min`, customers can skip this group. The other two
 * cuts add 1.50.
 */
const cut: ChoiceGroup = {
  name: 'Wing Type',
  type: EModifierGroupType.WINGTYPE,
  choices: [EWingTypes.MIXED, 'All Drums', 'All Flats'],
  max: 1,
};

/**
 * Neither choice has a price or calories in `ingredients`, so this group affects the preparation
 * alone. Like the cut, it is offered for the Wings section but not for boneless dishes or the
 * Tuesday deal.
 */
const crispiness: ChoiceGroup = {
  name: 'Crispiness',
  type: EModifierGroupType.CRISPYTYPE,
  choices: [ECrispyTypes.REGULAR, 'Extra Crispy'],
  max: 1,
};

/**
 * Up to five portions in total and two of the same kind, as in two of Bacon, two of Cheddar and
 * one of Mushrooms. Nothing is free: those five cost 2 × 1.50 + 2 × 1 + 1 = 6. Burgers and
 * handhelds share this group, even where a recipe already contains the topping.
 */
const toppings: ChoiceGroup = {
  name: 'Add Toppings',
  type: EModifierGroupType.MODIFICATIONS,
  choices: ['Bacon', 'Fried Egg', 'Cheddar', 'Pepper Jack', 'Mushrooms', 'Guacamole', 'Jalapeños'],
  max: 5,
  each: 2,
};

/**
 * These choices are dishes of the Sides and Desserts sections and have no row in `ingredients`, so
 * their names must follow any change there. Customers can add up to five of each, and the group
 * sets no overall limit.
 */
const extras: ChoiceGroup = {
  name: 'Add Extras',
  type: EModifierGroupType.EXTRAS,
  choices: ['Sideline Fries', 'Celery & Carrots', 'Charred Corn', 'Fudge Brownie'],
  each: 5,
};

/**
 * Each size has a name, a surcharge and a factor for calories. The factor is the number of pieces
 * divided by the six of the first size: 10 / 6 ≈ 1.67, 15 / 6 = 2.5 and 20 / 6 ≈ 3.33. The price
 * and calories of a dish are therefore those of six pieces. Ten Bone-In Wings cost 9.99 + 5 =
 * 14.99 and have about 430 × 1.67 ≈ 718 calories.
 */
const counts: Size[] = [
  ['6', 0, 1],
  ['10', 5, 1.67],
  ['15', 11, 2.5],
  ['20', 16.5, 3.33],
];

/**
 * The same layout as `counts`, for the Sides section. Large Sideline Fries cost 3.99 + 2 = 5.99
 * and have 420 × 1.8 = 756 calories.
 */
const baskets: Size[] = [
  ['Regular', 0, 1],
  ['Large', 2, 1.8],
];

/**
 * The drinks that a bundle can include. They must be names from the Drinks section, which also has
 * the Mango Cooler that bundles don't offer. With the slot's saving of 1, a regular Fountain Cola
 * counts for 1.99 instead of 2.99.
 */
const drinks = ['Fountain Cola', 'Zero Cola', 'Ginger Fizz', 'Berry Lemonade', 'Iced Tea'];

/**
 * A section lists its items in one of three forms. `dishes` have a name, picture, price, calories
 * and description, `recipes` end with their ingredients instead, and `combos` name a main dish
 * from another section and state no price. The lists before `sections` refer to dishes by name,
 * and `promoPrices` lowers Stadium Nachos from 11.99 to 9.99. The end of `served.hours` is the
 * last minute included, so lunch until two is written as 13:59. Section allergens are given once
 * for all of its dishes.
 */
export const zaqMenu: MenuTable = {
  ingredients,
  heat,
  topPicks: ['Bone-In Wings', 'Boneless Bites', 'Title Game Burger', 'Stadium Nachos', 'Pretzel Bats'],
  suggestions: ['Sideline Fries', 'Pretzel Bats', 'Fudge Brownie', 'Berry Lemonade', 'Pickle Chips'],
  novelties: ['Popcorn Shrimp', 'Hat Trick Tacos'],
  promoPrices: { 'Stadium Nachos': 9.99 },
  sections: [
    {
      name: 'Wings',
      tagline: 'Eleven sauces, from mellow to fierce',
      colour: 'FFE08A',
      kind: 'Wings',
      sizes: counts,
      groups: [sauces, dip, cut, crispiness, extras],
      dishes: [
        ['Bone-In Wings', '🍗🔥', 9.99, 430, 'Fried to order and tossed in the sauce of your choice.'],
        ['Smoked Wings', '🍖🪵', 10.99, 410, 'An hour over applewood, then a minute in the fryer.'],
        ['Charred Wings', '🍗🍋', 10.49, 380, 'Straight off the grill, with blistered skin.'],
      ],
    },
    {
      name: 'Boneless & Tenders',
      tagline: 'All of the sauce, none of the bones',
      colour: 'FFD9A8',
      kind: 'Wings',
      allergens: 'Wheat, Egg',
      sizes: counts,
      groups: [sauces, dip, extras],
      dishes: [
        ['Boneless Bites', '🧆🔥', 8.99, 380, 'White meat in a craggy crust that holds its sauce.'],
        ['Buttermilk Tenders', '🍗🥛', 10.49, 620, 'Soaked overnight and breaded by hand.'],
        ['Popcorn Shrimp', '🍤🍋', 9.49, 290, 'Sweet shrimp in a light, crisp coat.'],
        ['Broccoli Bites', '🥦🔥', 7.99, 260, 'Battered florets that take heat like a wing.'],
      ],
    },
    {
      name: 'Doubleheader Tuesday',
      tagline: 'Twice the wings, every Tuesday',
      colour: 'FFE08A',
      kind: 'Wings',
      served: { days: ['TUESDAY'] },
      bogoType: EBogoTypes.BOGO,
      sizes: counts,
      groups: [sauces, dip],
      dishes: [['Doubleheader Wings', '🍗🍗🎉', 9.99, 430, 'Pay for one order of bone-in wings and get two.']],
    },
    {
      name: 'Bundles',
      tagline: 'A main, a side and a drink on one ticket',
      colour: 'E6E1D6',
      kind: 'Bundle',
      slots: [
        { name: 'Side', saving: 1.5, choices: ['Sideline Fries', 'Potato Puffs', 'Onion Hoops', 'Skillet Mac'] },
        { name: 'Drink', saving: 1, choices: drinks },
      ],
      combos: [
        ['Kickoff Bundle', '🍔🍟🥤', 'Rookie Burger'],
        ['Title Game Bundle', '🍔🏆🥤', 'Title Game Burger'],
        ['Fast Break Bundle', '🥪🍟🥤', 'Fast Break Chicken'],
        ['Hat Trick Bundle', '🌮🍟🥤', 'Hat Trick Tacos'],
      ],
    },
    {
      name: 'Lunch Break',
      tagline: 'Weekdays from eleven to two',
      colour: 'DDEFD2',
      kind: 'Lunch',
      allergens: 'Wheat, Milk',
      served: { hours: '11:00/13:59', days: ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY'] },
      groups: [dip],
      dishes: [
        ['Time-Out Tenders', '🍗🍟', 9.99, 820, 'Three tenders and a handful of fries.'],
        ['Time-Out Minis', '🍔🍟', 9.99, 880, 'Two small cheeseburgers and a handful of fries.'],
        ['Time-Out Salad', '🥗🍗', 9.49, 460, 'Chopped greens, grilled chicken and croutons.'],
      ],
    },
    {
      name: 'Starters',
      tagline: 'For the middle of the table',
      colour: 'FFE6C7',
      kind: 'Starter',
      allergens: 'Wheat, Milk',
      groups: [dip],
      dishes: [
        ['Stadium Nachos', '🌮🧀', 11.99, 1480, 'Corn chips under queso, beans, salsa and jalapeños.'],
        ['Pretzel Bats', '🥨🧀', 8.49, 890, 'Four soft pretzel sticks with warm cheese.'],
        ['Pickle Chips', '🥒', 7.49, 540, 'Dill slices, fried in cornmeal.'],
        ['Cheese Pucks', '🧆🧀', 8.49, 760, 'Breaded rounds of mozzarella.'],
        ['Pepper Bombs', '🌶️🧀', 7.99, 610, 'Jalapeños stuffed with cream cheese.'],
        ['Chips & Guac', '🥑🌽', 7.49, 720, 'Mashed to order with lime and cilantro.'],
        ['Chicken Dumplings', '🥟', 8.99, 480, 'Pan-fried, with a ginger dipping sauce.'],
        ['Box Seat Flatbread', '🍕', 10.49, 940, 'Hot chicken, mozzarella and scallions.'],
      ],
    },
    {
      name: 'Burgers',
      tagline: 'Two patties, pressed hard on the griddle',
      colour: 'F6D6C2',
      kind: 'Burger',
      groups: [toppings, extras],
      recipes: [
        ['Rookie Burger', '🍔', 10.99, 730, 'Double Beef, Cheddar, Pickles, Potato Bun'],
        ['Title Game Burger', '🍔🏆', 13.49, 920, 'Double Beef, Bacon, Cheddar, Fried Egg, Potato Bun'],
        ['Red Card Burger', '🍔🌶️', 12.49, 750, 'Double Beef, Pepper Jack, Jalapeños, Grilled Onions, Potato Bun'],
        ['Outfield Burger', '🍔⚾', 12.49, 770, 'Double Beef, Mushrooms, Cheddar, Grilled Onions, Potato Bun'],
        ['West Coast Burger', '🍔🥑', 12.99, 810, 'Double Beef, Guacamole, Bacon, Tomato, Potato Bun'],
        ['Home Turf Burger', '🍔🥬', 11.49, 490, 'Bean Patty, Guacamole, Lettuce, Tomato, Potato Bun'],
      ],
    },
    {
      name: 'Handhelds',
      tagline: 'One hand free for cheering',
      colour: 'FFF0C2',
      kind: 'Sandwich',
      groups: [toppings, extras],
      recipes: [
        ['Fast Break Chicken', '🥪🍗', 11.49, 640, 'Fried Chicken, Slaw, Pickles, Potato Bun'],
        ['Clubhouse Chicken', '🥪🥓', 12.29, 580, 'Grilled Chicken, Bacon, Cheddar, Lettuce, Tomato, Potato Bun'],
        ['Hat Trick Tacos', '🌮🍤', 11.99, 670, 'Crispy Shrimp, Slaw, Guacamole, Flour Tortilla'],
        ['Halftime Wrap', '🌯🍗', 10.49, 680, 'Fried Chicken, Cheddar, Lettuce, Tomato, Flour Tortilla'],
        ['Warm-Up Wrap', '🌯🥑', 10.49, 520, 'Grilled Chicken, Guacamole, Lettuce, Tomato, Flour Tortilla'],
      ],
    },
    {
      name: 'Sides',
      tagline: 'The supporting cast',
      colour: 'FFF3B8',
      kind: 'Side',
      allergens: 'Wheat, Milk',
      sizes: baskets,
      dishes: [
        ['Sideline Fries', '🍟', 3.99, 420, 'Natural-cut, with salt and coarse pepper.'],
        ['Potato Puffs', '🥔🧂', 4.29, 480, 'Crunchy outside, fluffy within.'],
        ['Onion Hoops', '🧅', 4.79, 560, 'Thick rings in beer batter.'],
        ['Skillet Mac', '🍲🧀', 4.79, 510, 'Macaroni in aged cheddar, with toasted crumbs.'],
        ['Charred Corn', '🌽', 3.99, 240, 'With lime butter and chili.'],
        ['Celery & Carrots', '🥕', 1.49, 35, 'Cold and crisp, to put out the fire.'],
      ],
    },
    {
      name: 'Desserts',
      tagline: 'The victory lap',
      colour: 'F3DFF0',
      kind: 'Dessert',
      allergens: 'Milk, Egg, Wheat',
      dishes: [
        ['Fudge Brownie', '🍫', 4.99, 560, 'Dense, dark and still warm.'],
        ['Skillet Cookie', '🍪🍨', 6.99, 820, 'Baked to order, with vanilla ice cream.'],
        ['Strawberry Cheesecake', '🍰', 6.49, 610, 'On a buttery graham crust.'],
        ['Cinnamon Rings', '🍩', 5.49, 540, 'Five small doughnuts with caramel for dipping.'],
      ],
    },
    {
      name: 'Drinks',
      tagline: 'Something cold for the heat',
      colour: 'D9ECF5',
      kind: 'Drink',
      tag: EProductTagValues.DRINK,
      sizes: [
        ['Regular', 0, 1],
        ['Large', 0.7, 1.5],
      ],
      dishes: [
        ['Fountain Cola', '🥤', 2.99, 200, 'The classic, over ice.'],
        ['Zero Cola', '🥤🧊', 2.99, 0, 'All of the fizz, none of the sugar.'],
        ['Ginger Fizz', '🥤🍋', 2.99, 180, 'Ginger ale with a squeeze of lemon.'],
        ['Berry Lemonade', '🍹🫐', 3.49, 210, 'Lemonade shaken with blueberries.'],
        ['Mango Cooler', '🍹🥭', 3.49, 220, 'Mango, lime and soda.'],
        ['Iced Tea', '🧋🍋', 2.79, 5, 'Unsweetened and brewed all day.'],
      ],
    },
    {
      name: 'At the Bar',
      tagline: 'Served in our sports bars only, 21 and over',
      colour: 'F5E2B0',
      kind: 'Drink',
      isSaleable: false,
      dishes: [
        ['Bleacher Lager', '🍺', 5.5, 150, 'Crisp and pale, 4.6% ABV.'],
        ['Extra Innings IPA', '🍺🌲', 7, 220, 'Pine and grapefruit, 6.8% ABV.'],
        ['Night Game Stout', '🍺🍫', 7, 240, 'Cocoa and roast barley, 5.9% ABV.'],
        ['Orchard Cider', '🍺🍏', 6.5, 190, 'Dry and sparkling, 5.0% ABV.'],
        ['Team Pitcher', '🍻', 18, 600, 'Four glasses of Bleacher Lager.'],
        ['Courtside Margarita', '🍸🍋', 9, 280, 'Tequila, lime and a salted rim.'],
      ],
    },
    {
      name: 'Overtime',
      tagline: 'Small plates from nine until midnight',
      colour: 'DAD9F0',
      kind: 'Snack',
      allergens: 'Wheat, Milk',
      served: { hours: '21:00/23:59' },
      dishes: [
        ['Midnight Minis', '🍔🌙', 6.99, 620, 'Two small cheeseburgers with pickles.'],
        ['Chili Cheese Puffs', '🥔🌶️', 5.99, 740, 'Potato puffs under chili and queso.'],
        ['Buzzer Dog', '🌭🌙', 4.99, 480, 'All beef, with mustard and grilled onions.'],
        ['Hot Popcorn', '🍿🔥', 3.49, 310, 'Tossed in wing spice and butter.'],
      ],
    },
  ],
};
