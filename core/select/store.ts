import type { RichTextNode, SodiumWarningData } from '../domain/records/content';
import type { RootState } from '../store/RootState';
import type { SodiumWarning } from '../store/state/storeData';
import { memoizeByArguments, NO_FIELDS } from './derive';

/** The slice `storeData`: the restaurants that the app has loaded, and texts such as the sodium warning. */
export const data = (state: RootState) => state.storeData;
/**
 * The restaurants from the last search. If the customer enters a delivery address, the app also adds the restaurant
 * that delivers there.
 */
export const list = (state: RootState) => data(state).storeList;
/**
 * The coordinates around which the app found the restaurants in `list`. `undefined` if `list` isn't the result of such
 * a search.
 */
export const center = (state: RootState) => data(state).center;
/** When the `list` of restaurants was loaded. */
export const loadedAt = (state: RootState) => data(state).loadedAt;
/** The restaurant that was last loaded for a deep link. */
export const deeplinkStore = (state: RootState) => data(state).deeplinkStore;
/** The promotion cards on the page with a restaurant's details. */
export const promoInfo = (state: RootState) => data(state).locationPromoInfo;

/**
 * The sodium warning, loaded only for `ZAQ`. In `mobile`, use `sodiumWarningDataByArea` instead, which works for every
 * brand.
 */
export const sodiumWarningData = (state: RootState): SodiumWarning => data(state).sodiumWarningData ?? NO_FIELDS;
/**
 * The sodium warnings of all areas that require one, such as New York City. For the selected restaurant's warning, use
 * `sodiumWarningDataByArea` in `mobile`.
 */
export const allSodiumWarningItems = (state: RootState): SodiumWarningData =>
  data(state).allSodiumWarningItems ?? NO_FIELDS;
/** The formatted note about calories on the product detail pages (PDP) of `Nobix`. */
export const pdpCaloriesDisclaimerRichText = (state: RootState): Partial<RichTextNode> =>
  data(state).pdpCaloriesDisclaimer ?? NO_FIELDS;

export const byId = memoizeByArguments((id?: string) => (state) => list(state).find(({ storeId }) => storeId === id));
/** The draft beers that the restaurant with this id sells. */
export const localTapListByStoreId = memoizeByArguments((id?: string) => (state) => byId(id)(state)?.localTapList);
