import { Tier } from '../domain/enums/loyalty';
import type { GuestRewardsPageContent } from '../domain/records/loyaltyContent';
import { normalizeModalId } from '../rules/normalizeModalId';
import type { RootState } from '../store/RootState';
import { memoizeByArguments, NO_FIELDS } from './derive';

/**
 * Selectors for the content of the rewards page that guests see. For a customer's own rewards, use `coreSelect.user`.
 * `Nobix` doesn't use these selectors.
 */
export const rewards = {
  data: (state: RootState) => state.rewards,
  guestRewardsContent: (state: RootState): GuestRewardsPageContent => state.rewards.guestRewards ?? NO_FIELDS,
  loadedAt: (state: RootState) => state.rewards.loadedAt,
};

const modalOf = (tier: Tier) => (state: RootState) =>
  state.tierMemberModals.items?.find((modal) => modal.tier === tier);

/** Selectors for the modals that explain the tiers of the rewards program to members. */
export const tierMemberModals = {
  /** The whole slice. Its `items` also contain the modal that explains points. */
  data: (state: RootState) => state.tierMemberModals,
  getBaseTierMemberModal: modalOf(Tier.BASE),
  getEliteTierMemberModal: modalOf(Tier.ELITE),
};

/** Selectors for the messages of the rewards program, which the app opens as modals. */
export const communicationModal = {
  NKV_data: (state: RootState) => state.communicationModals,
  NKV_modals: (state: RootState) => state.communicationModals.items,
  NKV_customerModals: (state: RootState) => state.communicationModals.customerModals,
  NKV_shownSessionFlag: (state: RootState) => state.communicationModals.shownSessionFlag,
  /**
   * Several modals can have the id "adhoc". To find the right one, pass the result of `normalizeModalId`, which adds
   * the modal's dates.
   */
  NKV_getCommunicationModalById: memoizeByArguments(
    (id?: string) => (state) =>
      state.communicationModals.items?.find((modal) => modal.id === id || normalizeModalId(modal) === id),
  ),
  NKV_shownModals: memoizeByArguments(
    (customerId: string) => (state) => state.communicationModals.customerModals?.[customerId]?.shownModals,
  ),
};

/**
 * An object with a selector for the content of the modal that opens after customers redeem points for a certificate.
 */
export const redeemPointsModal = { NKV_getRedeemPointsModal: (state: RootState) => state.redeemPointsModal.items };

/**
 * Selectors for the groups of events and merchandise ("experiences") on the rewards page. `NKV_` stands for `ZAQ`'s
 * loyalty program.
 */
export const experienceBlocks = {
  NKV_experienceBlocks: (state: RootState) => state.experienceBlocks,
  NKV_getExperienceBlockById: memoizeByArguments(
    (id?: string) => (state) => state.experienceBlocks.find((block) => block.id === id),
  ),
};
