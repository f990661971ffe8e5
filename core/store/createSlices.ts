import type { CoreApi } from '../api/createCoreApi';
import { appSlice, appUpdateBannerSlice } from './slices/app';
import { createBagSlice } from './slices/bag';
import { createGlobalAlertBannerSlice, createPromotionBannerSlice, headerAlertBannerSlice } from './slices/banners';
import { createCheckoutSlice } from './slices/checkout';
import { createApplicationConfigSlice, remoteConfig } from './slices/configuration';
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
} from './slices/content';
import { deeplinkSlice } from './slices/deeplink';
import { createDeferredPromoCodeSlice } from './slices/deferredPromoCode';
import { createFavoriteItemSlice, createFavoriteLocationSlice } from './slices/favorites';
import { createGeolocationSlice } from './slices/geolocation';
import { createCommunicationModalsSlice, createGuestRewardsSlice, createRewardsCatalogSlice } from './slices/loyalty';
import { createMenuSlice } from './slices/menu';
import { createOrderSlice } from './slices/order';
import { createPaymentSlice } from './slices/payment';
import { createSearchLocationSlice, createStoreListSlice } from './slices/storeData';
import { createSuggestedSellSlice } from './slices/suggestedSell';
import { createTallySlice } from './slices/tally';
import { createUserSlice } from './slices/userData';

export const createSlices = (queryApi: CoreApi) => ({
  menu: createMenuSlice(queryApi),
  bag: createBagSlice(queryApi),
  deferredPromoCode: createDeferredPromoCodeSlice(queryApi),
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
