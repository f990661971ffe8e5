import type { CoreApi } from '../api/createCoreApi';
import { appSlice, appUpdateBannerSlice } from './sections/app';
import { createBagSlice } from './sections/bag';
import { createGlobalAlertBannerSlice, createPromotionBannerSlice, headerAlertBannerSlice } from './sections/banners';
import { createCheckoutSlice } from './sections/checkout';
import { createApplicationConfigSlice, remoteConfig } from './sections/configuration';
import {
  createAppIngredientsPdfSlice,
  createCaloriesLegalSlice,
  createConstantsSlice,
  createExperienceBlocksSlice,
  createExploreMoreSlice,
  createHomeMainBannerSlice,
  createNationalPromotionsSlice,
  createRedeemPointsModalSlice,
  createSignUpBannerSlice,
  createTierMemberSlice,
  createWhatsNewSlice,
} from './sections/content';
import { deeplinkSlice } from './sections/deeplink';
import { createFavoriteItemSlice, createFavoriteLocationSlice } from './sections/favorites';
import { createGeolocationSlice } from './sections/geolocation';
import { createCommunicationModalsSlice, createGuestRewardsSlice, createRewardsCatalogSlice } from './sections/loyalty';
import { createMenuSlice } from './sections/menu';
import { createOrderSlice } from './sections/order';
import { createPaymentSlice } from './sections/payment';
import { createSearchLocationSlice, createStoreListSlice } from './sections/storeData';
import { createSuggestedSellSlice } from './sections/suggestedSell';
import { createTallySlice } from './sections/tally';
import { createUserSlice } from './sections/userData';
import { createWaitingPromoCodeSlice } from './sections/waitingPromoCode';

/** A section's state lives under its `name`, which for five of them is not their key here. */
export const createSlices = (queryApi: CoreApi) => ({
  menu: createMenuSlice(queryApi),
  bag: createBagSlice(queryApi),
  waitingPromoCode: createWaitingPromoCodeSlice(queryApi),
  geolocation: createGeolocationSlice(queryApi),
  userData: createUserSlice(queryApi),
  storeData: createStoreListSlice(queryApi),
  tally: createTallySlice(queryApi),
  payment: createPaymentSlice(queryApi),
  order: createOrderSlice(queryApi),
  appIngredientsPdf: createAppIngredientsPdfSlice(queryApi),
  suggestedSell: createSuggestedSellSlice(queryApi),
  rewardsCatalog: createRewardsCatalogSlice(queryApi),
  rewards: createGuestRewardsSlice(queryApi),
  remoteConfig,
  checkout: createCheckoutSlice(queryApi),
  promotionBanner: createPromotionBannerSlice(queryApi),
  exploreMore: createExploreMoreSlice(queryApi),
  whatsNew: createWhatsNewSlice(queryApi),
  homeMainBanner: createHomeMainBannerSlice(queryApi),
  app: appSlice,
  deeplink: deeplinkSlice,
  applicationConfig: createApplicationConfigSlice(queryApi),
  globalAlertBanner: createGlobalAlertBannerSlice(queryApi),
  headerAlertBanner: headerAlertBannerSlice,
  caloriesLegal: createCaloriesLegalSlice(queryApi),
  favoriteLocation: createFavoriteLocationSlice(queryApi),
  favoriteItem: createFavoriteItemSlice(queryApi),
  searchLocation: createSearchLocationSlice(queryApi),
  signUpBanner: createSignUpBannerSlice(queryApi),
  nationalPromotions: createNationalPromotionsSlice(queryApi),
  constants: createConstantsSlice(queryApi),
  tierMember: createTierMemberSlice(queryApi),
  communicationModals: createCommunicationModalsSlice(queryApi),
  experienceBlocks: createExperienceBlocksSlice(queryApi),
  redeemPointsModal: createRedeemPointsModalSlice(queryApi),
  appUpdateBannerSlice,
});

export type Slices = ReturnType<typeof createSlices>;
