import {
  ASAP,
  cancellableOrderStatusSet,
  ECancelOrderFixedCacheKey,
  EOrderStatuses,
  inZone,
  isEmptyRecord,
  type OrderRecord,
} from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { logCancelOrderEvent } from '../../analytics/events/orders';
import { orderInteractionType } from '../../config/constants/orders';
import { useBrandFlag } from '../../config/Flag';
import { BRANDS_WITH_PICKUP_OPTIONS } from '../../config/features/checkout';
import { pushPage } from '../../config/navigation/navigationRef';
import { EModalScreens } from '../../config/navigation/routes';
import { queryApi } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { useIsInFuture } from '../time/useTimeDependentValue';

/** In minutes after the order was placed. Brands outside `BRANDS_WITH_PICKUP_OPTIONS` have no limit. */
export const ORDER_CANCELING_TIME_LIMIT = 5;

const { useCancelOrderMutation } = queryApi.hooks;

const endOfCancelWindow = (order?: OrderRecord): number =>
  inZone(order?.created ?? '', order?.storeData?.storeTimezone || 'UTC').toMillis() +
  ORDER_CANCELING_TIME_LIMIT * 60_000;

export function useCancelOrder(orderId = '') {
  const navigation = useNavigation();
  const order = useAppSelector(select.order.byId(orderId));
  const stallNumber = useAppSelector((state) => select.order.checkedInOffline(state)?.[orderId]);
  // `stallNumber` is `null` after a check-in at the menu board, which still allows cancelling.
  const isCheckInSent = Number.isFinite(stallNumber);
  const isPickup = isEmptyRecord(useAppSelector(select.user.deliveryAddress));
  const hasTimeLimit = useBrandFlag(BRANDS_WITH_PICKUP_OPTIONS);
  const isInTime = useIsInFuture(hasTimeLimit ? endOfCancelWindow(order) : Number.POSITIVE_INFINITY);
  const [cancelOrder] = useCancelOrderMutation({ fixedCacheKey: ECancelOrderFixedCacheKey.DEFAULT });

  /** If the request fails, a listener shows the error. */
  async function handleNavigateToCancelOrderConfirmationModal() {
    const { data } = await cancelOrder({ orderId });
    if (data?.order?.status !== EOrderStatuses.CANCELLED) return;
    logCancelOrderEvent(
      isPickup ? orderInteractionType.CANCEL_PICKUP_ORDER : orderInteractionType.CANCEL_DELIVERY_ORDER,
      orderId,
    );
    pushPage(EModalScreens.CANCEL_ORDER_CONFIRMATION_MODAL, { orderId });
  }

  function handleCancelOrder() {
    navigation.navigate(EModalScreens.CANCEL_ORDER, { onSubmit: handleNavigateToCancelOrderConfirmationModal });
  }

  return {
    shouldShowCancelOrderCTA:
      cancellableOrderStatusSet.has(order?.orderStatus) && order?.pickupTimeType !== ASAP && !isCheckInSent && isInTime,
    handleCancelOrder,
    handleNavigateToCancelOrderConfirmationModal,
  };
}
