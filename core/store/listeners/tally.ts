import { pickStoreAction } from '../actions/userData';
import type { ListenerRegistrar } from '../ListenerRegistrar';

/** A price, and one that is still on its way, holds only at the restaurant that was asked. */
export const addForgetPriceListener: ListenerRegistrar = (startListening, _config, { tally }) =>
  startListening({
    actionCreator: pickStoreAction,
    effect({ payload: store }, { dispatch, getOriginalState }) {
      if (getOriginalState().userData.store?.storeId !== store.storeId) dispatch(tally.actions.cleanTallyResponse());
    },
  });
