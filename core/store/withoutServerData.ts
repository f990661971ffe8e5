import { initialState } from './initialState';
import type { CombinedState } from './StoreState';

/** The data of these slices may have caused a crash. Only add slices that the app can load again. */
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
  // Keep `customerModals`, because only the app knows which modals each customer has seen.
  communicationModals: { ...state.communicationModals, items: [] },
});
