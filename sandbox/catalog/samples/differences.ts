/*
 * Turns the general menu table of a brand into the menu of its one differing restaurant. A
 * constant holds, for each brand, the names to drop, the changes to single dishes and the sections
 * to add. withDifferences looks up that entry, filters the table by name and puts the extra
 * sections at the end. Dishes, combos and modifier groups are tied together by their names alone,
 * so renaming one in a general menu means renaming it here too. The data is built once when the
 * module loads, and each call reads it without changing it.
 */
import { ActionCodes, EModifierGroupType } from '@corvane/core/domain';
import type { Brand } from '../../brand';
import type { ComboSlot, MenuTable } from '../menu/MenuTable';

/**
 * Rest parameters keep the slots below on one line each and preserve the order in which the
 * choices are written. For example, slot('Side', 0.5, 'Potato Pops', 'Shoestring Fries') gives a
 * slot with saving 0.5 and those two choices. A slot that needs a size or isEntree must be written
 * as a full object, because this helper sets neither.
 */
const slot = (name: string, saving: number, ...choices: string[]): ComboSlot => ({ name, saving, choices });

/**
 * Picking the two properties from MenuTable keeps their types in step with the general menus. The
 * names in lacks are plain strings, so the compiler does not notice a misspelling: a name that
 * matches nothing simply removes nothing. They must match to the character, including accents and
 * the curly apostrophe in names such as Carver’s Baguette Meal.
 */
type Differences = Pick<MenuTable, 'ownWays' | 'sections'> & { lacks: string[] };

