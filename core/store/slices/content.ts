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

/**
 * Returns a function that creates a slice for one part of the content. `take` picks this part from the response. If it
 * returns `undefined`, the slice keeps its value.
 */
const contentSliceCreator =
  <Name extends string, State>(
    name: Name,
    initialState: State,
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

export const createSignUpBannerSlice = contentSliceCreator('signUpBanner', signUpBannerInitialState, (content) => ({
  signUpBanner: content.signUpBanner,
}));

export const createTierMemberSlice = contentSliceCreator('tierMemberModals', tierMemberInitialState, (content) => ({
  items: content.tierMemberStatus?.items ?? [],
}));

export const createRedeemPointsModalSlice = contentSliceCreator(
  'redeemPointsModal',
  redeemPointsModalInitialState,
  (content) => ({ items: content.redeemPointsModal?.items ?? [] }),
);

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

/** Stores the values that editors maintain for the app, by group and key. */
export const createConstantsSlice = contentSliceCreator('constants', constantsState, (content) => ({
  ...constantsState,
  constantsContents: getContentfulConstants(content.constants?.data ?? []),
}));
