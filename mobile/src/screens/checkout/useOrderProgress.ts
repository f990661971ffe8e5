import { ENativePaymentFiServFixedCacheKey, ENativePaymentFixedCacheKey, EPostOrderFixedCacheKey } from '@corvane/core';
import { queryApi } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

const { usePostOrderMutation, useNativePaymentFPMutation, useNativePaymentFiServMutation } = queryApi.hooks;

/** How far the order has come, whichever screen is paying for it. */
export function useOrderProgress() {
  const [, order] = usePostOrderMutation({ fixedCacheKey: EPostOrderFixedCacheKey.DEFAULT });
  const [, wallet] = useNativePaymentFPMutation({ fixedCacheKey: ENativePaymentFixedCacheKey.DEFAULT });
  const [, fiservWallet] = useNativePaymentFiServMutation({ fixedCacheKey: ENativePaymentFiServFixedCacheKey.DEFAULT });
  const isBagEmpty = useAppSelector((state) => select.bag.itemsWithValidity(state).length === 0);

  return {
    isOrderInFlight: order.isLoading,
    isSubmitting: order.isLoading || wallet.isLoading || fiservWallet.isLoading,
    // The call's result outlives checkout, so only the emptied bag shows that it belongs to this visit.
    isPlaced: order.isSuccess && isBagEmpty,
  };
}
