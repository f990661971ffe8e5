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

/** This limit applies to dishes and to restaurants separately. */
export const MAX_FAVORITES = 50;

export type AddFavoriteInput = ProductConfiguration & {
  displayName?: string;
  price?: number;
  quantity: number;
};

/** What a press on the heart button adds to the favorites, or removes from them. */
export type FavoriteItemPayload = { isAddedToFavorites?: boolean } & Pick<
  FavoriteItem,
  'productId' | 'favHashCode' | 'quantity' | 'customerFavLabel' | 'childItems' | 'modifierGroups' | 'favItemUuid'
>;

export const preparePayloadForFavourite = ({
  modifierGroups,
  childItems,
  ...product
}: AddFavoriteInput): AddFavoriteInput => ({
  ...product,
  ...(!!modifierGroups?.length && { modifierGroups }),
  ...(!!childItems?.length && { childItems }),
});

/** In the format of favorites, so that the heart button recognizes a saved combo. */
export const comboItemsForFavorite = (items: readonly ChildLine[], products: MenuProducts): ChildLine[] =>
  items.map((item) => ({
    ...item,
    // Nobix's saved combos don't contain extras that were removed again (quantity 0).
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

/** Leaves out prices, because the app shows favorites with the menu's current prices. */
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
