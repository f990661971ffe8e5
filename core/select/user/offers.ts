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

/** `rewardType` says whether this is an offer, or a certificate that the customer has bought with points. */
export type RewardEntry = Omit<Offer, 'status'> & RewardCertificate & { rewardType: EYourRewardsTypes };

/** `status` is "" if the reward or its status is unknown. */
export type RewardDetails = Omit<Partial<RewardEntry>, 'status'> & {
  status: ECertificateStatuses | EOfferStatuses | '';
};

const CAROUSEL_LENGTH = 5;

/** Some offers and certificates may be redeemed or expired. */
export const yourRewards = (state: RootState): CustomerRewards => userRewards(state).yourRewards ?? NO_FIELDS;
export const yourRewardsOffers = (state: RootState) => yourRewards(state).offers ?? NO_ITEMS;
export const yourRewardsCertificates = (state: RootState) => yourRewards(state).certificates ?? NO_ITEMS;

export const yourRewardsList = derive(
  [yourRewardsOffers, yourRewardsCertificates],
  (offers, certificates): RewardEntry[] => [
    ...offers.map((offer) => ({ ...offer, rewardType: EYourRewardsTypes.OFFER })),
    ...certificates.map((certificate) => ({ ...certificate, rewardType: EYourRewardsTypes.CERTIFICATE })),
  ],
);

/** Unused. */
export const yourRewardsCarousel = derive([yourRewardsList], (rewards) => rewards.slice(0, CAROUSEL_LENGTH));

const offerBy = (field: 'id' | 'userOfferId') =>
  memoizeByArguments((value?: string) =>
    derive(
      [yourRewardsOffers],
      (offers): Partial<Offer> => offers.find((offer) => !!value && offer[field] === value) ?? NO_FIELDS,
    ),
  );

export const offerById = offerBy('id');
/** By the id of the customer's copy of the offer, not by the id of the customer. */
export const offerByUserId = offerBy('userOfferId');

/** Some servers call refundable certificates inactive. */
const REFUNDABLE: unknown[] = [EOfferStatuses.ACTIVE, ECertificateStatuses.INACTIVE];

/** Also finds a certificate by its number. */
export const rewardById = memoizeByArguments((id: string) =>
  derive([yourRewardsList], (rewards): RewardDetails & { id: string; points: number } => {
    const reward = rewards.find((entry) => entry.id === id || entry.number === id);
    const isRefundable = reward?.rewardType === EYourRewardsTypes.CERTIFICATE && REFUNDABLE.includes(reward.status);
    const status = isRefundable ? ECertificateStatuses.ACTIVE : (reward?.status ?? '');
    return { ...reward, id, points: reward?.priceInPoints ?? 0, status };
  }),
);

const isRedeemedInApp = (offer: Offer) => offer.redemptionType === RedemptionType.IN_APP_ONLY;

/** Leaves out redeemed and expired offers. */
export const redeemableRewards = deriveEachMinute([yourRewardsOffers, storeTimezone], (offers, zone) =>
  // Without a selected store, the time zone is unknown, and each offer with an end date counts as expired.
  offers.filter((offer) => isRedeemedInApp(offer) && !isPastDeal(offer, zone)),
);

/** For the old order system. In the new system (`newOMSMigrationFlagEnabled`), use `getRedeemableOffersByStoreId`. */
export const redeemableRewardsForSelectedStore = derive([redeemableRewards, store], (offers, chosen) =>
  // In the old order system, offers can't exclude stores, so ignore the flag `exclusion`.
  chosen ? offers.filter((offer) => checkIsRewardAvailable(offer, chosen.storeId)) : NO_ITEMS,
);

/** Includes automatic discounts. Some offers may be redeemed or expired. */
export const allRewardsForSelectedStore = derive([yourRewardsOffers, store], (offers, chosen) =>
  chosen ? filterOffersByStoreId(offers, chosen.storeId) : NO_ITEMS,
);

/** Automatic discounts need no redemption, so they are left out. */
export const noAutoDiscountRewardsForSelectedStore = derive([allRewardsForSelectedStore], (offers) =>
  offers.filter(isRedeemedInApp),
);

/** Some may be redeemed or expired. Empty if the restaurant is neither selected nor in the store list. */
export const getOffersByStoreId = memoizeByArguments((id?: string) =>
  derive([yourRewardsOffers, storeId, stores.byId(id)], (offers, chosenId, listed) =>
    id && (id === chosenId || listed) ? filterOffersByStoreId(offers, id) : NO_ITEMS,
  ),
);

/** Some may already be redeemed or expired. */
export const getRedeemableOffersByStoreId = memoizeByArguments((id?: string) =>
  derive([getOffersByStoreId(id)], (offers) =>
    offers.filter(
      (offer) => offer.isRedeemableInStore || offer.isRedeemableOnline || offer.isRedeemableInstoreLocation,
    ),
  ),
);
