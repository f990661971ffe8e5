import {
  ActionCodes,
  type ChildLine,
  type CopySource,
  commonIngredients,
  type ItemGroups,
  type MenuProducts,
  type NewBagLine,
  type UsualIngredient,
} from '@corvane/core';
import { t } from '../../locales/t';
import { neededItemsOf } from '../product/availability';
import { getIntensityModifierByActionCode } from '../product/modifierItems';
import { includedItemsOf } from '../product/recipe';
import { isAmountOf, isRemovalModifier } from '../product/selectionAvailability';
import { extractProductIdsFromModifierGroups, getFlatModifiers } from './lineContents';
import { listsAllIngredients } from './withDefaultToppings';
import { withRecordedRemovals } from './withRecordedRemovals';

type Dish = Pick<ChildLine, 'productId' | 'modifierGroups'>;
type Line = Dish & Pick<NewBagLine, 'childItems' | 'usualIngredients' | 'copyOf'>;
/** `state.menu` can be passed as it is. */
export type RecipeMenu = { products: MenuProducts; itemGroups?: ItemGroups };

const dishesOf = (line: Line): Dish[] => (line.childItems?.length ? line.childItems : [line]);

const originalOf = ({ productId }: Dish, { copyOf }: Line) =>
  copyOf?.dishes.find((dish) => dish.productId === productId);

/** For the `copyOf` of a new line. */
export const sourceOf = (copied: Line, storeId: string | undefined): CopySource => ({
  storeId,
  dishes: dishesOf(copied).map(({ productId, modifierGroups }) => ({ productId, modifierGroups })),
});

/** The returned function tells whether the dish's choices mention an ingredient, even to remove it. */
function createIsNamed(dish: Dish, { products }: RecipeMenu, isChosen: (choiceId: string) => boolean = () => true) {
  const removals = getFlatModifiers(withRecordedRemovals(dish, products).modifierGroups).filter(
    (each) => !each.quantity,
  );
  const named = getFlatModifiers(dish.modifierGroups).filter(
    ({ productId, quantity }) => quantity === 0 || isRemovalModifier(productId, products) || isChosen(productId),
  );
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

const recipesOf = (dishes: Dish[], menu: RecipeMenu) =>
  Object.fromEntries(
    dishes
      .filter(({ productId }) => menu.products[productId])
      .map((dish) => [dish.productId, usualIngredientsOf(dish, menu)]),
  );

/** Lets `recipeNotesOf` find out later what differs at another restaurant. */
export const withUsualIngredients = <Added extends Line>(line: Added, menu: RecipeMenu): Added => ({
  ...line,
  usualIngredients: {
    // For a copied dish, `withRecipesOfSource` adds them.
    ...recipesOf(
      dishesOf(line).filter((dish) => !originalOf(dish, line)),
      menu,
    ),
    // An edited line keeps what it has. Otherwise, a change of the drink would delete the note about the burger.
    ...line.usualIngredients,
  },
});

/** `menu` must be that of the restaurant in `copyOf`. The bag then only notes what differs from it. */
export const withRecipesOfSource = <Copy extends Line>(line: Copy, menu: RecipeMenu): Copy => ({
  ...line,
  // The line may also stand for an equal one that came from a third restaurant.
  usualIngredients: commonIngredients(recipesOf(line.copyOf?.dishes ?? [], menu), line.usualIngredients),
  copyOf: line.copyOf && { dishes: line.copyOf.dishes },
});

/** For example, "Comes with Bacon here", if the dish came without bacon where the customer chose it. */
export const recipeNotesOf = (line: Line, menu: RecipeMenu): string[] =>
  dishesOf(line).flatMap((dish) => {
    const product = menu.products[dish.productId];
    if (!product) return [];
    const here = ingredientsOf(dish, menu);
    const original = originalOf(dish, line);
    const isCompared = !original || !line.copyOf?.storeId;
    const known = isCompared ? line.usualIngredients?.[dish.productId] : undefined;
    // Until `withRecipesOfSource` has compared the recipes, note everything that the order doesn't name.
    const usual = known ?? (original ? [] : usualIngredientsOf(dish, menu));
    // The line also lists the dish's fixed parts and, for a copy, defaults that the app has added.
    const fixedIds = neededItemsOf(product).map(({ modifierProductId }) => modifierProductId);
    const orderedIds = original && extractProductIdsFromModifierGroups(original);
    const isNamed = createIsNamed(dish, menu, (id) => orderedIds?.includes(id) ?? !fixedIds.includes(id));
    const namesOnlyIn = (list: UsualIngredient[], other: UsualIngredient[]) =>
      list.flatMap(({ id, name }) => (isNamed(id) || other.some((each) => each.id === id) ? [] : name)).join(', ');
    const [added, missing] = [namesOnlyIn(here, usual), namesOnlyIn(usual, here)];
    return [
      ...(added ? [t('bag.comesWithHere', { names: added })] : []),
      ...(missing ? [t('bag.comesWithoutHere', { names: missing })] : []),
    ];
  });
