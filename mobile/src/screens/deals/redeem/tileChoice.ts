import type { MenuProduct } from '@corvane/core';
import type { DealChoice } from './dealStepItem';

const isSizeOf = (tile: MenuProduct, { id }: DealChoice) => id === tile.id || !!tile.relatedProducts?.includes(id);

/**
 * Returns the customer's choice for this tile, or `undefined` if the tile isn't chosen. If several sizes share the
 * tile, the choice can be another size than `tile`.
 */
export const choiceOfTile = (tile: MenuProduct, choices: readonly DealChoice[], tiles: readonly MenuProduct[]) =>
  choices.find((choice) => (tiles.some(({ id }) => id === choice.id) ? choice.id === tile.id : isSizeOf(tile, choice)));

/**
 * Returns a step's choices after the customer has pressed an item. If `toSelect` is 1, the item replaces the previous
 * choice. Otherwise, it is added, or removed if it was chosen before. The last choice can't be removed.
 */
export function choicesAfterPress(choices: DealChoice[], id: string, toSelect: number): DealChoice[] {
  const others = choices.filter((choice) => choice.id !== id);
  if (others.length < choices.length) return others.length > 0 ? others : choices;
  if (toSelect === 1) return [{ id }];
  return choices.length < toSelect ? [...choices, { id }] : choices;
}

/**
 * True for a tile that can't be chosen, because the customer has already chosen all items of the step. If `toSelect` is
 * 1, no tile is locked, because a press replaces the chosen item.
 */
export const isTileLocked = (choice: DealChoice | undefined, choices: readonly DealChoice[], toSelect: number) =>
  toSelect > 1 && !choice && choices.length >= toSelect;
