import type { NewBagLine } from '@corvane/core';
import { type RecipeMenu, withUsualIngredients } from './recipeNotes';
import { withRecordedRemovals } from './withRecordedRemovals';

/** Saves what a later menu may no longer contain: the dish's name, its usual ingredients, and the removed ones. */
export const withMenuData = <Line extends Omit<NewBagLine, 'quantity'>>(line: Line, menu: RecipeMenu): Line => ({
  ...withUsualIngredients(withRecordedRemovals(line, menu.products, 'listed'), menu),
  displayName: menu.products[line.productId]?.displayName ?? line.displayName,
});
