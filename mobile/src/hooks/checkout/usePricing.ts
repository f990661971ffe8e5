import { type CallError, EPostTallyCacheKey } from '@corvane/core';
import { queryApi } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { pricingArgs } from '../../store/listeners/tally/pricingArgs';

/** The pricing call that all screens share. Checkout shows the outcome, whichever screen has started the call. */
export function usePricing() {
  const dispatch = useAppDispatch();
  const [postTally, call] = queryApi.hooks.usePostTallyMutation({ fixedCacheKey: EPostTallyCacheKey.DEFAULT });
  const error: Partial<CallError> | undefined = call.error;

  return {
    /** Prices the bag as it is in the store at this moment. */
    priceBag: () => dispatch((_, getState) => void postTally(pricingArgs(getState()))),
    /** Forgets the last call and its error. */
    resetPricing: call.reset,
    hasStarted: !call.isUninitialized,
    isPricing: call.isLoading,
    error,
  };
}
