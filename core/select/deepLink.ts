import type { RootState } from '../store/RootState';
import type { DeepLinkData } from '../store/state/deeplink';
import { NO_FIELDS } from './derive';

/** The whole state. */
export const appState = (state: RootState) => state;
/** The whole slice `deeplink`. */
export const data = (state: RootState) => state.deeplink;

export const getDeeplinkData = (state: RootState): DeepLinkData => data(state).deeplinkParams ?? NO_FIELDS;
/** True if there is no deep link that the app must still open. */
export const getDeeplinkEmpty = (state: RootState) => data(state).isDeeplinkEmpty ?? true;
export const isDeeplinkClicked = (state: RootState) => !!getDeeplinkData(state).params?.['+clicked_branch_link'];
/** The parameters of the latest deep link. `undefined` if the customer hasn't clicked one. */
export const getDeeplinkParams = (state: RootState) =>
  isDeeplinkClicked(state) ? getDeeplinkData(state).params : undefined;
