import type { SelectedModifierGroup } from './bagLine';

/** A favorite restaurant: its id, and when the customer added it. */
export type FavoriteLocation = { id: string; createdDate?: string };
/** The customer's favorite restaurants. Contains their ids, but no details such as the address. */
export type FavoriteLocations = { locations?: FavoriteLocation[] };

/** An item of a favorite combo, such as the drink, with the customer's choices. */
export type FavoriteChildItem = { productId: string; quantity: number; modifierGroups?: SelectedModifierGroup[] };

/** A favorite dish, with the customer's choices. */
export type FavoriteItem = FavoriteChildItem & {
  /** A hash of the dish and the customer's choices. The app uses this hash to find a dish among the favorites. */
  favHashCode: string;
  favItemUuid?: string;
  isFavorite?: boolean;
  customerFavLabel?: string;
  childItems?: FavoriteChildItem[];
  createdDate?: string;
  lastModifiedDate?: string;
};

export type RemoveFavoriteResponse = { success: boolean; favItemUuid?: string };
/** The response to a request that saves a favorite dish, with the favorite's id (`favItemUuid`). */
export type SaveFavoriteResponse = RemoveFavoriteResponse & { createdDate?: string; lastModifiedDate?: string };
