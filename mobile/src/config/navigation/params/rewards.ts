import type { ERewardsOption } from '../../constants/rewards';

type RewardsHomeParams = { activeTab?: ERewardsOption } | undefined;

export type RewardsRouteParams = {
  USER_REWARDS: RewardsHomeParams;
  GUEST_USER_REWARDS: RewardsHomeParams;
  COMMUNICATION_MODAL: { modalId: string };
};
