import {
  ActionCodes,
  type ChildLine,
  type ItemGroups,
  type MenuProducts,
  type NewBagLine,
  type UsualIngredient,
} from '@corvane/core';
import { t } from '../../locales/t';
import { neededItemsOf } from '../product/availability';
import { getIntensityModifierByActionCode } from '../product/modifierItems';
import { includedItemsOf } from '../product/recipe';
import { isAmountOf } from '../product/selectionAvailability';
import { getFlatModifiers } from './lineContents';
import { listsAllIngredients } from './withDefaultToppings';
import { withRecordedRemovals } from './withRecordedRemovals';

type Dish = Pick<ChildLine, 'productId' | 'modifierGroups'>;
type Line = Dish & Pick<NewBagLine, 'childItems' | 'usualIngredients'>;
/** `state.menu` can be passed as it is. */
export type RecipeMenu = { products: MenuProducts; itemGroups?: ItemGroups };

const dishesOf = (line: Line): Dish[] => (line.childItems?.length ? line.childItems : [line]);

/**
 * The returned function tells whether the dish's choices mention an ingredient, even to remove it. `ignoredIds` only
 * count if they are removed.
 */
function createIsNamed(dish: Dish, { products }: RecipeMenu, ignoredIds: string[] = []) {
  const removals = getFlatModifiers(withRecordedRemovals(dish, products).modifierGroups).filter(
    (each) => !each.quantity,
  );
  const named = getFlatModifiers(dish.modifierGroups).filter(({ productId }) => !ignoredIds.includes(productId));
  const choices = [...named, ...removals];
  return (id: string) => choices.some(({ productId }) => isAmountOf(productId, id, products));
}

/** What the dish comes with at this restaurant. */
const ingredientsOf = ({ productId }: Dish, { products, itemGroups }: RecipeMenu): UsualIngredient[] =>
  includedItemsOf(products[productId]?.modifiers ?? []).map(({ modifierProductId: id, modifierItems }) => ({
    id,
    name: products[id]?.displayName || itemGroups?.[id]?.name || '',
    hasAmounts: !!modifierItems?.length,
    removalId: getIntensityModifierByActionCode(modifierItems, ActionCodes.NO)?.modifierProductId,
  }));

/** What the dish came with when the customer chose it, perhaps at another restaurant. */
function usualIngredientsOf(dish: Dish, menu: RecipeMenu): UsualIngredient[] {
  const isNamed = createIsNamed(dish, menu);
  const isComplete = listsAllIngredients(dish.modifierGroups, menu.products[dish.productId]?.modifiers ?? []);
  // Ingredients with amounts, such as "extra onions", are only in the selection if the customer has changed them.
  return ingredientsOf(dish, menu).filter(({ id, hasAmounts }) => !isComplete || hasAmounts || isNamed(id));
}

/** Lets `recipeNotesOf` find out later what differs at another restaurant. */
export const withUsualIngredients = <Added extends Line>(line: Added, menu: RecipeMenu): Added => ({
  ...line,
  usualIngredients: {
    ...Object.fromEntries(
      dishesOf(line)
        .filter(({ productId }) => menu.products[productId])
        .map((dish) => [dish.productId, usualIngredientsOf(dish, menu)]),
    ),
    // An edited line keeps what it has. Otherwise, a change of the drink would delete the note about the burger.
    ...line.usualIngredients,
  },
});

/** For example, "Comes with Bacon here", if the dish came without bacon where the customer chose it. */
export const recipeNotesOf = (line: Line, menu: RecipeMenu): string[] =>
  dishesOf(line).flatMap((dish) => {
    const product = menu.products[dish.productId];
    if (!product) return [];
    const here = ingredientsOf(dish, menu);
    const usual = line.usualIngredients?.[dish.productId] ?? usualIngredientsOf(dish, menu);
    // The dish's page lists its fixed parts, but nobody has chosen them.
    const fixedIds = neededItemsOf(product).map(({ modifierProductId }) => modifierProductId);
    const isNamed = createIsNamed(dish, menu, fixedIds);
    const namesOnlyIn = (list: UsualIngredient[], other: UsualIngredient[]) =>
      list.flatMap(({ id, name }) => (isNamed(id) || other.some((each) => each.id === id) ? [] : name)).join(', ');
    const [added, missing] = [namesOnlyIn(here, usual), namesOnlyIn(usual, here)];
    return [
      ...(added ? [t('bag.comesWithHere', { names: added })] : []),
      ...(missing ? [t('bag.comesWithoutHere', { names: missing })] : []),
    ];
  });
