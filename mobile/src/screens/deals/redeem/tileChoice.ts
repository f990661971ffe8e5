import type { MenuProduct } from '@corvane/core';
import type { DealChoice } from './dealStepItem';

const isSizeOf = (tile: MenuProduct, { id }: DealChoice) => id === tile.id || !!tile.relatedProducts?.includes(id);

/** Returns the chosen item that this tile represents, if any. The item can be another size of the tile's product. */
export const choiceOfTile = (tile: MenuProduct, choices: readonly DealChoice[], tiles: readonly MenuProduct[]) =>
  choices.find((choice) => {
    const hasOwnTile = tiles.some(({ id }) => id === choice.id);
    return hasOwnTile ? choice.id === tile.id : isSizeOf(tile, choice);
  });

/**
 * Returns the chosen items of a deal's step after a press on the item `id`. The last remaining item can't be
 * deselected.
 */
export function choicesAfterPress(choices: DealChoice[], id: string, toSelect: number): DealChoice[] {
  const others = choices.filter((choice) => choice.id !== id);
  if (others.length < choices.length) return others.length > 0 ? others : choices;
  if (toSelect === 1) return [{ id }];
  return choices.length < toSelect ? [...choices, { id }] : choices;
}

/** True if the customer can't choose this tile, because the step already has enough chosen items. */
export const isTileLocked = (choice: DealChoice | undefined, choices: readonly DealChoice[], toSelect: number) =>
  // If only one item can be chosen, never lock a tile, because a press replaces the chosen item.
  toSelect > 1 && !choice && choices.length >= toSelect;
