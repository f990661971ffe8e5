import { type Offer, RedemptionType } from '@corvane/core';

/** An offer that applies by itself, without being redeemed. */
export const isAutoDiscount = (offer?: Pick<Offer, 'redemptionType' | 'autoDiscount'> | null): boolean =>
  offer?.redemptionType === RedemptionType.NOT_REQUIRED || !!offer?.autoDiscount;
