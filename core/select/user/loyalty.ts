import type { LoyaltyProfile, LoyaltyTier, TierInformation } from '../../domain/records/loyalty';
import { isEmptyRecord } from '../../rules/values/isRecord';
import type { RootState } from '../../store/RootState';
import type { CheckInData, TierHistory, UserRewards } from '../../store/state/userData';
import { memoizeByArguments, NO_FIELDS, NO_ITEMS } from '../derive';

const NO_TIER_HISTORY: TierHistory = { previousStatus: undefined, currentStatus: undefined };

/** The customer's rewards, such as offers, certificates and points. */
export const userRewards = (state: RootState): UserRewards => state.userData.userRewards ?? NO_FIELDS;

/** The loyalty profile, with the points and the tier. To get only the points, use `pointsBalance`. */
export const rewardsPoints = (state: RootState): LoyaltyProfile => userRewards(state).rewardsPoints ?? NO_FIELDS;
export const pointsBalance = (state: RootState) => rewardsPoints(state).pointsBalance ?? 0;
/** The points balance, or `undefined` if the loyalty profile isn't loaded. */
export const knownPointsBalance = (state: RootState) =>
  isEmptyRecord(rewardsPoints(state)) ? undefined : pointsBalance(state);
/** The content that explains how customers can earn points. Editors write this content. */
export const earnPointsInfo = (state: RootState) => userRewards(state).earnPointsInfo ?? NO_ITEMS;
/** Changes of the customer's points, such as the points earned by an order. */
export const pointsActivity = (state: RootState) => userRewards(state).pointsActivity ?? NO_ITEMS;

/** The customer's tier and the next tier in `ZAQ`'s loyalty program. The prefix `NKV_` stands for this program. */
export const NKV_tierInformation = (state: RootState): TierInformation =>
  rewardsPoints(state).tierInformation ?? NO_FIELDS;
/** The customer's present tier in `ZAQ`'s loyalty program (`NKV_`). An empty record if the tier is unknown. */
export const NKV_currentTierInfo = (state: RootState): LoyaltyTier =>
  NKV_tierInformation(state).tierStatus ?? NO_FIELDS;
/** The customer's next tier in `ZAQ`'s loyalty program (`NKV_`). An empty record if no next tier is known. */
export const NKV_nextTierInfo = (state: RootState): LoyaltyTier => NKV_tierInformation(state).nextTier ?? NO_FIELDS;
/** The codes and names of the tiers in `ZAQ`'s loyalty program (`NKV_`). */
export const NKV_tierConfiguration = (state: RootState): NonNullable<LoyaltyProfile['tierConfiguration']> =>
  rewardsPoints(state).tierConfiguration ?? NO_FIELDS;

/** The tier with this code in `ZAQ`'s loyalty program (`NKV_`), or `undefined` if the code is unknown. */
export const NKV_getTierFromConfigurationByCode = memoizeByArguments(
  (code?: string) => (state) => NKV_tierConfiguration(state).tiers?.find((tier) => tier.code === code),
);

/** The name of the tier with this code in `ZAQ`'s loyalty program (`NKV_`), or "" if the code is unknown. */
export const NKV_getTierNameFromConfigurationByCode = memoizeByArguments(
  (code?: string) => (state) => NKV_getTierFromConfigurationByCode(code)(state)?.name ?? '',
);

/**
 * Each customer's present and previous tier, by customer id, because several customers can use the same phone. `NKV_`
 * means `ZAQ`'s loyalty program.
 */
export const NKV_userTierStatuses = (state: RootState): Record<string, TierHistory> =>
  userRewards(state).userTierStatuses ?? NO_FIELDS;

/**
 * One customer's present and previous tier in `ZAQ`'s loyalty program (`NKV_`). To get the tiers of all customers, use
 * `NKV_userTierStatuses`.
 */
export const NKV_customerTierStatuses = memoizeByArguments(
  (customerId: string) => (state) => NKV_userTierStatuses(state)[customerId] ?? NO_TIER_HISTORY,
);

/**
 * The customer's latest check-in at a restaurant to earn points. Check-ins for collecting an order are in
 * `order.checkedInOffline`.
 */
export const checkInData = (state: RootState): CheckInData => userRewards(state).checkInData ?? NO_FIELDS;
/** The day on which the customer last checked in at a restaurant to earn points. */
export const lastCheckInDate = (state: RootState) => checkInData(state).lastCheckInDate;

/**
 * The latest claim of a receipt's points: how the customer entered the claim number, and how many points they got.
 * Deleted when the customer closes the modal with the result.
 */
export const receiptClaimNumberData = (state: RootState): NonNullable<UserRewards['receiptClaimNumberData']> =>
  userRewards(state).receiptClaimNumberData ?? NO_FIELDS;
/** How the customer entered the latest receipt's claim number to request points, such as by scanning the QR code. */
export const claimNumberRequestType = (state: RootState) => receiptClaimNumberData(state).requestType;
/** The points that the customer got for the latest receipt, for example by scanning its QR code. */
export const earnedPointsAmount = (state: RootState) => receiptClaimNumberData(state).earnedPointsAmount ?? '0';
