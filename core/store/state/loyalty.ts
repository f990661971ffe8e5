import type { RewardsCategory } from '../../domain/records/loyalty';
import type {
  CommunicationModalContent,
  GuestRewardsPageContent,
  RedeemPointsContent,
  TierModalContent,
} from '../../domain/records/loyaltyContent';
import type { LoadedAt } from '../../domain/records/menu';

export type RewardsState = { guestRewards: GuestRewardsPageContent; loadedAt?: LoadedAt };

export const rewardsInitialState: RewardsState = { guestRewards: {} };
export const rewardsCatalogInitialState: { rewardsCategories: RewardsCategory[] } = { rewardsCategories: [] };
export const tierMemberInitialState: { items: TierModalContent[] } = { items: [] };
export const redeemPointsModalInitialState: { items: RedeemPointsContent[] } = { items: [] };

export type ShownModal = { type: string; variables: string[] };

export type CommunicationModalsState = {
  items: CommunicationModalContent[];
  /** By customer id, oldest first. Earlier versions of the app stored only the types. */
  customerModals: Record<string, { shownModals: (ShownModal | string)[] }>;
  /** A modal has been shown in this run. */
  shownSessionFlag: boolean;
};

export const communicationModalsInitialState: CommunicationModalsState = {
  items: [],
  customerModals: {},
  shownSessionFlag: false,
};
