/*
 * Finds the menu's drink carrier and its line in the bag, and offers handlers that change how many
 * there are. Everything is derived from the menu and the bag in the store, so the hook keeps no
 * count of its own. A dispatched change comes back through the selectors as a new quantity.
 */
import { addToBag, EProductTagValues, type MenuProduct } from '@corvane/core';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { LINE_EQUALITY_RULES } from '../../../config/constants/bag';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

const { incrementBagItem, decrementBagItem, markItemsToRemove, removeMarkedItem } = slices.bag.actions;

/**
 * A carrier without a menu price is added at 0. The equality rules are spread last, so they would
 * win over an option of the same name.
 */
const addCarrier = ({ id, defaultPrice = 0 }: MenuProduct) =>
  addToBag(
    { productId: id, price: defaultPrice, quantity: 1, listName: ERouteNames.DRINK_CARRIER },
    {
      shouldHideToast: true,
      skipAvailabilityCheck: true,
      ...LINE_EQUALITY_RULES,
    },
  );

/**
 * Any product with child products counts, whether or not one of them is a drink. A product that
 * the menu doesn't list gives false.
 */
const comesWithDrink = (product?: MenuProduct) =>
  product?.tags?.PRODUCT === EProductTagValues.DRINK || !!product?.childProducts?.length;

/** Drink carriers are trays for several cups. */
export function useDrinkCarriers() {
  const dispatch = useAppDispatch();
  const products = useAppSelector(select.menu.products);
  const lines = useAppSelector(select.bag.items);
  const keptLines = useAppSelector(select.bag.validBagItems);

  const carrier = Object.values(products).find(({ tags }) => tags?.PRODUCT === EProductTagValues.DRINK_CARRIER);
  // Without a carrier in the menu, this finds no line and the quantity falls back to 0.
  const carrierLine = lines.find(({ productId }) => productId === carrier?.id);
  const currentBagQuantity = carrierLine?.quantity ?? 0;
  const hasDrinks = keptLines.some(({ productId }) => comesWithDrink(products[productId]));

  // The section stays while carriers are in the bag, even after the last drink has gone, so that
  // the customer can still take them out.
  return {
    currentBagQuantity,
    shouldDisplayDrinkCarriersSection: !!carrier && (hasDrinks || currentBagQuantity > 0),
    drinkCarrierProductId: carrier?.id ?? '',
    drinkCarrierDisplayName: carrier?.displayName ?? '',

    incrementCarriersCount() {
      if (carrierLine) dispatch(incrementBagItem(carrierLine.lineItemId));
      else if (carrier) dispatch(addCarrier(carrier));
    },
    /** Deletes the last carrier's line at once, without the undo option that other lines have. */
    decrementCarriersCount() {
      if (!carrierLine) return;
      const { lineItemId, quantity } = carrierLine;
      // From 2, the count drops to 1 and the line stays. From 1, the line itself is removed.
      if (quantity > 1) {
        dispatch(decrementBagItem(lineItemId));
      } else {
        dispatch(markItemsToRemove([lineItemId]));
        dispatch(removeMarkedItem(lineItemId));
      }
    },
  };
}
