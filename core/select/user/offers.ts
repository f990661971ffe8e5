import { ECertificateStatuses, EYourRewardsTypes } from '../../domain/enums/loyalty';
import { EOfferStatuses, RedemptionType } from '../../domain/enums/offers';
import type { CustomerRewards, RewardCertificate } from '../../domain/records/loyalty';
import type { Offer } from '../../domain/records/offer';
import { checkIsRewardAvailable, filterOffersByStoreId } from '../../rules/offers/offersAtStore';
import { isPastDeal } from '../../rules/offers/offerTimes';
import type { RootState } from '../../store/RootState';
import { derive, deriveEachMinute, memoizeByArguments, NO_FIELDS, NO_ITEMS } from '../derive';
import * as stores from '../store';
import { store, storeId, storeTimezone } from './chosenStore';
import { userRewards } from './loyalty';

/** An offer, or a certificate that the customer has bought with points. `rewardType` says which of the two. */
export type RewardEntry = Omit<Offer, 'status'> & RewardCertificate & { rewardType: EYourRewardsTypes };

/** The reward on the details page: an offer or a certificate. `status` is "" if the reward or its status is unknown. */
export type RewardDetails = Omit<Partial<RewardEntry>, 'status'> & {
  status: ECertificateStatuses | EOfferStatuses | '';
};

const CAROUSEL_LENGTH = 5;

/** The customer's offers, and the certificates that they have bought with points. Some may be redeemed or expired. */
export const yourRewards = (state: RootState): CustomerRewards => userRewards(state).yourRewards ?? NO_FIELDS;
/**
 * The customer's offers. Some may be redeemed or expired. Certificates, which customers buy with points, aren't
 * included.
 */
export const yourRewardsOffers = (state: RootState) => yourRewards(state).offers ?? NO_ITEMS;
/** The customer's certificates: rewards that they have bought with points. Some may be redeemed or expired. */
export const yourRewardsCertificates = (state: RootState) => yourRewards(state).certificates ?? NO_ITEMS;

/** The customer's offers and certificates in one list. */
export const yourRewardsList = derive(
  [yourRewardsOffers, yourRewardsCertificates],
  (offers, certificates): RewardEntry[] => [
    ...offers.map((offer) => ({ ...offer, rewardType: EYourRewardsTypes.OFFER })),
    ...certificates.map((certificate) => ({ ...certificate, rewardType: EYourRewardsTypes.CERTIFICATE })),
  ],
);

/**
 * The first few of the customer's offers and certificates, for a carousel. Not used in the app, but a part of this
 * package's public API.
 */
export const yourRewardsCarousel = derive([yourRewardsList], (rewards) => rewards.slice(0, CAROUSEL_LENGTH));

const offerBy = (field: 'id' | 'userOfferId') =>
  memoizeByArguments((value?: string) =>
    derive(
      [yourRewardsOffers],
      (offers): Partial<Offer> => offers.find((offer) => !!value && offer[field] === value) ?? NO_FIELDS,
    ),
  );

export const offerById = offerBy('id');
/**
 * The offer with this `userOfferId`. This is the id of the customer's copy of the offer, not the id of the customer.
 */
export const offerByUserId = offerBy('userOfferId');

/** The certificates that the customer can refund, although some servers call them inactive. */
const REFUNDABLE: unknown[] = [EOfferStatuses.ACTIVE, ECertificateStatuses.INACTIVE];

/** The offer or certificate with this id. A certificate can also be found by its number. */
export const rewardById = memoizeByArguments((id: string) =>
  derive([yourRewardsList], (rewards): RewardDetails & { id: string; points: number } => {
    const reward = rewards.find((entry) => entry.id === id || entry.number === id);
    const isRefundable = reward?.rewardType === EYourRewardsTypes.CERTIFICATE && REFUNDABLE.includes(reward.status);
    const status = isRefundable ? ECertificateStatuses.ACTIVE : (reward?.status ?? '');
    return { ...reward, id, points: reward?.priceInPoints ?? 0, status };
  }),
);

const isRedeemedInApp = (offer: Offer) => offer.redemptionType === RedemptionType.IN_APP_ONLY;

/**
 * The offers that customers must redeem in the app. Leaves out redeemed and expired offers, which `isPastDeal` detects.
 */
export const redeemableRewards = deriveEachMinute([yourRewardsOffers, storeTimezone], (offers, zone) =>
  // Without a selected store, the time zone is unknown. `isPastDeal` then treats each offer with an end date as
  // expired.
  offers.filter((offer) => isRedeemedInApp(offer) && !isPastDeal(offer, zone)),
);

/**
 * The `redeemableRewards` that apply at the selected store, for the old order system. If `newOMSMigrationFlagEnabled`
 * is on, use `getRedeemableOffersByStoreId`.
 */
export const redeemableRewardsForSelectedStore = derive([redeemableRewards, store], (offers, chosen) =>
  // In the old order system, offers can't exclude stores. So don't use `filterOffersByStoreId` here, because it
  // respects the flag `exclusion`.
  chosen ? offers.filter((offer) => checkIsRewardAvailable(offer, chosen.storeId)) : NO_ITEMS,
);

/**
 * All offers for the selected store, including automatic discounts. Some may be redeemed or expired. Certificates are
 * not included.
 */
export const allRewardsForSelectedStore = derive([yourRewardsOffers, store], (offers, chosen) =>
  chosen ? filterOffersByStoreId(offers, chosen.storeId) : NO_ITEMS,
);

/**
 * The selected store's offers that the customer must redeem in the app. Automatic discounts need no redemption, so they
 * are left out.
 */
export const noAutoDiscountRewardsForSelectedStore = derive([allRewardsForSelectedStore], (offers) =>
  offers.filter(isRedeemedInApp),
);

/**
 * The customer's offers for this restaurant, even redeemed or expired ones. Empty if the restaurant is neither selected
 * nor in the store list.
 */
export const getOffersByStoreId = memoizeByArguments((id?: string) =>
  derive([yourRewardsOffers, storeId, stores.byId(id)], (offers, chosenId, listed) =>
    id && (id === chosenId || listed) ? filterOffersByStoreId(offers, id) : NO_ITEMS,
  ),
);

/**
 * The offers from `getOffersByStoreId` that are marked as redeemable online or in the restaurant. Some may already be
 * redeemed or expired.
 */
export const getRedeemableOffersByStoreId = memoizeByArguments((id?: string) =>
  derive([getOffersByStoreId(id)], (offers) =>
    offers.filter(
      (offer) => offer.isRedeemableInStore || offer.isRedeemableOnline || offer.isRedeemableInstoreLocation,
    ),
  ),
);
