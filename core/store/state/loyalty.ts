import type { RewardsCategory } from '../../domain/records/loyalty';
import type {
  CommunicationModalContent,
  GuestRewardsPageContent,
  RedeemPointsContent,
  TierModalContent,
} from '../../domain/records/loyaltyContent';
import type { LoadedAt } from '../../domain/records/menu';

/** The page for guests. The customer's own rewards are in `UserRewards`. */
export type GuestRewardsState = { guestRewards: GuestRewardsPageContent; loadedAt?: LoadedAt };

export const rewardsInitialState: GuestRewardsState = { guestRewards: {} };
export const rewardsCatalogInitialState: { rewardsCategories: RewardsCategory[] } = { rewardsCategories: [] };
export const tierMemberInitialState: { items: TierModalContent[] } = { items: [] };
export const redeemPointsModalInitialState: { items: RedeemPointsContent[] } = { items: [] };

/** `variables` contains the codes of the certificates that the modal was about, if any. */
export type ShownModal = { type: string; variables: string[] };

export type CommunicationModalsState = {
  items: CommunicationModalContent[];
  /** By customer id, oldest first. Earlier versions of the app have stored only a modal's type, as a string. */
  customerModals: Record<string, { shownModals: (ShownModal | string)[] }>;
  /** If true, the app shows no other modal from `items` until the next start or sign-out. */
  shownSessionFlag: boolean;
};

export const communicationModalsInitialState: CommunicationModalsState = {
  items: [],
  customerModals: {},
  shownSessionFlag: false,
};
