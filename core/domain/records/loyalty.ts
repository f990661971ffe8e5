import type { ECertificateStatuses, ERewardsActivityType, ETierCodes } from '../enums/loyalty';
import type { EOfferStatuses } from '../enums/offers';
import type { Offer } from './offer';

/** A reward that the customer buys with points, and redeems later. */
export type RewardCertificate = {
  id: string;
  code?: string;
  /**
   * The number of a bought certificate, as the rewards catalog sends it. Missing if the customer hasn't bought the
   * certificate.
   */
  certificateNumber?: string;
  /**
   * The number of a bought certificate, as the list of the customer's own rewards sends it. The catalog calls it
   * `certificateNumber`.
   */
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

/** The response to the purchase of a certificate with points. */
export type CertificatePurchase = {
  certificateNumber: string;
  rewardCode: string;
  rewardPointBalance?: { remainingPointBalance: number };
};

export type CustomerRewards = { offers?: Offer[]; certificates?: RewardCertificate[]; totalCount?: number };
/** The offers for customers who aren't signed in. */
export type GuestRewardsResponse = { autoDiscounts?: Offer[]; totalCount?: number };

/** The code with which the customer redeems an offer in the restaurant. */
export type InstoreRedemptionOffer = {
  /** The offer's `userOfferId`. */
  offerCode: string;
  offerCustomCode: string;
  /** When the code expires, converted to this phone's clock. So a countdown is right even if this clock is wrong. */
  expirationDateTime: string;
};

/** A tier of the rewards program, with what the customer has spent and must spend for it. */
export type TierStatus = {
  code?: ETierCodes;
  name?: string;
  progressSpend?: number;
  thresholdSpend?: number;
  expirationDate?: string;
};

export type TierInformation = { tierStatus?: TierStatus; nextTier?: TierStatus };

export type LoyaltyProfile = {
  pointsBalance?: number;
  pointsExpiringDate?: string;
  tierInformation?: TierInformation;
  tierConfiguration?: { tiers?: { code: ETierCodes; name: string }[] };
};

export type PointsActivityLine = {
  lineId?: string | number;
  quantity?: number;
  description?: string;
  value?: number;
  childItems?: PointsActivityLine[];
};

/** One change of the customer's points, such as the points earned by an order. */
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

export type EarnPointsInfo = Record<string, unknown>;

/**
 * The response to a check-in for the rewards program at a restaurant. It has nothing to do with the pickup of an order.
 */
export type LoyaltyCheckIn = {
  store?: {
    storeId?: string;
    storeInfo?: { contactDetails?: { address?: { stateProvinceCode?: string; postalCode?: string } }[] };
    checkin?: { message?: string };
  };
};

/** The response to a claim for the points of a receipt. */
export type ReceiptClaim = { pointsInfo?: { balanceAmount?: number } };
