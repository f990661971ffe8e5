import type { MenuProduct } from '@corvane/core';
import type { DealChoice } from './dealStepItem';

/** The chosen item can be another size of the tile's product. */
export function choiceOfTile(tile: MenuProduct, choice: DealChoice | undefined, tiles: readonly MenuProduct[]) {
  if (!choice || choice.id === tile.id) return choice;
  const hasOwnTile = tiles.some(({ id }) => id === choice.id);
  return !hasOwnTile && tile.relatedProducts?.includes(choice.id) ? choice : undefined;
}
