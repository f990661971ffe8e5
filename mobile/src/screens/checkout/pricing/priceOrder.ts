import { type CoreDispatch, EPostTallyCacheKey, type RootState } from '@corvane/core';
import { queryApi } from '../../../store/appStore';
import { pricingArgs } from '../../../store/listeners/tally/pricingArgs';

/** Asks for the price of the order as it stands. The tally section stores how that ends. */
export const priceOrder = () => (dispatch: CoreDispatch, getState: () => RootState) =>
  dispatch(
    queryApi.endpoints.postTally.initiate(pricingArgs(getState()), { fixedCacheKey: EPostTallyCacheKey.DEFAULT }),
  );
