import { isAnyOf } from '@reduxjs/toolkit';
import { apptentiveAddReward, apptentiveAddToBag } from '../../feedback/engagements';
import { updateBagItemsPricesBasedOnPriceChangesItems } from '../../rules/bag/priceChanges';
import { coreSelect } from '../../select/coreSelect';
import { addMultipleToBag, addOfferToBagAction, addReorderBagItems, addToBag, setBagItems } from '../actions/bag';
import type { ListenerRegistrar } from '../ListenerRegistrar';
import { addSetCondimentsCountListeners } from './condiments';

// `addToBagListener`, which adds a product to the bag, is in `mobile`.

const addMultipleToBagListeners: ListenerRegistrar = (startListening) =>
  startListening({
    actionCreator: addMultipleToBag,
    effect({ payload: lines, meta }, { dispatch }) {
      for (const line of lines) dispatch(addToBag(line, { ...meta, shouldHideToast: true }));
    },
  });

const addReorderBagItemsListeners: ListenerRegistrar = (startListening) =>
  startListening({
    actionCreator: addReorderBagItems,
    effect({ payload: lines, meta }, { dispatch, getState }) {
      const products = coreSelect.menu.products(getState());
      const atTodaysPrices = lines.flatMap((line) => {
        const price = products[line.productId]?.defaultPrice;
        return price ? { ...line, price } : [];
      });
      dispatch(addMultipleToBag(atTodaysPrices, meta));
    },
  });

const addApptentiveListener: ListenerRegistrar = (startListening) =>
  startListening({
    matcher: isAnyOf(addToBag, addOfferToBagAction),
    effect: (action) => (addToBag.match(action) ? apptentiveAddToBag() : apptentiveAddReward()),
  });

const addUpdateBagItemsPricesListeners: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    matcher: endpoints.postTally.matchRejected,
    effect({ payload: error, meta }, { dispatch, getState }) {
      const priceChanges = error?.meta?.priceChangesItems;
      if (!priceChanges?.length || !coreSelect.tally.isLatestRequest(meta.requestId)(getState())) return;
      const lines = coreSelect.bag.itemsWithValidity(getState());
      dispatch(setBagItems(updateBagItemsPricesBasedOnPriceChangesItems(priceChanges, lines), {}));
    },
  });

export const coreBagListeners = [
  addMultipleToBagListeners,
  addReorderBagItemsListeners,
  addSetCondimentsCountListeners,
  addApptentiveListener,
  addUpdateBagItemsPricesListeners,
];
