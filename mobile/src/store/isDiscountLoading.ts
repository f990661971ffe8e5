import { EBagQueriesFixedCacheKey, type StoreState } from '@corvane/core';
import { queryApi } from './appStore';

const discountCall = queryApi.endpoints.getRewardsDiscount.select(EBagQueriesFixedCacheKey.BAG_DISCOUNT_DEFAULT);

/** Meanwhile the bag's prices are about to change. */
export const isDiscountLoading = (state: StoreState) => discountCall(state).isLoading;
