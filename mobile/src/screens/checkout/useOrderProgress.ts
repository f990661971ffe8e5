import { EPostOrderFixedCacheKey } from '@corvane/core';
import { queryApi } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

const { usePostOrderMutation } = queryApi.hooks;

/** How far the order has come, whichever screen is paying for it. */
export function useOrderProgress() {
  const [, order] = usePostOrderMutation({ fixedCacheKey: EPostOrderFixedCacheKey.DEFAULT });
  const isPlacingOrder = useAppSelector(select.payment.isPlacingOrder);
  const isBagEmpty = useAppSelector((state) => select.bag.itemsWithValidity(state).length === 0);

  return {
    isOrderInFlight: order.isLoading,
    isSubmitting: isPlacingOrder || order.isLoading,
    // The call's result outlives checkout, so only the emptied bag shows that it belongs to this visit.
    isPlaced: order.isSuccess && isBagEmpty,
  };
}
