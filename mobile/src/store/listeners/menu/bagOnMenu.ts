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

/** Sorts the bag's lines into available and unavailable ones by the new products, and gives them the new prices. */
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
      // Where the phone works the discount out, this also starts that.
      dispatch(setBagItems(select.menu.priceLines(state)(bagItems, products)));
    },
  });

/** By the back end's clock, a happy-hour price may have come too early. What it named instead holds until the hours turn. */
const withoutRejectedPrice = ({ refusedPrice: _, namedPrice: __, ...line }: BagLine): BagLine => line;

/** Gives the lines their happy-hour prices for its hours. Where the back end prices each line, its answer does that. */
export const addHappyHourPricesListener: ListenerRegistrar = (startListening) => {
  if (isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS)) return;
  // The state before an action would not do: read at the same minute, it never shows that the hours have begun or ended.
  let wasHappyHour = false;
  let wasRunning = false;

  startListening({
    // A saved bag has the prices of the hour when the app was left.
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
