import type { RewardsCategory } from '../../domain/records/loyalty';
import type {
  CommunicationModalContent,
  GuestRewardsPageContent,
  RedeemPointsContent,
  TierModalContent,
} from '../../domain/records/loyaltyContent';
import type { LoadedAt } from '../../domain/records/menu';

/** The content of the rewards page for guests. The customer's own rewards are in `UserRewards`. */
export type GuestRewardsState = { guestRewards: GuestRewardsPageContent; loadedAt?: LoadedAt };

/** The initial state of the slice `rewards`, which only contains the rewards page for guests. */
export const rewardsInitialState: GuestRewardsState = { guestRewards: {} };
export const rewardsCatalogInitialState: { rewardsCategories: RewardsCategory[] } = { rewardsCategories: [] };
/**
 * The initial state of the slice `tierMemberModals`: modals about the rewards program's tiers and points, with no
 * content loaded yet.
 */
export const tierMemberInitialState: { items: TierModalContent[] } = { items: [] };
/** The initial state of the modal that opens after the customer has spent points: no content is loaded yet. */
export const redeemPointsModalInitialState: { items: RedeemPointsContent[] } = { items: [] };

/**
 * A modal that the customer has seen. `variables` contains the codes of the certificates that the modal was about, if
 * any.
 */
export type ShownModal = { type: string; variables: string[] };

/** The modals that inform customers about the rewards program, and which of them each customer has seen. */
export type CommunicationModalsState = {
  items: CommunicationModalContent[];
  /**
   * The modals that each customer has seen, by customer id, oldest first. An entry from an earlier version of the app
   * is a string: the modal's type.
   */
  customerModals: Record<string, { shownModals: (ShownModal | string)[] }>;
  /**
   * True if a modal from `items` was shown since the app's start or the last sign-out. Then the app shows no second
   * one.
   */
  shownSessionFlag: boolean;
};

/** The initial state of the modals that inform customers about the rewards program: none is loaded or was shown yet. */
export const communicationModalsInitialState: CommunicationModalsState = {
  items: [],
  customerModals: {},
  shownSessionFlag: false,
};
