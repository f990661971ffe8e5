import type { RichTextNode, SodiumWarningData } from '../domain/records/content';
import type { RootState } from '../store/RootState';
import type { SodiumWarning } from '../store/state/storeData';
import { memoizeByArguments, NO_FIELDS } from './derive';

/** The whole slice `storeData`. */
export const data = (state: RootState) => state.storeData;
/** The restaurants that the last search has found. */
export const list = (state: RootState) => data(state).storeList;
/** The center of the last store search. */
export const center = (state: RootState) => data(state).center;
export const loadedAt = (state: RootState) => data(state).loadedAt;
/** The restaurant that a deep link has named. */
export const deeplinkStore = (state: RootState) => data(state).deeplinkStore;
export const promoInfo = (state: RootState) => data(state).locationPromoInfo;

export const sodiumWarningData = (state: RootState): SodiumWarning => data(state).sodiumWarningData ?? NO_FIELDS;
export const allSodiumWarningItems = (state: RootState): SodiumWarningData =>
  data(state).allSodiumWarningItems ?? NO_FIELDS;
/** The note about calories on the product pages. */
export const pdpCaloriesDisclaimerRichText = (state: RootState): Partial<RichTextNode> =>
  data(state).pdpCaloriesDisclaimer ?? NO_FIELDS;

export const byId = memoizeByArguments((id?: string) => (state) => list(state).find(({ storeId }) => storeId === id));
export const localTapListByStoreId = memoizeByArguments((id?: string) => (state) => byId(id)(state)?.localTapList);
