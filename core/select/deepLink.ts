import type { RootState } from '../store/RootState';
import type { DeepLinkData } from '../store/state/deeplink';
import { NO_FIELDS } from './derive';

/** Unused. */
export const appState = (state: RootState) => state;
export const data = (state: RootState) => state.deeplink;

/** What the app has read from the latest deep link, such as its parameters. */
export const getDeeplinkData = (state: RootState): DeepLinkData => data(state).deeplinkParams ?? NO_FIELDS;
/** True if no deep link is waiting to be opened. */
export const getDeeplinkEmpty = (state: RootState) => data(state).isDeeplinkEmpty ?? true;
/** True for links of the service Branch. The app's banners and buttons imitate such links, so they count, too. */
export const isDeeplinkClicked = (state: RootState) => !!getDeeplinkData(state).params?.['+clicked_branch_link'];
export const getDeeplinkParams = (state: RootState) =>
  isDeeplinkClicked(state) ? getDeeplinkData(state).params : undefined;
