import type {
  ChildLine,
  FavoriteChildItem,
  FavoriteItem,
  MenuProducts,
  ProductConfiguration,
  SelectedModifierGroup,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { filterSelectedModifiers } from '../product/modifierGroups';

/**
 * The maximum number of favorite items that a customer can save. The same limit applies separately to favorite stores.
 */
export const MAX_FAVORITES = 50;

/** A product with the customer's choices, which can be saved as a favorite. */
export type AddFavoriteInput = ProductConfiguration & {
  displayName?: string;
  price?: number;
  quantity: number;
};

/** The product that a press on the heart button adds to the favorites, or removes from them. */
export type FavoriteItemPayload = { isAddedToFavorites?: boolean } & Pick<
  FavoriteItem,
  'productId' | 'favHashCode' | 'quantity' | 'customerFavLabel' | 'childItems' | 'modifierGroups' | 'favItemUuid'
>;

/**
 * Prepares a product for the request that saves a favorite. Leaves out `modifierGroups` and `childItems` if they are
 * empty.
 */
export const preparePayloadForFavourite = ({
  modifierGroups,
  childItems,
  ...product
}: AddFavoriteInput): AddFavoriteInput => ({
  ...product,
  ...(!!modifierGroups?.length && { modifierGroups }),
  ...(!!childItems?.length && { childItems }),
});

/** Converts a combo's items to the format of favorites, so that the heart button recognizes a saved combo. */
export const comboItemsForFavorite = (items: readonly ChildLine[], products: MenuProducts): ChildLine[] =>
  items.map((item) => ({
    ...item,
    // Leave out extras that were removed again (quantity 0), because Nobix's saved combos don't contain them.
    ...(isBrandIn(BRAND_IDS.Nobix) && {
      modifierGroups: filterSelectedModifiers(item.modifierGroups, products[item.productId]?.modifiers),
    }),
  }));

const plainPart = ({ productId, quantity, modifierGroups }: FavoriteChildItem): FavoriteChildItem => ({
  productId,
  quantity,
  modifierGroups: plainGroups(modifierGroups),
});

const plainGroups = (groups: readonly SelectedModifierGroup[] = []): SelectedModifierGroup[] =>
  groups.map(({ productId, modifiers = [] }) => ({ productId, modifiers: modifiers.map(plainPart) }));

/**
 * Returns the favorite that a press on the heart button saves or removes. Leaves out prices, because the app shows
 * favorites with the menu's current prices.
 */
export const createFavoriteItemPayload = ({
  isAddedToFavorites,
  productId,
  favHashCode,
  quantity,
  customerFavLabel,
  childItems,
  modifierGroups,
  favItemUuid,
}: Omit<FavoriteItemPayload, 'childItems'> & ProductConfiguration): FavoriteItemPayload => ({
  isAddedToFavorites,
  productId,
  favHashCode,
  quantity,
  customerFavLabel,
  ...(childItems && { childItems: childItems.flatMap((child) => (child ? plainPart(child) : [])) }),
  ...(modifierGroups && { modifierGroups: plainGroups(modifierGroups) }),
  ...(favItemUuid && { favItemUuid }),
});
