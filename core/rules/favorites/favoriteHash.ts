import { sha256Hex } from '@corvane/platform';
import type { SelectedModifierGroup } from '../../domain/records/bagLine';
import type { FavoriteChildItem, FavoriteItem } from '../../domain/records/favorites';

/**
 * A product with the customer's choices. In a combo, `null` stands for an item that the customer hasn't chosen yet,
 * such as the drink.
 */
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

/**
 * Returns the string from which a favorite's hash is calculated. Never change its format, because the back end stores
 * the hashes.
 */
export function getProductHashBase({ productId, modifierGroups, childItems = [] }: ProductConfiguration): string {
  const parts = [...chosenIn(modifierGroups), ...childItems.flatMap((child) => child ?? [])];
  // Split at every "_", even inside an id such as "a_b". Otherwise, the hash wouldn't match the stored hashes.
  return [productId, ...parts.flatMap(tokensOf)].join('_').split('_').sort().join('_');
}

/**
 * Returns a hash of the product and the customer's choices, by which the app finds a favorite (`favHashCode`). Equal
 * choices have equal hashes.
 */
export const generateUniqueHash = (configuration: ProductConfiguration): string =>
  sha256Hex(getProductHashBase(configuration));

/** True if the product is a favorite with exactly these choices. `undefined` if the list of favorites is missing. */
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
