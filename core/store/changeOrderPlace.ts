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
  /** Without it, the order stays at the chosen restaurant. */
  store?: StoreInfo;
  /** Without it, the order is picked up. */
  deliveryAddress?: DeliveryAddress;
};

/**
 * The one way to another restaurant, delivery address or order option. They change together, and never under an order
 * that is being paid: then they wait for its end.
 */
export const changeOrderPlace =
  (place: OrderPlace) =>
  (dispatch: ThunkDispatch<RootState, unknown, UnknownAction>, getState: () => RootState): void => {
    if (isBeingPaid(getState())) {
      void dispatch(waitForPaymentToEnd()).then(() => dispatch(changeOrderPlace(place)));
      return;
    }
    const { store, deliveryAddress } = place;
    const endsDelivery = !deliveryAddress && orderOption(getState()) === EOrderOption.DELIVERY;
    dispatch(deliveryAddress ? setDeliveryAddress(deliveryAddress) : resetDeliveryAddress());
    if (store) dispatch(pickStoreAction(store, endsDelivery));
  };
