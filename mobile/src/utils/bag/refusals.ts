import type { ChildLine, MenuProducts, NewBagLine } from '@corvane/core';
import { isAmountOf } from '../product/selectionAvailability';
import { problemsOf } from './lineProblems';
import { type RecipeMenu, withUsualIngredients } from './recipeNotes';

type Line = Pick<NewBagLine, 'productId' | 'modifierGroups' | 'childItems' | 'usualIngredients' | 'copyOf'>;

/** For example, finds "No cheese" on a burger that always comes with cheese here. */
const vainRefusalsOf = (line: Line, products: MenuProducts) =>
  problemsOf(line, { products }).filter(({ isRefusal, why }) => isRefusal && why !== 'tooMany');

export function withoutVainRefusals<Part extends Line>(line: Part, products: MenuProducts): Part {
  const refusals = vainRefusalsOf(line, products);
  const accept = <Dish extends Pick<ChildLine, 'productId' | 'modifierGroups'>>(dish: Dish): Dish => {
    const ids = refusals.flatMap(({ dishId, id }) => (dishId === dish.productId ? id : []));
    if (ids.length === 0) return dish;
    const modifierGroups = dish.modifierGroups?.map((group) => ({
      ...group,
      modifiers: group.modifiers?.filter(({ productId }) => !ids.includes(productId)),
    }));
    return { ...dish, modifierGroups };
  };
  return { ...accept(line), ...(line.childItems && { childItems: line.childItems.map(accept) }) };
}

/** Whoever saves a `line` that has refused cheese in vain gets cheese. The bag then notes this. */
export function acceptRecipe<Edit extends Line>(edit: Edit, line: Line, menu: RecipeMenu): Edit {
  const { usualIngredients, copyOf } = line;
  const refusals = vainRefusalsOf(line, menu.products);
  const usual = Object.entries(withUsualIngredients({ ...line, copyOf: undefined }, menu).usualIngredients ?? {});
  return {
    ...withoutVainRefusals({ ...edit, usualIngredients }, menu.products),
    copyOf,
    usualIngredients: Object.fromEntries(
      usual.map(([dishId, ingredients]) => [
        dishId,
        ingredients.filter(
          ({ id, removalId }) =>
            !refusals.some(
              (refusal) =>
                refusal.dishId === dishId && (refusal.id === removalId || isAmountOf(refusal.id, id, menu.products)),
            ),
        ),
      ]),
    ),
  };
}
