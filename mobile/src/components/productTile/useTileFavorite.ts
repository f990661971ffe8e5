/*
 * Turns a saved favorite into something a tile can show and add to the bag. It finds the favorite
 * by its hash, converts it to a bag line, fits that line to the current menu and then prices the
 * fitted line. The result keeps both versions: `saved` with the original choices and `line` with
 * the adapted ones.
 */
import { htmlToText, type RootState } from '@corvane/core';
import {
  useSelectedComboPriceAndCalories,
  useSelectedItemPriceAndCalories,
} from '../../hooks/product/priceAndCalories';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { transformFavoriteItemToBagItemPayload } from '../../utils/favorites/favoriteToBag';
import { fitToMenu } from '../../utils/favorites/fitToMenu';
import { UNAVAILABLE_MARK } from '../../utils/product/availability';
import type { ProductTileProps } from './ProductTileProps';

export type TileFavorite = ReturnType<typeof useTileFavorite>;

/** The prices are those of the current menu. */
export function useTileFavorite({ id, favoriteItemHashCode, itemPosition, listName }: ProductTileProps) {
  const isThisOne = ({ favHashCode }: { favHashCode: string }) => favHashCode === favoriteItemHashCode;
  const stored = useAppSelector((state) => select.favoriteItems.list(state)?.find(isThisOne));
  // While no store is selected, a favorite counts as available, since there is no menu to check it
  // against.
  const isAvailable = useAppSelector(
    (state: RootState) => !select.user.store(state) || select.favoriteItems.availableFavorites(state).some(isThisOne),
  );
  const products = useAppSelector(select.menu.products);
  const slots = useAppSelector(select.product.filledChildProductsWithGroups(id));

  // If the hash matches nothing, a bare product takes the favorite's place. The hooks below can
  // then run as usual, and the result keeps its shape with `stored` undefined.
  const saved = transformFavoriteItemToBagItemPayload(stored ?? { productId: id }, products, slots, itemPosition);
  const { line, isAsSaved } = fitToMenu(saved, products, slots);
  const lowest = useAppSelector(select.product.lowestPrice(id));
  // Both price hooks run on each render, because React doesn't allow conditional hooks. The result
  // that doesn't fit the kind of product is dropped below.
  const combo = useSelectedComboPriceAndCalories(id, line.childItems);
  const single = useSelectedItemPriceAndCalories({
    id,
    selectedModifiers: line.modifierGroups,
    price: lowest.price,
    categoryName: listName,
  });

  // Only the presence of `childItems` counts, so an empty list still makes a combo.
  const isCombo = !!line.childItems;
  const { totalPrice, totalCalories } = isCombo ? combo : single;
  const choices = isCombo
    ? [combo.childItemsString, combo.modifiersString]
    : [single.modifiersString, single.unavailableModifiersString];

  // Empty parts are dropped before the choices are joined: "No onion" and "" give "No onion",
  // without a trailing comma.
  return {
    stored,
    label: htmlToText(stored?.customerFavLabel),
    /** A bag line with all saved choices, even if the dish no longer offers them. */
    saved,
    isAsSaved,
    isAvailable,
    /** The line that the tile's button adds to the bag. Its choices are adapted to the current menu. */
    line: isCombo ? line : { ...line, price: lowest.price, priceType: lowest.type },
    price: totalPrice,
    calories: totalCalories,
    choices: choices.filter(Boolean).join(', ').replaceAll(UNAVAILABLE_MARK, ''),
  };
}
