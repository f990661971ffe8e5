import { EConfirmationModalVariant } from '@corvane/core';
import { createEventLogger } from '../logAnalyticsEvent';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import { RewardEngagementTypes, RewardPlacementTypes, ScanReceiptErrors } from '../vocabulary/rewardValues';

const claimStep = (name: string, action: string) =>
  createEventLogger(name, { event_action: action, event_category: 'rewards' });
const scanReceipt = claimStep(ANALYTICS_EVENTS.REWARDS_SCAN_RECEIPT, 'scan receipt');

/** Logs that the customer claims the points of a receipt by entering its claim number. */
export const logEarnMorePoints = claimStep(ANALYTICS_EVENTS.REWARDS_CLAIM, 'earn more points');
/** Logs that the customer claims the points of a receipt by entering its details, such as its date and total. */
export const logEnterReceipt = claimStep(ANALYTICS_EVENTS.REWARDS_RECEIPT, 'enter receipt');
/**
 * Logs that the customer has closed the message about earned points. Despite the name, the receipt may also have been
 * entered by hand.
 */
export const logScanReceipt = () => scanReceipt({ event_label: 'scan successful' });
/**
 * Logs that the customer wants to enter a receipt by hand after its scan has failed. `logRewardScanFailure` logs the
 * failure itself.
 */
export const logScanFailed = () => scanReceipt({ event_label: 'manually enter receipt' });

const BY_HAND = {
  start: RewardEngagementTypes.SCAN_MANUAL_ENTRY,
  success: RewardEngagementTypes.SCAN_MANUAL_ENTRY_SUCCESS,
  failure: RewardEngagementTypes.SCAN_MANUAL_ENTRY_FAILURE,
};

const ENGAGEMENTS: Record<EConfirmationModalVariant, typeof BY_HAND> = {
  [EConfirmationModalVariant.SCAN_QR_CODE]: {
    start: RewardEngagementTypes.SCAN_INITIATION,
    success: RewardEngagementTypes.SCAN_SUCCESS,
    failure: RewardEngagementTypes.SCAN_FAILURE,
  },
  [EConfirmationModalVariant.CLAIM_NUMBER]: BY_HAND,
  [EConfirmationModalVariant.RECEIPT_DETAILS]: BY_HAND,
};

const rewardsPage = createEventLogger(ANALYTICS_EVENTS.REWARDS, {
  reward_placement: RewardPlacementTypes.REWARDS_SCREEN,
});

/** Logs that the customer starts to claim points with a receipt, by a scan or by hand. */
export const logReceiptScanInitiation = (variant: EConfirmationModalVariant) =>
  rewardsPage({ reward_engagement: ENGAGEMENTS[variant].start });

/** Logs that a receipt has earned points, whether it was scanned or entered by hand. */
export const logRewardScanSuccess = (pointsEarned: string, variant: EConfirmationModalVariant) =>
  rewardsPage({ reward_engagement: ENGAGEMENTS[variant].success, points_earned: pointsEarned });

/**
 * Logs that the customer couldn't claim a receipt's points, whether the receipt was scanned or entered by hand. Always
 * reports "Claim number is invalid", whatever the error (`_error`) was.
 */
export const logRewardScanFailure = (_error: unknown, variant: EConfirmationModalVariant) =>
  rewardsPage({ reward_engagement: ENGAGEMENTS[variant].failure, error_message: ScanReceiptErrors.SCAN_ERROR_INVALID });
