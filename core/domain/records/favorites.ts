import type { SelectedModifierGroup } from './bagLine';

export type FavoriteLocation = { id: string; createdDate?: string };
/** Without details such as the address. */
export type FavoriteLocations = { locations?: FavoriteLocation[] };

export type FavoriteChildItem = { productId: string; quantity: number; modifierGroups?: SelectedModifierGroup[] };

export type FavoriteItem = FavoriteChildItem & {
  /** A hash of the dish and the customer's choices, by which the app finds a favorite. */
  favHashCode: string;
  favItemUuid?: string;
  isFavorite?: boolean;
  customerFavLabel?: string;
  childItems?: FavoriteChildItem[];
  createdDate?: string;
  lastModifiedDate?: string;
};

export type RemoveFavoriteResponse = { success: boolean; favItemUuid?: string };
export type SaveFavoriteResponse = RemoveFavoriteResponse & { createdDate?: string; lastModifiedDate?: string };
