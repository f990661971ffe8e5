import type { FavoriteChildItem, FavoriteItem, SelectedModifierGroup } from '@corvane/core';
import { sha256Hex } from '@corvane/platform';
import { getFlatModifiers } from '../bag/lineContents';

/** A product as the customer has put it together. An empty slot of a combo is null. */
export type ProductConfiguration = {
  productId: string;
  modifierGroups?: SelectedModifierGroup[];
  childItems?: readonly (FavoriteChildItem | null | undefined)[];
};

const tokensOf = (part: FavoriteChildItem): string[] => [
  `${part.productId}:${part.quantity}`,
  ...getFlatModifiers(part.modifierGroups).flatMap(tokensOf),
];

/** The back end keeps the hashes of this text, so it must never change: not even that a "_" inside an id splits it. */
export function getProductHashBase({ productId, modifierGroups, childItems = [] }: ProductConfiguration): string {
  const parts = [...getFlatModifiers(modifierGroups), ...childItems.flatMap((child) => child ?? [])];
  return [productId, ...parts.flatMap(tokensOf)].join('_').split('_').sort().join('_');
}

export const generateUniqueHash = (configuration: ProductConfiguration): string =>
  sha256Hex(getProductHashBase(configuration));

export function isInFavorites(
  configuration: ProductConfiguration,
  favorites?: readonly FavoriteItem[],
): boolean | undefined {
  const hash = generateUniqueHash(configuration);
  return favorites?.some(
    ({ productId, favHashCode, isFavorite }) =>
      productId === configuration.productId && favHashCode === hash && isFavorite,
  );
}
