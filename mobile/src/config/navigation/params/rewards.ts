import type {
  BenefitsModalContent,
  EConfirmationModalVariant,
  EPushState,
  ExperienceModalContent,
  PointsActivityEntry,
  RedeemPointsContent,
  RewardDetails,
  RootState,
} from '@corvane/core';
import type { ERewardsOption } from '../../constants/rewards';

type RewardsHomeParams = { activeTab?: ERewardsOption } | undefined;

export type RewardsRouteParams = {
  USER_REWARDS: RewardsHomeParams;
  GUEST_USER_REWARDS: RewardsHomeParams;
  /** `description` is the name of the category to list. */
  REWARDS_LIST: { description?: string } | undefined;
  /** A selector, so that the screen rerenders when the reward's status changes. */
  REWARD_DETAILS: { selector?: (state: RootState) => RewardDetails; headerTitle?: string } | undefined;
  REWARDS_ACTIVITY_DETAILS: { data: PointsActivityEntry };
  REWARDS_RECEIPT_DETAILS_FLOW_CONFIRMATION_MODAL: { modalVariant: EConfirmationModalVariant; claimNumber: string };
  REDEEM_POINTS_MODAL: { modal: RedeemPointsContent; points?: number };
  TORCHING_REWARDS_STATUS_MODAL: { isBaseMember: boolean };
  MEMBER_BENEFIT_MODAL: { modal: BenefitsModalContent };
  EXPERIENCE_INFO_MODAL: { modal?: ExperienceModalContent; link: string };
  COMMUNICATION_MODAL: { modalId: string };
  REWARDS_PUSH_MODAL: { continueCompletion?: (state: EPushState) => void; notNowCompletion?: () => void } | undefined;
};
