import type { LoyaltyProfile, TierInformation, TierStatus } from '../../domain/records/loyalty';
import { isEmptyRecord } from '../../rules/values/isRecord';
import type { RootState } from '../../store/RootState';
import type { CheckInData, TierHistory, UserRewards } from '../../store/state/userData';
import { memoizeByArguments, NO_FIELDS, NO_ITEMS } from '../derive';

const NO_TIER_HISTORY: TierHistory = { previousStatus: undefined, currentStatus: undefined };

/** The complete state of the rewards: offers, certificates, points, tiers and check-in. */
export const userRewards = (state: RootState): UserRewards => state.userData.userRewards ?? NO_FIELDS;

/** The loyalty profile, with the points and the tier. To get only the points, use `pointsBalance`. */
export const rewardsPoints = (state: RootState): LoyaltyProfile => userRewards(state).rewardsPoints ?? NO_FIELDS;
export const pointsBalance = (state: RootState) => rewardsPoints(state).pointsBalance ?? 0;
/** The points balance, or `undefined` until the loyalty profile is loaded. */
export const knownPointsBalance = (state: RootState) =>
  isEmptyRecord(rewardsPoints(state)) ? undefined : pointsBalance(state);
/** Explains how customers can earn points. Editors write this content. */
export const earnPointsInfo = (state: RootState) => userRewards(state).earnPointsInfo ?? NO_ITEMS;
/** The changes of the customer's points, such as the points earned by an order. */
export const pointsActivity = (state: RootState) => userRewards(state).pointsActivity ?? NO_ITEMS;

// Selectors that begin with `NKV_` select the tiers of `ZAQ`'s loyalty program.
export const NKV_tierInformation = (state: RootState): TierInformation =>
  rewardsPoints(state).tierInformation ?? NO_FIELDS;
export const NKV_currentTierInfo = (state: RootState): TierStatus => NKV_tierInformation(state).tierStatus ?? NO_FIELDS;
export const NKV_nextTierInfo = (state: RootState): TierStatus => NKV_tierInformation(state).nextTier ?? NO_FIELDS;
/** The codes and names of all tiers in the loyalty program. */
export const NKV_tierConfiguration = (state: RootState): NonNullable<LoyaltyProfile['tierConfiguration']> =>
  rewardsPoints(state).tierConfiguration ?? NO_FIELDS;

export const NKV_getTierFromConfigurationByCode = memoizeByArguments(
  (code?: string) => (state) => NKV_tierConfiguration(state).tiers?.find((tier) => tier.code === code),
);

export const NKV_getTierNameFromConfigurationByCode = memoizeByArguments(
  (code?: string) => (state) => NKV_getTierFromConfigurationByCode(code)(state)?.name ?? '',
);

/** The present and the previous tier, by customer id, because several customers can use the same phone. */
export const NKV_userTierStatuses = (state: RootState): Record<string, TierHistory> =>
  userRewards(state).userTierStatuses ?? NO_FIELDS;

/** The present and the previous tier of a customer in `ZAQ`'s loyalty program. */
export const NKV_customerTierStatuses = memoizeByArguments(
  (customerId: string) => (state) => NKV_userTierStatuses(state)[customerId] ?? NO_TIER_HISTORY,
);

/** The customer's latest check-in for the rewards program. It has nothing to do with the pickup of an order. */
export const checkInData = (state: RootState): CheckInData => userRewards(state).checkInData ?? NO_FIELDS;
export const lastCheckInDate = (state: RootState) => checkInData(state).lastCheckInDate;

/** How the customer has last claimed the points of a receipt, and how many points it has earned. */
export const receiptClaimNumberData = (state: RootState): NonNullable<UserRewards['receiptClaimNumberData']> =>
  userRewards(state).receiptClaimNumberData ?? NO_FIELDS;
/** How the customer has claimed the points of a receipt, such as by scanning it. */
export const claimNumberRequestType = (state: RootState) => receiptClaimNumberData(state).requestType;
/** The points that the last claimed receipt has earned. */
export const earnedPointsAmount = (state: RootState) => receiptClaimNumberData(state).earnedPointsAmount ?? '0';
