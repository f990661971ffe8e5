import type { RichTextNode, SodiumWarningData } from '../domain/records/content';
import type { RootState } from '../store/RootState';
import type { SodiumWarning } from '../store/state/storeData';
import { memoizeByArguments, NO_FIELDS } from './derive';

export const data = (state: RootState) => state.storeData;
/** From the last search. Can also contain the restaurant that delivers to the customer's address. */
export const list = (state: RootState) => data(state).storeList;
/** The center of the search that found `list`. `undefined` if `list` doesn't come from such a search. */
export const center = (state: RootState) => data(state).center;
export const loadedAt = (state: RootState) => data(state).loadedAt;
export const deeplinkStore = (state: RootState) => data(state).deeplinkStore;
/** Shown on the page with a restaurant's details. */
export const promoInfo = (state: RootState) => data(state).locationPromoInfo;

/** Only loaded for `ZAQ`. In `mobile`, use `sodiumWarningDataByArea`, which works for every brand. */
export const sodiumWarningData = (state: RootState): SodiumWarning => data(state).sodiumWarningData ?? NO_FIELDS;
/** For all areas that require a warning. For the selected restaurant, use `sodiumWarningDataByArea` in `mobile`. */
export const allSodiumWarningItems = (state: RootState): SodiumWarningData =>
  data(state).allSodiumWarningItems ?? NO_FIELDS;
/** Only `Nobix` shows this text. */
export const pdpCaloriesDisclaimerRichText = (state: RootState): Partial<RichTextNode> =>
  data(state).pdpCaloriesDisclaimer ?? NO_FIELDS;

export const byId = memoizeByArguments((id?: string) => (state) => list(state).find(({ storeId }) => storeId === id));
/** The draft beers that the restaurant with this id sells. */
export const localTapListByStoreId = memoizeByArguments((id?: string) => (state) => byId(id)(state)?.localTapList);
