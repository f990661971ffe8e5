import { createSlice } from '@reduxjs/toolkit';
import type { CoreApi } from '../../api/createCoreApi';
import type { AssembledContent, ConstantsGroup } from '../../domain/records/content';
import {
  appIngredientsPdfInitialState,
  caloriesLegalInitialState,
  constantsState,
  experienceBlocksInitialState,
  exploreMoreState,
  homeMainBannerInitialState,
  nationalPromotionsState,
  signUpBannerInitialState,
  whatsNewInitialState,
} from '../state/content';
import { redeemPointsModalInitialState, tierMemberInitialState } from '../state/loyalty';

/** Returns a function that creates a slice for one part of the app's content, such as a banner. */
const contentSliceCreator =
  <Name extends string, State>(
    name: Name,
    initialState: State,
    /**
     * Returns this slice's part of the loaded content, such as a banner. If the result is `undefined`, the slice keeps
     * its value.
     */
    take: (content: AssembledContent) => State | undefined,
  ) =>
  ({ endpoints }: CoreApi) =>
    createSlice({
      name,
      initialState,
      reducers: {},
      extraReducers: (builder) =>
        builder.addMatcher(
          endpoints.getAssembledData.matchFulfilled,
          (_state, { payload }) => take(payload) ?? undefined,
        ),
    });

/** Stores the link to the PDF about ingredients and nutrition. */
export const createAppIngredientsPdfSlice = contentSliceCreator(
  'appIngredientsPdf',
  appIngredientsPdfInitialState,
  (content) => content.mobileAppIngredientsPdfV2,
);

/** Stores the tiles of the "What's new" carousel on the home page. */
export const createWhatsNewSlice = contentSliceCreator('whatsNew', whatsNewInitialState, (content) => content.whatsNew);

/** Stores the tiles of the "Explore more" carousel on the home page. */
export const createExploreMoreSlice = contentSliceCreator(
  'exploreMore',
  exploreMoreState,
  (content) => content.exploreMore,
);

/** Stores the legal note about calories for the home page. */
export const createCaloriesLegalSlice = contentSliceCreator(
  'caloriesLegal',
  caloriesLegalInitialState,
  (content) => content.caloriesLegal,
);

/** Stores the featured deals of the rewards page, which the content system calls national promotions. */
export const createNationalPromotionsSlice = contentSliceCreator(
  'nationalPromotions',
  nationalPromotionsState,
  (content) => content.nationalPromotions,
);

export const createHomeMainBannerSlice = contentSliceCreator(
  'homeMainBanner',
  homeMainBannerInitialState,
  (content) => ({
    homeMainBanner: content.homeMainBanner,
  }),
);

/** Stores the banner that invites guests to sign up after an order. */
export const createSignUpBannerSlice = contentSliceCreator('signUpBanner', signUpBannerInitialState, (content) => ({
  signUpBanner: content.signUpBanner,
}));

/** Stores the content of the modals about the rewards program's tiers and the customer's points. */
export const createTierMemberSlice = contentSliceCreator('tierMemberModals', tierMemberInitialState, (content) => ({
  items: content.tierMemberStatus?.items ?? [],
}));

/** Stores the content of the modal that opens after a certificate was bought with points. */
export const createRedeemPointsModalSlice = contentSliceCreator(
  'redeemPointsModal',
  redeemPointsModalInitialState,
  (content) => ({ items: content.redeemPointsModal?.items ?? [] }),
);

/** Stores the "experience blocks": groups of events or merchandise that the rewards page presents to members. */
export const createExperienceBlocksSlice = contentSliceCreator(
  'experienceBlocks',
  experienceBlocksInitialState,
  (content) => content.experienceBlocks ?? [],
);

function getContentfulConstants(groups: (ConstantsGroup | null)[]) {
  const constants: Record<string, Record<string, string>> = {};
  for (const group of groups) {
    if (!group?.repeater) continue;
    const entries = group.repeater.map(({ key, value }) => [key, value]);
    constants[group.name] = { ...constants[group.name], ...Object.fromEntries(entries) };
  }
  return constants;
}

/** Stores the "constants", by group and key. These are texts that editors can change in the content system. */
export const createConstantsSlice = contentSliceCreator('constants', constantsState, (content) => ({
  ...constantsState,
  constantsContents: getContentfulConstants(content.constants?.data ?? []),
}));
