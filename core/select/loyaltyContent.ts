import { Tier } from '../domain/enums/loyalty';
import type { GuestRewardsPageContent } from '../domain/records/loyaltyContent';
import { normalizeModalId } from '../rules/normalizeModalId';
import type { RootState } from '../store/RootState';
import { memoizeByArguments, NO_FIELDS } from './derive';

/** The rewards page that guests see. For a customer's own rewards, use `coreSelect.user`. */
export const rewards = {
  data: (state: RootState) => state.rewards,
  guestRewardsContent: (state: RootState): GuestRewardsPageContent => state.rewards.guestRewards ?? NO_FIELDS,
  loadedAt: (state: RootState) => state.rewards.loadedAt,
};

const modalOf = (tier: Tier) => (state: RootState) =>
  state.tierMemberModals.items?.find((modal) => modal.tier === tier);

/** The modals that explain the tiers of the rewards program. */
export const tierMemberModals = {
  /** Also contains the modal that explains points. */
  data: (state: RootState) => state.tierMemberModals,
  getBaseTierMemberModal: modalOf(Tier.BASE),
  getEliteTierMemberModal: modalOf(Tier.ELITE),
};

/** The messages of the rewards program. */
export const communicationModal = {
  NKV_data: (state: RootState) => state.communicationModals,
  NKV_modals: (state: RootState) => state.communicationModals.items,
  NKV_customerModals: (state: RootState) => state.communicationModals.customerModals,
  NKV_shownSessionFlag: (state: RootState) => state.communicationModals.shownSessionFlag,
  /** Pass the result of `normalizeModalId`, because several modals can have the id "adhoc". */
  NKV_getCommunicationModalById: memoizeByArguments(
    (id?: string) => (state) =>
      state.communicationModals.items?.find((modal) => modal.id === id || normalizeModalId(modal) === id),
  ),
  NKV_shownModals: memoizeByArguments(
    (customerId: string) => (state) => state.communicationModals.customerModals?.[customerId]?.shownModals,
  ),
};

/** Opens after customers redeem points for a certificate. */
export const redeemPointsModal = { NKV_getRedeemPointsModal: (state: RootState) => state.redeemPointsModal.items };

/** Events and merchandise on the rewards page. */
export const experienceBlocks = {
  NKV_experienceBlocks: (state: RootState) => state.experienceBlocks,
  NKV_getExperienceBlockById: memoizeByArguments(
    (id?: string) => (state) => state.experienceBlocks.find((block) => block.id === id),
  ),
};
