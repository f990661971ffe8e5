import { initialState } from './initialState';
import type { CombinedState } from './StoreState';

/**
 * The slices that are reset after a crash. Don't add slices with the customer's choices, because the app can't load
 * these again.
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

/** Resets the data that the app can load again. Used after a crash, because the crash may come from this data. */
export const withoutServerData = (state: CombinedState): CombinedState => ({
  ...state,
  ...Object.fromEntries(SERVER_DATA_SLICES.map((name) => [name, initialState[name]])),
  // Delete only the modals' contents (`items`). Keep `customerModals`, because only the app knows which modals each
  // customer has seen.
  communicationModals: { ...state.communicationModals, items: [] },
});
