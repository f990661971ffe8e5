import type { ECertificateStatuses, ERewardsActivityType, ETierCodes } from '../enums/loyalty';
import type { EOfferStatuses } from '../enums/offers';
import type { Offer } from './offer';

export type RewardCertificate = {
  id: string;
  code?: string;
  /** In the catalog: the number of the customer's own certificate. Missing if they haven't bought it. */
  certificateNumber?: string;
  /** In the list of the customer's own rewards: the certificate's number. */
  number?: string;
  status?: ECertificateStatuses | EOfferStatuses;
  points?: number;
  priceInPoints?: number;
  title?: string;
  name?: string;
  imageUrl?: string;
  userOfferId?: string;
  terms?: string;
  startDateTime?: string;
  expirationDateTime?: string;
  displayExpirationDate?: string;
};

export type RewardsCategory = { description: string; totalCount?: number; certificates: RewardCertificate[] };
export type RewardsCatalogResponse = { certificatesByCategory?: Record<string, RewardsCategory> };

export type CertificatePurchase = {
  certificateNumber: string;
  rewardCode: string;
  rewardPointBalance?: { remainingPointBalance: number };
};

/** Some may already be redeemed or expired. */
export type CustomerRewards = { offers?: Offer[]; certificates?: RewardCertificate[]; totalCount?: number };
export type GuestRewardsResponse = { autoDiscounts?: Offer[]; totalCount?: number };

/** An offer that is redeemed in the restaurant. */
export type InstoreRedemptionOffer = {
  /** The offer's `userOfferId`. The code to show in the restaurant is `offerCustomCode`. */
  offerCode: string;
  offerCustomCode: string;
  /** By the phone's clock, so that a countdown is right even if that clock is wrong. */
  expirationDateTime: string;
};

/** A tier of the rewards program, with the customer's progress. */
export type LoyaltyTier = {
  code?: ETierCodes;
  name?: string;
  /** Already spent toward `thresholdSpend`. */
  progressSpend?: number;
  /** What reaches the next tier, or keeps the highest one. */
  thresholdSpend?: number;
  expirationDate?: string;
};

export type TierInformation = { tierStatus?: LoyaltyTier; nextTier?: LoyaltyTier };

export type LoyaltyProfile = {
  pointsBalance?: number;
  pointsExpiringDate?: string;
  tierInformation?: TierInformation;
  tierConfiguration?: { tiers?: { code: ETierCodes; name: string }[] };
};

/** An ordered product, or one of its parts, such as a topping. */
export type PointsActivityLine = {
  lineId?: string | number;
  quantity?: number;
  description?: string;
  value?: number;
  childItems?: PointsActivityLine[];
};

export type PointsActivityEntry = {
  createdDate?: string;
  type?: ERewardsActivityType;
  /** Negative if points were spent or removed. */
  points?: number;
  pointsDetails?: { type: string; amount: number }[];
  description?: string;
  storeId?: string;
  storeLocation?: string;
  tierCode?: ETierCodes;
  transaction?: {
    number?: string;
    total?: number;
    tax?: number;
    pointsEligibleTotal?: number;
    details?: PointsActivityLine[];
  };
  offers?: { code: string; title: string }[];
  certificates?: { certificateNumber: string; title: string }[];
};

/** How customers can earn points, from the content system. */
export type EarnPointsInfo = Record<string, unknown>;

/** For points. `OrderCheckIn` is for collecting an order. */
export type LoyaltyCheckIn = {
  store?: {
    storeId?: string;
    storeInfo?: { contactDetails?: { address?: { stateProvinceCode?: string; postalCode?: string } }[] };
    checkin?: { message?: string };
  };
};

export type ReceiptClaim = { pointsInfo?: { balanceAmount?: number } };
