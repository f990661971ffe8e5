/*
 * Turns points activity entries into the texts and rows that the history and the details screen
 * show. These are plain functions without state, and `pointsRows` builds its values with
 * `signedPoints`.
 */
import { ERewardsActivityType, inZone, type PointsActivityEntry } from '@corvane/core';
import { t } from '../../../locales/t';
import { formatPoints } from '../../../utils/texts/formatPoints';
import { ordinalOf } from '../../../utils/time/formatInZone';

export const EActivityModelNames: Record<ERewardsActivityType, string> = {
  [ERewardsActivityType.ADJUSTMENT]: 'Adjustment',
  [ERewardsActivityType.BASE_EARN]: 'Order',
  [ERewardsActivityType.CERTIFICATE_REDEMPTION]: 'Redeemed Reward',
  [ERewardsActivityType.CANCELLED_CERTIFICATE]: 'Canceled Reward',
  [ERewardsActivityType.BONUS]: 'Bonus',
  [ERewardsActivityType.EXPIRED]: 'Points Expired',
};

/**
 * 120 gets the prefix "+", while 0 and negative numbers get none. Missing points count as 0.
 */
export const signedPoints = (points = 0) =>
  t('torchingRewards.pointsActivity.cardPoint', { points: `${points > 0 ? '+' : ''}${formatPoints(points)}` });

/** Returns, for example, "March 7th, 2024 at 6:05 PM", in the phone's time zone. */
export function formatOrderDate(createdDate = ''): string {
  const time = inZone(createdDate);
  // The ordinal stands in quotes so that Luxon copies it; unquoted, the "t" and "h" of "7th" would
  // be read as format tokens. A date that can't be parsed gives an empty text.
  return time.isValid ? time.toFormat(`MMMM '${ordinalOf(time.day)}', yyyy 'at' h:mm a`) : '';
}

/**
 * `||` makes a total of 0 fall back to the details as well: amounts of 100, 20 and none add up to
 * 120.
 */
export const totalPointsOf = ({ points, pointsDetails = [] }: PointsActivityEntry) =>
  points || pointsDetails.reduce((sum, { amount }) => sum + (amount ?? 0), 0);

/**
 * Types not listed rank 0, so the order is other earnings, then the tier bonus, then other
 * bonuses.
 */
const RANKS: Partial<Record<string, number>> = { TIER_BONUS: 1, BONUS: 2 };
const rankOf = ({ type }: { type: string }) => RANKS[type] ?? 0;

export function pointsRows({ pointsDetails = [] }: PointsActivityEntry, tierNames: { base: string; elite: string }) {
  const names: Partial<Record<string, string>> = { BASE: tierNames.base, TIER_BONUS: tierNames.elite };

  // `filter` drops rows of 0 and returns a new array, so the in-place `sort` leaves the entry's
  // own list untouched.
  return pointsDetails
    .filter(({ amount }) => amount)
    .sort((a, b) => rankOf(a) - rankOf(b))
    .map(({ type, amount }) => {
      // A type without a tier name is made readable: "EXTRA_POINTS" becomes "Extra points".
      const words = (names[type] ?? type).replaceAll('_', ' ');
      const points = words.charAt(0).toUpperCase() + words.slice(1).toLowerCase();
      const key = type === 'TIER_BONUS' ? 'bonusCardPoint' : 'cardPoint';
      return { label: t(`torchingRewards.pointsActivity.${key}`, { points }), value: signedPoints(amount) };
    });
}
