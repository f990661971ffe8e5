import type { RichTextNode, SodiumWarningData } from '../domain/records/content';
import type { RootState } from '../store/RootState';
import type { SodiumWarning } from '../store/state/storeData';
import { memoizeByArguments, NO_FIELDS } from './derive';

/** The whole slice `storeData`. */
export const data = (state: RootState) => state.storeData;
/** The restaurants from which the customer can choose, such as those that the last search has found. */
export const list = (state: RootState) => data(state).storeList;
/** The center of the last store search. */
export const center = (state: RootState) => data(state).center;
export const loadedAt = (state: RootState) => data(state).loadedAt;
/** The restaurant that a deep link has named. */
export const deeplinkStore = (state: RootState) => data(state).deeplinkStore;
/** The promotion cards on the page with a restaurant's details. */
export const promoInfo = (state: RootState) => data(state).locationPromoInfo;

/** A sodium warning. To get the warning to show, use the app's selector `sodiumWarningDataByArea`. */
export const sodiumWarningData = (state: RootState): SodiumWarning => data(state).sodiumWarningData ?? NO_FIELDS;
/** The sodium warnings of all areas (`items`), and the area whose warning applies. */
export const allSodiumWarningItems = (state: RootState): SodiumWarningData =>
  data(state).allSodiumWarningItems ?? NO_FIELDS;
/** The note about calories on the product pages. */
export const pdpCaloriesDisclaimerRichText = (state: RootState): Partial<RichTextNode> =>
  data(state).pdpCaloriesDisclaimer ?? NO_FIELDS;

/** The restaurant with this id, if it is in `list`. */
export const byId = memoizeByArguments((id?: string) => (state) => list(state).find(({ storeId }) => storeId === id));
/** The beers that this restaurant has on tap. */
export const localTapListByStoreId = memoizeByArguments((id?: string) => (state) => byId(id)(state)?.localTapList);
