import type { RootState } from '../store/RootState';
import type { DeepLinkData } from '../store/state/deeplink';
import { NO_FIELDS } from './derive';

/**
 * Returns the whole Redux state, not React Native's `AppState`. Unused in the app, but a part of this package's
 * interface.
 */
export const appState = (state: RootState) => state;
/** The whole `deeplink` slice. For what the app has read from the latest deep link, use `getDeeplinkData`. */
export const data = (state: RootState) => state.deeplink;

/** What the app has read from the latest deep link, such as its parameters. */
export const getDeeplinkData = (state: RootState): DeepLinkData => data(state).deeplinkParams ?? NO_FIELDS;
/** True if no deep link is waiting to be opened. */
export const getDeeplinkEmpty = (state: RootState) => data(state).isDeeplinkEmpty ?? true;
/**
 * True if the latest deep link that the customer clicked is a link of the service Branch. Banners and buttons in the
 * app imitate such links, so they count, too.
 */
export const isDeeplinkClicked = (state: RootState) => !!getDeeplinkData(state).params?.['+clicked_branch_link'];
/** The parameters of the latest deep link. `undefined` if `isDeeplinkClicked` is false. */
export const getDeeplinkParams = (state: RootState) =>
  isDeeplinkClicked(state) ? getDeeplinkData(state).params : undefined;
