import { initialState } from './initialState';
import type { CombinedState } from './StoreState';

/**
 * The slices to reset after a crash, because their data may have caused it. Only add slices that the app can load
 * again.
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

/**
 * Returns the state without the data that the app can load again. Used after a crash, because the crash may come from
 * this data.
 */
export const withoutServerData = (state: CombinedState): CombinedState => ({
  ...state,
  ...Object.fromEntries(SERVER_DATA_SLICES.map((name) => [name, initialState[name]])),
  // Delete only the modals' contents (`items`). Keep `customerModals`, because only the app knows which modals each
  // customer has seen.
  communicationModals: { ...state.communicationModals, items: [] },
});
