import { EBagQueriesFixedCacheKey, type StoreState } from '@corvane/core';
import { queryApi } from './appStore';

const discountCall = queryApi.endpoints.getRewardsDiscount.select(EBagQueriesFixedCacheKey.BAG_DISCOUNT_DEFAULT);

/** True while the back end calculates the discount. The bag's prices may change when it responds. */
export const isDiscountLoading = (state: StoreState) => discountCall(state).isLoading;
