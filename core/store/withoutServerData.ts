import { initialState } from './initialState';
import type { CombinedState } from './StoreState';

/** The menu, the store lists and the content. Nothing that the customer chose or typed is among them. */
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
  // Which of these modals a customer has seen is the phone's own record.
  communicationModals: { ...state.communicationModals, items: [] },
});
