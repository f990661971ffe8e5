import { RedemptionType } from '../../domain/enums/offers';
import type { Offer } from '../../domain/records/offer';

/** An offer that applies by itself, without being redeemed. */
export const isAutoDiscount = (offer?: Pick<Offer, 'redemptionType' | 'autoDiscount'> | null): boolean =>
  offer?.redemptionType === RedemptionType.NOT_REQUIRED || !!offer?.autoDiscount;
