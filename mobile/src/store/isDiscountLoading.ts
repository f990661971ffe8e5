import { EBagQueriesFixedCacheKey, type StoreState } from '@corvane/core';
import { queryApi } from './appStore';

const discountCall = queryApi.endpoints.getRewardsDiscount.select(EBagQueriesFixedCacheKey.BAG_DISCOUNT_DEFAULT);

/** The bag's prices may change when the discount arrives. */
export const isDiscountLoading = (state: StoreState) => discountCall(state).isLoading;
