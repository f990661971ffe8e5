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

/** Each slice stores one part of the app's content, such as a banner. */
const contentSliceCreator =
  <Name extends string, State>(
    name: Name,
    initialState: State,
    /** If the result is `undefined`, the slice keeps its value. */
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

export const createAppIngredientsPdfSlice = contentSliceCreator(
  'appIngredientsPdf',
  appIngredientsPdfInitialState,
  (content) => content.mobileAppIngredientsPdfV2,
);

export const createWhatsNewSlice = contentSliceCreator('whatsNew', whatsNewInitialState, (content) => content.whatsNew);

export const createExploreMoreSlice = contentSliceCreator(
  'exploreMore',
  exploreMoreState,
  (content) => content.exploreMore,
);

export const createCaloriesLegalSlice = contentSliceCreator(
  'caloriesLegal',
  caloriesLegalInitialState,
  (content) => content.caloriesLegal,
);

/** The content system's name for the featured deals on the rewards page. */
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

/** Invites guests to sign up after an order. */
export const createSignUpBannerSlice = contentSliceCreator('signUpBanner', signUpBannerInitialState, (content) => ({
  signUpBanner: content.signUpBanner,
}));

export const createTierMemberSlice = contentSliceCreator('tierMemberModals', tierMemberInitialState, (content) => ({
  items: content.tierMemberStatus?.items ?? [],
}));

/** Opens after a certificate was bought with points. */
export const createRedeemPointsModalSlice = contentSliceCreator(
  'redeemPointsModal',
  redeemPointsModalInitialState,
  (content) => ({ items: content.redeemPointsModal?.items ?? [] }),
);

/** Groups of events or merchandise on the rewards page. */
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

/** Despite the name, texts that editors can change. */
export const createConstantsSlice = contentSliceCreator('constants', constantsState, (content) => ({
  ...constantsState,
  constantsContents: getContentfulConstants(content.constants?.data ?? []),
}));
