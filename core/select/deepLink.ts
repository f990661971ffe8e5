import type { RootState } from '../store/RootState';
import type { DeepLinkData } from '../store/state/deeplink';
import { NO_FIELDS } from './derive';

/** The whole state. */
export const appState = (state: RootState) => state;
/** The whole slice `deeplink`. */
export const data = (state: RootState) => state.deeplink;

/** What the app has read from the latest deep link, such as its parameters. */
export const getDeeplinkData = (state: RootState): DeepLinkData => data(state).deeplinkParams ?? NO_FIELDS;
/** False while the app still has to open the page of a deep link. */
export const getDeeplinkEmpty = (state: RootState) => data(state).isDeeplinkEmpty ?? true;
/**
 * True if the latest deep link is a link of Branch, the deep link service. False for other URLs that have opened the
 * app.
 */
export const isDeeplinkClicked = (state: RootState) => !!getDeeplinkData(state).params?.['+clicked_branch_link'];
/** The parameters of the latest deep link. `undefined` if it isn't a link of Branch, the deep link service. */
export const getDeeplinkParams = (state: RootState) =>
  isDeeplinkClicked(state) ? getDeeplinkData(state).params : undefined;
