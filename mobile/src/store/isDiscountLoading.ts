import { EBagQueriesFixedCacheKey, type StoreState } from '@corvane/core';
import { queryApi } from './appStore';

const discountCall = queryApi.endpoints.getRewardsDiscount.select(EBagQueriesFixedCacheKey.BAG_DISCOUNT_DEFAULT);

/** Until it ends, the bag's prices are about to change. An answer reaches the lines at once. */
export const isDiscountLoading = (state: StoreState) => discountCall(state).isLoading;
