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
/** The contents of modals about the rewards program, such as its tiers, before they are loaded. */
export const tierMemberInitialState: { items: TierModalContent[] } = { items: [] };
export const redeemPointsModalInitialState: { items: RedeemPointsContent[] } = { items: [] };

/** A modal that the customer has seen. If it was about certificates, `variables` contains their codes. */
export type ShownModal = { type: string; variables: string[] };

/** The modals that inform customers about the rewards program, and which of them each customer has seen. */
export type CommunicationModalsState = {
  items: CommunicationModalContent[];
  /**
   * The modals that each customer has seen, by customer id, oldest first. A string is the modal's type, as earlier
   * versions of the app stored it.
   */
  customerModals: Record<string, { shownModals: (ShownModal | string)[] }>;
  /**
   * True if a modal about the rewards program was shown since the app's start or the last sign-out. Then the app shows
   * no other one.
   */
  shownSessionFlag: boolean;
};

export const communicationModalsInitialState: CommunicationModalsState = {
  items: [],
  customerModals: {},
  shownSessionFlag: false,
};