/** How the menu of one restaurant of each brand (`ownMenu` in cities.ts) differs from the general menu. */
const DIFFERENCES: Record<Brand, Differences> = {
  MERVOS: {
    lacks: ['Pitmaster Brisket', 'Pitmaster Brisket Meal', 'Woodland Melt'],
    ownWays: {
      'Corkscrew Fries': {
        sizes: [
          ['Small', 0, 1],
          ['Medium', 0.5, 1.4],
        ],
      },
      'Carver’s Baguette Meal': {
        sizes: [
          ['Small', 0, 1],
          ['Medium', 0.5, 1.4],
        ],
      },
      'Hearth Classic': { ingredients: 'Roast Beef, Bacon, Pickles, Sesame Bun' },
      'Porch Pulled Pork': { ingredients: 'Pulled Pork, Slaw, Brioche' },
      'Sunday Chicken': { groups: { 'Add Toppings': { choices: ['Cheddar', 'Swiss', 'Pickles', 'Avocado'] } } },
      'Cheddar Hearth': { groups: { 'Add Toppings': { each: 1 }, 'Add Sauces': { max: 1 } } },
      'Cheddar Hearth Meal': {
        slots: [
          slot('Side', 0.5, 'Corkscrew Fries', 'Skin-On Fries'),
          slot('Drink', 0.5, 'House Cola', 'Zero Cola', 'Cloudy Lemonade', 'Vanilla Bean Shake'),
        ],
      },
      'Hearth Classic Meal': {
        slots: [
          slot('Side', 0.5, 'Corkscrew Fries', 'Skin-On Fries', 'Onion Hoops'),
          slot('Drink', 0.5, 'Peach Iced Tea', 'House Cola', 'Zero Cola', 'Cloudy Lemonade'),
        ],
      },
      'Turkey Trail Club Meal': {
        slots: [
          slot('Drink', 0.5, 'House Cola', 'Zero Cola', 'Peach Iced Tea'),
          slot('Side', 0.5, 'Corkscrew Fries', 'Skin-On Fries', 'Onion Hoops'),
        ],
      },
      'Hot Honey Chicken Meal': {
        slots: [
          slot('Side', 0.5, 'Corkscrew Fries', 'Skin-On Fries', 'Onion Hoops'),
          slot('Dessert', 0.8, 'Apple Hand Pie', 'Brown Butter Cookie'),
          slot('Drink', 0.5, 'House Cola', 'Zero Cola', 'Peach Iced Tea'),
        ],
      },
    },
    sections: [
      {
        name: 'Only Here',
        within: 'Slow Roasts',
        colour: 'FFDCC2',
        kind: 'Sandwich',
        groups: [
          {
            name: 'Add Toppings',
            type: EModifierGroupType.MODIFICATIONS,
            choices: ['Bacon', 'Cheddar', 'Pickles'],
            each: 2,
          },
        ],
        recipes: [['Market Melt', '🥪🧅', 6.29, 520, 'Roast Beef, Swiss, Red Onion, Rye']],
      },
    ],
  },
  ZAQ: {
    lacks: ['Boneless Bites', 'Red Card Burger', 'Slam Dunk Melt', 'Slam Dunk Bundle'],
    ownWays: {
      'Sideline Fries': {
        sizes: [
          ['Small', -1, 0.7],
          ['Regular', 0, 1],
        ],
      },
      'Bone-In Wings': {
        sizes: [
          ['6', 0, 1],
          ['10', 5, 1.67],
        ],
      },
      'Halftime Bundle': { sizes: [['Regular', 0, 1]] },
      'Rookie Burger': { ingredients: 'Double Beef, Bacon, Cheddar, Pickles, Potato Bun' },
      'Fast Break Chicken': { ingredients: 'Fried Chicken, Slaw, Potato Bun' },
      'Halftime Wrap': { groups: { 'Add Toppings': { choices: ['Fried Egg', 'Pepper Jack', 'Jalapeños'] } } },
      'Outfield Burger': { groups: { 'Add Toppings': { each: 1 } } },
      'Title Game Bundle': {
        slots: [
          slot('Side', 1.5, 'Sideline Fries', 'Potato Puffs', 'Skillet Mac'),
          slot('Drink', 1, 'Fountain Cola', 'Zero Cola', 'Ginger Fizz', 'Iced Tea'),
        ],
      },
      'Kickoff Bundle': {
        slots: [
          slot('Side', 1.5, 'Sideline Fries', 'Potato Puffs', 'Onion Hoops', 'Skillet Mac'),
          slot('Drink', 1, 'Iced Tea', 'Fountain Cola', 'Zero Cola', 'Ginger Fizz'),
        ],
      },
      'Hat Trick Bundle': {
        slots: [
          slot('Drink', 1, 'Fountain Cola', 'Zero Cola', 'Ginger Fizz'),
          slot('Side', 1.5, 'Sideline Fries', 'Potato Puffs', 'Onion Hoops'),
        ],
      },
      'Fast Break Bundle': {
        slots: [
          slot('Side', 1.5, 'Sideline Fries', 'Potato Puffs', 'Onion Hoops'),
          slot('Dessert', 1.5, 'Fudge Brownie', 'Cinnamon Rings'),
          slot('Drink', 1, 'Fountain Cola', 'Zero Cola', 'Ginger Fizz'),
        ],
      },
    },
    sections: [
      {
        name: 'Only Here',
        within: 'Burgers',
        colour: 'F6D6C2',
        kind: 'Burger',
        groups: [
          {
            name: 'Add Toppings',
            type: EModifierGroupType.MODIFICATIONS,
            choices: ['Bacon', 'Fried Egg', 'Guacamole'],
            each: 2,
          },
        ],
        recipes: [['Market Burger', '🍔🍄', 12.29, 780, 'Double Beef, Mushrooms, Pepper Jack, Potato Bun']],
      },
    ],
  },
  NOBIX: {
    lacks: ['Chili Hot Rod', 'Chili Hot Rod Combo', 'Coastal Burger'],
    ownWays: {
      'Potato Pops': {
        sizes: [
          ['Small', 0, 1],
          ['Medium', 0.5, 1.4],
        ],
      },
      'Pit Crew Strips Combo': { sizes: [['Medium', 0, 1]] },
      'Cruiser Burger': { ingredients: 'Beef Patty, Bacon, Cheese, Lettuce, Tomato, Pickles, Mayo, Toasted Bun' },
      'Bacon Roadster': { ingredients: 'Double Beef, Bacon, Cheese, Ketchup, Toasted Bun' },
      'Crispy Coupe': { groups: { 'Make It Yours': { choices: ['Cheese', 'Jalapeños', 'Ketchup'] } } },
      'Redline Burger': {
        groups: { 'Make It Yours': { ownLevels: { Bacon: [ActionCodes.EASY, ActionCodes.ADD] } } },
      },
      'Garage Burger': { groups: { 'Add Some Crunch': { max: 1 }, 'Dipping Cups': { each: 1 } } },
      'Double Cruiser Combo': {
        slots: [
          slot('Side', 0.5, 'Potato Pops', 'Shoestring Fries'),
          slot('Drink', 0.5, 'Drive-In Cola', 'Zero Cola', 'Sweet Tea', 'Blue Comet Slush'),
        ],
      },
      'Cruiser Combo': {
        slots: [
          slot('Side', 0.5, 'Potato Pops', 'Shoestring Fries', 'Onion Hoops'),
          slot('Drink', 0.5, 'Sweet Tea', 'Drive-In Cola', 'Zero Cola', 'Blue Comet Slush'),
        ],
      },
      'Bacon Roadster Combo': {
        slots: [
          slot('Drink', 0.5, 'Drive-In Cola', 'Zero Cola', 'Sweet Tea'),
          slot('Side', 0.5, 'Potato Pops', 'Shoestring Fries', 'Onion Hoops'),
        ],
      },
      'Crispy Coupe Combo': {
        slots: [
          slot('Side', 0.5, 'Potato Pops', 'Shoestring Fries', 'Onion Hoops'),
          slot('Treat', 0.5, 'Soft-Serve Cone'),
          slot('Drink', 0.5, 'Drive-In Cola', 'Zero Cola', 'Sweet Tea'),
        ],
      },
    },
    sections: [
      {
        name: 'Only Here',
        within: 'Burgers',
        colour: 'FFDCCB',
        kind: 'Burger',
        hasCondiments: true,
        groups: [
          {
            name: 'Make It Yours',
            type: EModifierGroupType.MODIFICATIONS,
            choices: ['Bacon', 'Chili', 'Avocado'],
            levels: 'intensity',
          },
        ],
        recipes: [['Market Burger', '🍔🍅', 5.79, 570, 'Beef Patty, Cheese, Tomato, Onions, Toasted Bun']],
      },
    ],
  },
};

