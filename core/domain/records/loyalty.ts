import type { ECertificateStatuses, ERewardsActivityType, ETierCodes } from '../enums/loyalty';
import type { EOfferStatuses } from '../enums/offers';
import type { Offer } from './offer';

/** A reward that customers can buy with points, and redeem later. */
export type RewardCertificate = {
  id: string;
  code?: string;
  /**
   * In the rewards catalog: the number of the customer's own certificate. Missing if the customer hasn't bought this
   * certificate.
   */
  certificateNumber?: string;
  /**
   * In the list of the customer's own rewards: the certificate's number. In the rewards catalog, the same number is in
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

/** A category of the catalog in which customers buy certificates with points. */
export type RewardsCategory = { description: string; totalCount?: number; certificates: RewardCertificate[] };
export type RewardsCatalogResponse = { certificatesByCategory?: Record<string, RewardsCategory> };

/** The response to the purchase of a certificate with points. */
export type CertificatePurchase = {
  certificateNumber: string;
  rewardCode: string;
  rewardPointBalance?: { remainingPointBalance: number };
};

/** The customer's offers and certificates. Some of them may already be redeemed or expired. */
export type CustomerRewards = { offers?: Offer[]; certificates?: RewardCertificate[]; totalCount?: number };
/** The offers for customers who aren't signed in. */
export type GuestRewardsResponse = { autoDiscounts?: Offer[]; totalCount?: number };

/** An offer that the customer redeems in the restaurant, with the code that the customer must show. */
export type InstoreRedemptionOffer = {
  /** The offer's `userOfferId`. The code that the customer shows in the restaurant is `offerCustomCode`. */
  offerCode: string;
  offerCustomCode: string;
  /**
   * When the code expires, converted from the server's clock to the phone's. So a countdown is usually right, even if
   * the phone's clock is wrong.
   */
  expirationDateTime: string;
};

/** A tier of the rewards program, with the customer's progress. */
export type LoyaltyTier = {
  code?: ETierCodes;
  name?: string;
  /** How much the customer has already spent toward `thresholdSpend`. */
  progressSpend?: number;
  /** The total that the customer must spend to reach the next tier, or to keep the highest one. */
  thresholdSpend?: number;
  expirationDate?: string;
};

/** The customer's current tier in the rewards program, and the next one. */
export type TierInformation = { tierStatus?: LoyaltyTier; nextTier?: LoyaltyTier };

/** The customer's points and tier in the rewards program. */
export type LoyaltyProfile = {
  pointsBalance?: number;
  pointsExpiringDate?: string;
  tierInformation?: TierInformation;
  tierConfiguration?: { tiers?: { code: ETierCodes; name: string }[] };
};

/** An ordered product in the points history, or one of its parts, such as a topping. */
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

/** The explanation of how customers can earn points, from the content system (CMS). */
export type EarnPointsInfo = Record<string, unknown>;

/**
 * The response to a check-in for earning points at a restaurant. For the check-in to collect an order, see
 * `OrderCheckIn`.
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
