import {
  type BagLine,
  filterUnavailableProducts,
  type ListenerRegistrar,
  setBagItems,
  setNewMenuUnavailableProducts,
} from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_AUTO_DISCOUNTS } from '../../../config/features/offers';
import { filterBagItems, filterNobixBagItems } from '../../../utils/bag/splitBag';
import { select } from '../../select/select';
import { isFirstRestore } from '../isFirstRestore';

const splitLines = isBrandIn(BRAND_IDS.Nobix) ? filterNobixBagItems : filterBagItems;

/**
 * Updates the bag after a change of the menu: sorts the lines into available and unavailable ones, and updates their
 * prices.
 */
export const addSetNewMenuUnavailableProductsListener: ListenerRegistrar = (startListening, _config, { bag }) =>
  startListening({
    actionCreator: setNewMenuUnavailableProducts,
    effect({ payload: { products, unavailableProductsOverride } }, { dispatch, getState }) {
      const state = getState();
      const knownProducts = { ...select.menu.products(state), ...select.bag.unavailableBagProducts(state) };
      const { bagItems, unavailableBagItems, unavailableBagProducts } = splitLines(
        [...select.bag.unavailableItems(state), ...select.bag.itemsWithValidity(state)],
        products,
        unavailableProductsOverride ?? filterUnavailableProducts(knownProducts, products),
        select.user.orderAheadAvailable(state),
      );
      dispatch(bag.actions.setUnavailableItems({ unavailableItems: unavailableBagItems, unavailableBagProducts }));
      // `setBagItems` also starts the calculation of the discount, for brands that calculate it in the app.
      dispatch(setBagItems(select.menu.priceLines(state)(bagItems, products)));
    },
  });

/**
 * Returns the line without `refusedPrice`, the menu's price that the back end has rejected, and `namedPrice`, the price
 * that the app uses instead. The back end may have rejected the menu's price only because its clock differs from the
 * phone's. So forget both prices when happy hour begins or ends.
 */
const withoutRejectedPrice = ({ refusedPrice: _, namedPrice: __, ...line }: BagLine): BagLine => line;

/**
 * Updates the prices in the bag when happy hour begins or ends. Brands with automatic discounts don't need this,
 * because their back end sends the discounted price of each line.
 */
export const addHappyHourPricesListener: ListenerRegistrar = (startListening) => {
  if (isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS)) return;
  // Whether it was happy hour when the bag's prices were last updated: at the order's time, and at that moment. Don't
  // compare `state` with `before` instead: the selectors depend on the current time, and return the same for both, even
  // if happy hour has just begun or ended.
  let wasHappyHour = false;
  let wasRunning = false;

  startListening({
    // Also update the prices after a restart, because the restored bag still has the prices from the time when the app
    // was closed.
    predicate: (action, state, before) =>
      select.menu.isHappyHour(state) !== wasHappyHour ||
      select.menu.isHappyHourRunning(state) !== wasRunning ||
      isFirstRestore(action, state, before),
    effect(_action, { dispatch, getState }) {
      const state = getState();
      const lines = select.bag.itemsWithValidity(state);
      const hasHappyHourChanged = select.menu.isHappyHourRunning(state) !== wasRunning;
      wasHappyHour = select.menu.isHappyHour(state);
      wasRunning = select.menu.isHappyHourRunning(state);
      dispatch(
        setBagItems(select.menu.priceLines(state)(hasHappyHourChanged ? lines.map(withoutRejectedPrice) : lines)),
      );
    },
  });
};