/**
 * Builds a new table and leaves the given one as it was, since spread and filter both copy. The
 * copy is shallow: dishes, recipes and combos that stay are the same objects as in the general
 * menu, so a later change to one of them through the result would show up in both menus.
 */
export function withDifferences(brand: Brand, table: MenuTable): MenuTable {
  // The Record type demands an entry for each brand, so the lookup needs no fallback. The values
  // are not copied, which means that repeated calls for a brand hand out the same ownWays object
  // and the same extra sections.
  const { lacks, ownWays, sections } = DIFFERENCES[brand];
  // Dishes, recipes and combos are all tuples that start with their name, so one test serves the
  // three lists. It compares the name of the entry itself and not what a combo contains. That is
  // why NOBIX lacks both 'Chili Hot Rod' and 'Chili Hot Rod Combo': with only the first, the combo
  // would stay.
  const isSold = ([name]: [string, ...unknown[]]) => !lacks.includes(name);
  // The spread comes first so that the properties after it win. ownWays replaces that of the table
  // as a whole, without a merge, while properties such as suggestions pass through unfiltered. For
  // NOBIX, the Burgers section goes from seven recipes to six and the top picks from five to four.
  // A section without one of the lists keeps it undefined, and a section whose lists become empty
  // still stays. The extra sections are added after the filter, so lacks does not apply to them.
  return {
    ...table,
    ownWays,
    topPicks: table.topPicks.filter((name) => !lacks.includes(name)),
    sections: [
      ...table.sections.map((section) => ({
        ...section,
        dishes: section.dishes?.filter(isSold),
        recipes: section.recipes?.filter(isSold),
        combos: section.combos?.filter(isSold),
      })),
      ...sections,
    ],
  };
}
