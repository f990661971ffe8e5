import { RedemptionType } from '../../domain/enums/offers';
import type { Offer } from '../../domain/records/offer';

/** True if the offer applies automatically, so that the customer doesn't have to redeem it. */
export const isAutoDiscount = (offer?: Pick<Offer, 'redemptionType' | 'autoDiscount'> | null): boolean =>
  offer?.redemptionType === RedemptionType.NOT_REQUIRED || !!offer?.autoDiscount;
