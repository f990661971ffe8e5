import type { LoyaltyProfile, LoyaltyTier, TierInformation } from '../../domain/records/loyalty';
import { isEmptyRecord } from '../../rules/values/isRecord';
import type { RootState } from '../../store/RootState';
import type { CheckInData, TierHistory, UserRewards } from '../../store/state/userData';
import { memoizeByArguments, NO_FIELDS, NO_ITEMS } from '../derive';

const NO_TIER_HISTORY: TierHistory = { previousStatus: undefined, currentStatus: undefined };

export const userRewards = (state: RootState): UserRewards => state.userData.userRewards ?? NO_FIELDS;

/** Contains the points and the tier. */
export const rewardsPoints = (state: RootState): LoyaltyProfile => userRewards(state).rewardsPoints ?? NO_FIELDS;
export const pointsBalance = (state: RootState) => rewardsPoints(state).pointsBalance ?? 0;
/** `undefined` if the loyalty profile isn't loaded. */
export const knownPointsBalance = (state: RootState) =>
  isEmptyRecord(rewardsPoints(state)) ? undefined : pointsBalance(state);
export const earnPointsInfo = (state: RootState) => userRewards(state).earnPointsInfo ?? NO_ITEMS;
/** Changes of the customer's points, such as the points earned by an order. */
export const pointsActivity = (state: RootState) => userRewards(state).pointsActivity ?? NO_ITEMS;

export const NKV_tierInformation = (state: RootState): TierInformation =>
  rewardsPoints(state).tierInformation ?? NO_FIELDS;
/** An empty record if the tier is unknown. */
export const NKV_currentTierInfo = (state: RootState): LoyaltyTier =>
  NKV_tierInformation(state).tierStatus ?? NO_FIELDS;
/** An empty record if no next tier is known. */
export const NKV_nextTierInfo = (state: RootState): LoyaltyTier => NKV_tierInformation(state).nextTier ?? NO_FIELDS;
/** The codes and names of all tiers. */
export const NKV_tierConfiguration = (state: RootState): NonNullable<LoyaltyProfile['tierConfiguration']> =>
  rewardsPoints(state).tierConfiguration ?? NO_FIELDS;

/** `undefined` if the code is unknown. */
export const NKV_getTierFromConfigurationByCode = memoizeByArguments(
  (code?: string) => (state) => NKV_tierConfiguration(state).tiers?.find((tier) => tier.code === code),
);

/** "" if the code is unknown. */
export const NKV_getTierNameFromConfigurationByCode = memoizeByArguments(
  (code?: string) => (state) => NKV_getTierFromConfigurationByCode(code)(state)?.name ?? '',
);

/** By customer id, because several customers can use the same phone. */
export const NKV_userTierStatuses = (state: RootState): Record<string, TierHistory> =>
  userRewards(state).userTierStatuses ?? NO_FIELDS;

export const NKV_customerTierStatuses = memoizeByArguments(
  (customerId: string) => (state) => NKV_userTierStatuses(state)[customerId] ?? NO_TIER_HISTORY,
);

/** The latest check-in to earn points. Check-ins for collecting an order are in `order.checkedInOffline`. */
export const checkInData = (state: RootState): CheckInData => userRewards(state).checkInData ?? NO_FIELDS;
export const lastCheckInDate = (state: RootState) => checkInData(state).lastCheckInDate;

/** The latest claim of a receipt's points. Deleted when the customer closes the modal with the result. */
export const receiptClaimNumberData = (state: RootState): NonNullable<UserRewards['receiptClaimNumberData']> =>
  userRewards(state).receiptClaimNumberData ?? NO_FIELDS;
/** How the customer entered the receipt's claim number, such as by scanning the QR code. */
export const claimNumberRequestType = (state: RootState) => receiptClaimNumberData(state).requestType;
export const earnedPointsAmount = (state: RootState) => receiptClaimNumberData(state).earnedPointsAmount ?? '0';
