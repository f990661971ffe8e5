import type { MenuProduct } from '@corvane/core';
import type { DealChoice } from './dealStepItem';

const isSizeOf = (tile: MenuProduct, { id }: DealChoice) => id === tile.id || !!tile.relatedProducts?.includes(id);

/**
 * Returns the choice that a tile shows. If several sizes share a tile, the chosen size can differ from the tile's
 * product.
 */
export const choiceOf = (tile: MenuProduct, choices: readonly DealChoice[], tiles: readonly MenuProduct[]) =>
  choices.find((choice) => (tiles.some(({ id }) => id === choice.id) ? choice.id === tile.id : isSizeOf(tile, choice)));

/**
 * Returns the choices after a press on an item. If the step has several items, a press adds or removes one, up to the
 * maximum. If only one item is chosen, it can't be removed.
 */
export function afterPress(choices: DealChoice[], id: string, toSelect: number): DealChoice[] {
  const others = choices.filter((choice) => choice.id !== id);
  if (others.length < choices.length) return others.length > 0 ? others : choices;
  if (toSelect === 1) return [{ id }];
  return choices.length < toSelect ? [...choices, { id }] : choices;
}

/**
 * True for a tile that can't be chosen, because the step already has all its items. If the step has only one item, a
 * press replaces it.
 */
export const isLockedOut = (choice: DealChoice | undefined, choices: readonly DealChoice[], toSelect: number) =>
  toSelect > 1 && !choice && choices.length >= toSelect;
