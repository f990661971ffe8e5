import { initialState } from './initialState';
import type { CombinedState } from './StoreState';

/**
 * The slices that the app can load again from the servers: the menu, the store lists and the content. Don't add a slice
 * that contains what the customer has chosen or entered, because it would be lost.
 */
const SERVER_DATA_SLICES = [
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
  ...Object.fromEntries(SERVER_DATA_SLICES.map((name) => [name, initialState[name]])),
  // Delete the modals, but keep which of them each customer has seen, because only the phone stores this.
  communicationModals: { ...state.communicationModals, items: [] },
});
