import { pickStoreAction } from '../actions/userData';
import type { ListenerRegistrar } from '../ListenerRegistrar';

/**
 * Deletes the price when the restaurant changes, because prices are only valid at one restaurant. The response to a
 * pending pricing call is ignored, too.
 */
export const addClearPriceListener: ListenerRegistrar = (startListening, _config, { tally }) =>
  startListening({
    actionCreator: pickStoreAction,
    effect({ payload: store }, { dispatch, getOriginalState }) {
      if (getOriginalState().userData.store?.storeId !== store.storeId) dispatch(tally.actions.cleanTallyResponse());
    },
  });
