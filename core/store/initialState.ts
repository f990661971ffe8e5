import { appInitialState, appUpdateBannerInitialState } from './state/app';
import { applicationConfigInitialState } from './state/applicationConfig';
import { bagInitialState, deferredPromoCodeInitialState } from './state/bag';
import { checkoutInitialState } from './state/checkout';
import {
  appIngredientsPdfInitialState,
  caloriesLegalInitialState,
  constantsState,
  experienceBlocksInitialState,
  exploreMoreState,
  globalAlertBannerState,
  headerAlertBannerState,
  homeMainBannerInitialState,
  nationalPromotionsState,
  promotionBannerInitialState,
  signUpBannerInitialState,
  suggestedSellInitialState,
  whatsNewInitialState,
} from './state/content';
import { deeplinkInitialState } from './state/deeplink';
import { favoriteItemsInitialState, favoriteLocationInitialState } from './state/favorites';
import { geolocationInitialState } from './state/geolocation';
import { loadingInitialState } from './state/loading';
import { loadsInitialState } from './state/loads';
import {
  communicationModalsInitialState,
  redeemPointsModalInitialState,
  rewardsCatalogInitialState,
  rewardsInitialState,
  tierMemberInitialState,
} from './state/loyalty';
import { menuInitialState } from './state/menu';
import { orderInitialState } from './state/order';
import { paymentInitialState } from './state/payment';
import { remoteConfigInitialState } from './state/remoteConfig';
import { searchLocationInitialState, storeDataInitialState } from './state/storeData';
import { tallyInitialState } from './state/tally';
import { userDataInitialState } from './state/userData';

export const initialState = {
  menu: menuInitialState,
  bag: bagInitialState,
  waitingPromoCode: deferredPromoCodeInitialState,
  geolocation: geolocationInitialState,
  loading: loadingInitialState,
  loads: loadsInitialState,
  userData: userDataInitialState,
  storeData: storeDataInitialState,
  tally: tallyInitialState,
  payment: paymentInitialState,
  order: orderInitialState,
  appIngredientsPdf: appIngredientsPdfInitialState,
  suggestedSell: suggestedSellInitialState,
  rewardsCatalog: rewardsCatalogInitialState,
  rewards: rewardsInitialState,
  remoteConfig: remoteConfigInitialState,
  checkout: checkoutInitialState,
  promotionBanner: promotionBannerInitialState,
  exploreMore: exploreMoreState,
  whatsNew: whatsNewInitialState,
  homeMainBanner: homeMainBannerInitialState,
  app: appInitialState,
  deeplink: deeplinkInitialState,
  applicationConfig: applicationConfigInitialState,
  globalAlertBanner: globalAlertBannerState,
  headerAlertBanner: headerAlertBannerState,
  caloriesLegal: caloriesLegalInitialState,
  favoriteLocations: favoriteLocationInitialState,
  favoriteItems: favoriteItemsInitialState,
  searchLocations: searchLocationInitialState,
  signUpBanner: signUpBannerInitialState,
  nationalPromotions: nationalPromotionsState,
  constants: constantsState,
  tierMemberModals: tierMemberInitialState,
  communicationModals: communicationModalsInitialState,
  experienceBlocks: experienceBlocksInitialState,
  redeemPointsModal: redeemPointsModalInitialState,
  appUpdateBanner: appUpdateBannerInitialState,
};
