import { RedemptionType } from '../../domain/enums/offers';
import type { Offer } from '../../domain/records/offer';

/** True if the customer needn't redeem the offer. */
export const isAutoDiscount = (offer?: Pick<Offer, 'redemptionType' | 'autoDiscount'> | null): boolean =>
  offer?.redemptionType === RedemptionType.NOT_REQUIRED || !!offer?.autoDiscount;
