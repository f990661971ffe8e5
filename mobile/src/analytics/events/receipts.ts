import { EConfirmationModalVariant } from '@corvane/core';
import { createEventLogger } from '../logAnalyticsEvent';
import { ANALYTICS_EVENTS } from '../vocabulary/eventNames';
import { RewardEngagementTypes, RewardPlacementTypes, ScanReceiptErrors } from '../vocabulary/rewardValues';

const claimStep = (name: string, action: string) =>
  createEventLogger(name, { event_action: action, event_category: 'rewards' });
const scanReceipt = claimStep(ANALYTICS_EVENTS.REWARDS_SCAN_RECEIPT, 'scan receipt');

/** The customer wants to earn points with the receipt's claim number. */
export const logEarnMorePoints = claimStep(ANALYTICS_EVENTS.REWARDS_CLAIM, 'earn more points');
/** The customer wants to earn points with the receipt's details, such as its date and total. */
export const logEnterReceipt = claimStep(ANALYTICS_EVENTS.REWARDS_RECEIPT, 'enter receipt');
/** Despite its name, the receipt may also have been entered by hand. */
export const logScanReceipt = () => scanReceipt({ event_label: 'scan successful' });
/** The customer enters the receipt by hand. `logRewardScanFailure` logs the failure itself. */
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

/** Also for receipts that are entered by hand. */
export const logReceiptScanInitiation = (variant: EConfirmationModalVariant) =>
  rewardsPage({ reward_engagement: ENGAGEMENTS[variant].start });

/** Also for receipts that were entered by hand. */
export const logRewardScanSuccess = (pointsEarned: string, variant: EConfirmationModalVariant) =>
  rewardsPage({ reward_engagement: ENGAGEMENTS[variant].success, points_earned: pointsEarned });

/** Always reports "Claim number is invalid", whatever the error was. */
export const logRewardScanFailure = (_error: unknown, variant: EConfirmationModalVariant) =>
  rewardsPage({ reward_engagement: ENGAGEMENTS[variant].failure, error_message: ScanReceiptErrors.SCAN_ERROR_INVALID });
