import { sha256Hex } from '@corvane/platform';
import type { SelectedModifierGroup } from '../../domain/records/bagLine';
import type { FavoriteChildItem, FavoriteItem } from '../../domain/records/favorites';

/** In a combo, `null` stands for an item that the customer hasn't chosen yet, such as the drink. */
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

/** Never change this format, because the back end stores the hashes. */
export function getProductHashBase({ productId, modifierGroups, childItems = [] }: ProductConfiguration): string {
  const parts = [...chosenIn(modifierGroups), ...childItems.flatMap((child) => child ?? [])];
  // Split at every "_", even inside an id such as "a_b", to match the stored hashes.
  return [productId, ...parts.flatMap(tokensOf)].join('_').split('_').sort().join('_');
}

/** The app finds a favorite by this hash (`favHashCode`). Equal choices have equal hashes. */
export const generateUniqueHash = (configuration: ProductConfiguration): string =>
  sha256Hex(getProductHashBase(configuration));

/** `undefined` if the list of favorites is missing. */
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
