import { sha256Hex } from '@corvane/platform';
import type { SelectedModifierGroup } from '../../domain/records/bagLine';
import type { FavoriteChildItem, FavoriteItem } from '../../domain/records/favorites';

/** A product as the customer has put it together. An empty slot of a combo is null. */
export type ProductConfiguration = {
  productId: string;
  modifierGroups?: SelectedModifierGroup[];
  childItems?: readonly (FavoriteChildItem | null | undefined)[];
};

const chosenIn = (groups: readonly SelectedModifierGroup[] = []) => groups.flatMap(({ modifiers = [] }) => modifiers);

const tokensOf = (part: FavoriteChildItem): string[] => [
  `${part.productId}:${part.quantity}`,
  ...chosenIn(part.modifierGroups).flatMap(tokensOf),
];

/** The back end keeps the hashes of this text, so it must never change: not even that a "_" inside an id splits it. */
export function getProductHashBase({ productId, modifierGroups, childItems = [] }: ProductConfiguration): string {
  const parts = [...chosenIn(modifierGroups), ...childItems.flatMap((child) => child ?? [])];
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
