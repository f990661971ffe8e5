/*
 * Adds the products for dishes, recipes and condiments to the draft, and gives the dishes their
 * modifier groups in a later pass. A recipe is turned into an ordinary dish: its list of
 * ingredients supplies the description, the allergens and afterwards the "Comes With" group. Sizes
 * and common fields are derived by two helpers that combos use as well, so ids, categories and
 * serving times follow the same rules for both.
 */
import {
  EModifierGroupType,
  EProductKind,
  EProductTagValues,
  type MenuProduct,
  type ModifierGroup,
} from '@corvane/core/domain';
import { toCents, toDollars } from '../../money';
import { categoryIdsOf, servingTimesOf } from './categories';
import { type Draft, idOf, NO_SIZE } from './Draft';
import type { ChoiceGroup, Dish, Section, Size } from './MenuTable';
import { modifierGroupsOf } from './modifierGroups';
import { nutritionOf } from './nutrition';

/**
 * For sections without sizes: nothing is added to the price, and the calories are multiplied by 1.
 */
const ONE_SIZE: Size[] = [['', 0, 1]];

export const sizesOf = (section: Section): Size[] => section.sizes ?? ONE_SIZE;

/**
 * With `hasOptions`, the sizes are really variants. "Cherry" and "Cola" become the display name
 * "Cherry Cola", and the product counts as having no size. The id contains both names in either
 * case, which keeps the variants apart.
 */
export const sharedFieldsOf = (section: Section, name: string, size: string): MenuProduct => ({
  id: idOf(name, size),
  displayName: section.hasOptions ? `${size} ${name}` : name,
  parentName: name,
  size: (!section.hasOptions && idOf(size)) || NO_SIZE,
  productKind: section.kind,
  isSaleable: section.isSaleable ?? true,
  bogoType: section.bogoType,
  tags: section.tag && { PRODUCT: section.tag, ITEM_TYPE: section.tag },
  categoryIds: categoryIdsOf(section),
  validityIntervals: servingTimesOf(section),
});

function addDish(draft: Draft, section: Section, dish: Dish, ingredients: string[] = []): void {
  const [name, picture, price, calories, description] = dish;
  const allergens = [section.allergens, ...ingredients.map((ingredient) => draft.ingredient(ingredient).allergens)];
  // Each size adds to the price and scales the calories, which are rounded to the nearest 5. A
  // dish at 4.50 with 1.20 added costs 5.70, and 330 calories with a factor of 1.3 give 429, shown
  // as 430.
  const sizes = sizesOf(section).map(([size, addedPrice, calorieFactor]) => ({
    ...sharedFieldsOf(section, name, size),
    description,
    defaultPrice: toDollars(toCents(price) + toCents(addedPrice)),
    promoPrice: draft.table.promoPrices[name] ?? 0,
    happyHourPrice: draft.table.happyHourPrices?.[name],
    nutritionData: {
      ...nutritionOf(Math.round((calories * calorieFactor) / 5) * 5, section.kind, allergens),
      ingredientStatement: ingredients.join(', '),
    },
  }));
  draft.addDish(name, sizes, draft.picture('dish', picture, section.colour));
}

/** Such as "Roast beef with cheddar and red onion, on our own brioche." */
function describe([filling = '', ...others]: string[]): string {
  // The first ingredient is the filling, the last is the bread, and those between are toppings, so
  // the order in a recipe matters. The en-GB format puts no comma before "and".
  const toppings = new Intl.ListFormat('en-GB').format(others.slice(0, -1));
  const text = `${filling} with ${toppings}, on our own ${others.at(-1)}.`;
  return text.charAt(0) + text.slice(1).toLowerCase();
}

export function addDishes(draft: Draft, section: Section): void {
  for (const dish of section.dishes ?? []) addDish(draft, section, dish);
  for (const [name, picture, price, calories, recipe] of section.recipes ?? []) {
    // The separator must be a comma and one space. `recipeGroup` splits the same text again, and
    // both need the same ingredient names.
    const ingredients = recipe.split(', ');
    addDish(draft, section, [name, picture, price, calories, describe(ingredients)], ingredients);
  }
}

/**
 * "Beef, Cheddar, Onion, Brioche" gives the preset Cheddar and Onion, which customers can remove,
 * and the fixed Beef and Brioche, which they can't.
 */
function recipeGroup(draft: Draft, recipe: string): ChoiceGroup {
  const choices = recipe.split(', ');
  const preset = choices.slice(1, -1);
  const levels = draft.table.recipeLevels;
  const type = levels ? EModifierGroupType.RECIPE : EModifierGroupType.MODIFICATIONS;
  return { name: 'Comes With', type, choices, preset, fixed: choices.filter((name) => !preset.includes(name)), levels };
}

/** Also adds a drink carrier, a box for several cups. Returns the condiments' modifier group. */
export function addCondiments(draft: Draft): ModifierGroup[] {
  const { condiments } = draft.table;
  if (!condiments) return [];
  const add = (name: string, picture: string, more: Partial<MenuProduct>) =>
    draft.add(
      { id: idOf(name), displayName: name, defaultPrice: 0, productKind: EProductKind.CONDIMENTS, ...more },
      draft.picture('icon', picture),
    );

  // `more` is spread last, so this price replaces the default of 0. The carrier is a product only
  // and isn't part of the returned group. A table without condiments gets no carrier either.
  add('Drink Carrier', '📦', { defaultPrice: 0.25, tags: { PRODUCT: EProductTagValues.DRINK_CARRIER } });
  const modifierItems = condiments.map(([name, picture, calories]) => ({
    modifierProductId: add(name, picture, { nutritionData: nutritionOf(calories, 'Condiment', []) }).id,
    price: 0,
    defaultQuantity: 0,
    minQuantity: 0,
    maxQuantity: 10,
  }));
  return [{ productGroupId: draft.nameGroup('Condiments'), modifierItems }];
}

/** Call `addDishes` for all sections first, because a group can contain dishes of other sections. */
export function addModifierGroups(draft: Draft, section: Section, condiments: ModifierGroup[]): void {
  // The groups are worked out for each size separately, because a group with a `size` is offered
  // only with that size. The recipe's group comes first, so `modifierGroupsOf` leaves its
  // ingredients out of later groups unless those stand apart.
  const offer = (name: string, groups: ChoiceGroup[]) => {
    for (const product of draft.sizesOf(name)) {
      const offered = [...groups, ...(section.groups ?? [])].filter(({ size }) => !size || idOf(size) === product.size);
      const modifiers = modifierGroupsOf(draft, offered);
      Object.assign(product, { modifiers, condiments: section.hasCondiments ? condiments : [] });
    }
  };
  for (const [name] of section.dishes ?? []) offer(name, []);
  for (const [name, , , , recipe] of section.recipes ?? []) offer(name, [recipeGroup(draft, recipe)]);
}
