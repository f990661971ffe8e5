import type { RewardsCategory } from '../../domain/records/loyalty';
import type {
  CommunicationModalContent,
  GuestRewardsPageContent,
  RedeemPointsContent,
  TierModalContent,
} from '../../domain/records/loyaltyContent';
import type { LoadedAt } from '../../domain/records/menu';

/** What the rewards page shows to guests. */
export type RewardsState = { guestRewards: GuestRewardsPageContent; loadedAt?: LoadedAt };

export const rewardsInitialState: RewardsState = { guestRewards: {} };
export const rewardsCatalogInitialState: { rewardsCategories: RewardsCategory[] } = { rewardsCategories: [] };
export const tierMemberInitialState: { items: TierModalContent[] } = { items: [] };
export const redeemPointsModalInitialState: { items: RedeemPointsContent[] } = { items: [] };

export type ShownModal = { type: string; variables: string[] };

export type CommunicationModalsState = {
  items: CommunicationModalContent[];
  /** The modals seen by each customer, by customer id, oldest first. Earlier versions stored only their types. */
  customerModals: Record<string, { shownModals: (ShownModal | string)[] }>;
  /** True if a modal was shown since the app's start or the last sign-out. Then the app shows no other modal. */
  shownSessionFlag: boolean;
};

export const communicationModalsInitialState: CommunicationModalsState = {
  items: [],
  customerModals: {},
  shownSessionFlag: false,
};
