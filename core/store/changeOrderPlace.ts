import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { EOrderOption } from '../domain/enums/orders';
import type { DeliveryAddress } from '../domain/records/places';
import type { StoreInfo } from '../domain/records/store';
import { isBeingPaid } from '../select/order';
import { orderOption } from '../select/user/delivery';
import { pickStoreAction, resetDeliveryAddress, setDeliveryAddress } from './actions/userData';
import type { RootState } from './RootState';
import { waitForPaymentToEnd } from './waitForPaymentToEnd';

type OrderPlace = {
  /** If absent, the selected restaurant stays. */
  store?: StoreInfo;
  /** If absent, the order is for pickup. */
  deliveryAddress?: DeliveryAddress;
};

/** Changes store and address together, because they must match. Don't use `pickStoreAction` or `setDeliveryAddress`. */
export const changeOrderPlace =
  (place: OrderPlace) =>
  (dispatch: ThunkDispatch<RootState, unknown, UnknownAction>, getState: () => RootState): void => {
    if (isBeingPaid(getState())) {
      void dispatch(waitForPaymentToEnd()).then(() => dispatch(changeOrderPlace(place)));
      return;
    }
    const { store, deliveryAddress } = place;
    const endsDelivery = !deliveryAddress && orderOption(getState()) === EOrderOption.DELIVERY;
    dispatch(deliveryAddress ? setDeliveryAddress(deliveryAddress) : resetDeliveryAddress(true));
    if (store) dispatch(pickStoreAction(store, endsDelivery));
  };
