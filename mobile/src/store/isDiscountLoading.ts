import { EBagQueriesFixedCacheKey, type StoreState } from '@corvane/core';
import { queryApi } from './appStore';

const discountCall = queryApi.endpoints.getRewardsDiscount.select(EBagQueriesFixedCacheKey.BAG_DISCOUNT_DEFAULT);

/** Until it ends, the bag's prices are about to change. An answer reaches the lines at once. */
export const isDiscountLoading = (state: StoreState) => discountCall(state).isLoading;

const MINUTE = 60_000;

/** Each change of the bag asks anew, so what came within the last minute still holds. */
export const isDiscountRecent = (state: StoreState) =>
  Date.now() - (discountCall(state).fulfilledTimeStamp ?? 0) < MINUTE;
