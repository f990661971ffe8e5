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

/** Resets the data that the app can load again. Used after a crash, because this data may have caused it. */
export const withoutServerData = (state: CombinedState): CombinedState => ({
  ...state,
  ...Object.fromEntries(SERVER_DATA_SLICES.map((name) => [name, initialState[name]])),
  // Delete the modals, but keep the list of those that each customer has seen, because the servers don't have this
  // list.
  communicationModals: { ...state.communicationModals, items: [] },
});
