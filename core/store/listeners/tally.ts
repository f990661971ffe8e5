import { pickStoreAction } from '../actions/userData';
import type { ListenerRegistrar } from '../ListenerRegistrar';

/** Each restaurant has its own prices. */
export const addClearPriceListener: ListenerRegistrar = (startListening, _config, { tally }) =>
  startListening({
    actionCreator: pickStoreAction,
    effect({ payload: store }, { dispatch, getOriginalState }) {
      if (getOriginalState().userData.store?.storeId !== store.storeId) dispatch(tally.actions.cleanTallyResponse());
    },
  });
