import { initialState } from './initialState';
import type { CombinedState } from './StoreState';

/**
 * The slices that contain only data from the servers: the menu, the store lists and the content. Nothing that the
 * customer has chosen or entered may be among them.
 */
const LOADED_AGAIN = [
  'menu',
  'storeData',
  'searchLocations',
  'rewards',
  'rewardsCatalog',
  'appIngredientsPdf',
  'caloriesLegal',
  'constants',
  'experienceBlocks',
  'exploreMore',
  'globalAlertBanner',
  'headerAlertBanner',
  'homeMainBanner',
  'nationalPromotions',
  'promotionBanner',
  'redeemPointsModal',
  'signUpBanner',
  'tierMemberModals',
  'whatsNew',
] as const;

export const withoutServerData = (state: CombinedState): CombinedState => ({
  ...state,
  ...Object.fromEntries(LOADED_AGAIN.map((name) => [name, initialState[name]])),
  // Only delete the modals. Which of them a customer has seen is stored only on the phone.
  communicationModals: { ...state.communicationModals, items: [] },
});
