import type { NewBagLine } from '@corvane/core';
import { type RecipeMenu, withRecipesOfSource, withUsualIngredients } from './recipeNotes';
import { withRecordedRemovals } from './withRecordedRemovals';

/** Saves what a later menu may no longer contain: the dish's name, its usual ingredients, and the removed ones. */
export function withMenuData<Line extends Omit<NewBagLine, 'quantity'>>(
  line: Line,
  menu: RecipeMenu & { storeId?: string },
): Line {
  const known = withUsualIngredients(withRecordedRemovals(line, menu.products, 'listed'), menu);
  const isFromHere = !!line.copyOf?.storeId && line.copyOf.storeId === menu.storeId;
  return {
    ...(isFromHere ? withRecipesOfSource(known, menu) : known),
    displayName: menu.products[line.productId]?.displayName ?? line.displayName,
  };
}
