import type { MenuProduct } from '@corvane/core';
import type { DealChoice } from './dealStepItem';

const isSizeOf = (tile: MenuProduct, { id }: DealChoice) => id === tile.id || !!tile.relatedProducts?.includes(id);

/** The choice that a tile stands for. Where sizes share a tile, that may be another size than the tile's own. */
export const choiceOf = (tile: MenuProduct, choices: readonly DealChoice[], tiles: readonly MenuProduct[]) =>
  choices.find((choice) => (tiles.some(({ id }) => id === choice.id) ? choice.id === tile.id : isSizeOf(tile, choice)));

/** A step that takes several items toggles them, up to its number. The last chosen item always stays. */
export function afterPress(choices: DealChoice[], id: string, toSelect: number): DealChoice[] {
  const others = choices.filter((choice) => choice.id !== id);
  if (others.length < choices.length) return others.length > 0 ? others : choices;
  if (toSelect === 1) return [{ id }];
  return choices.length < toSelect ? [...choices, { id }] : choices;
}

export const isLockedOut = (choice: DealChoice | undefined, choices: readonly DealChoice[], toSelect: number) =>
  toSelect > 1 && !choice && choices.length >= toSelect;
