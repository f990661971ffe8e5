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

export const addMenuChangeListener: ListenerRegistrar = (startListening, _config, { bag }) =>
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
      // Both values are empty at present, because all brands keep unavailable lines in `bagItems`.
      dispatch(bag.actions.setUnavailableItems({ unavailableItems: unavailableBagItems, unavailableBagProducts }));
      // If the app has to calculate the discount, a listener for `setBagItems` does so.
      dispatch(setBagItems(select.menu.priceLines(state)(bagItems, products)));
    },
  });

const withoutRejectedPrice = ({ refusedPrice: _, namedPrice: __, ...line }: BagLine): BagLine => line;

/** Brands with automatic discounts get these prices from the back end. */
export const addHappyHourPricesListener: ListenerRegistrar = (startListening) => {
  if (isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS)) return;
  let wasHappyHour = false;
  let wasHappyHourRunning = false;

  startListening({
    predicate: (action, state, before) =>
      select.menu.isHappyHour(state) !== wasHappyHour ||
      // When happy hour begins or ends now, the back end may accept prices that it has rejected.
      select.menu.isHappyHourRunning(state) !== wasHappyHourRunning ||
      // After a restart, the restored bag still has the old prices.
      isFirstRestore(action, state, before),
    effect(_action, { dispatch, getState }) {
      const state = getState();
      const lines = select.bag.itemsWithValidity(state);
      // When happy hour begins or ends, prices that the back end has rejected may become correct.
      const hasHappyHourChanged = select.menu.isHappyHourRunning(state) !== wasHappyHourRunning;
      wasHappyHour = select.menu.isHappyHour(state);
      wasHappyHourRunning = select.menu.isHappyHourRunning(state);
      dispatch(
        setBagItems(select.menu.priceLines(state)(hasHappyHourChanged ? lines.map(withoutRejectedPrice) : lines)),
      );
    },
  });
};
