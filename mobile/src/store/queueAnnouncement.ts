import { type CoreDispatch, ignoreErrors, type StoreState, waitForPaymentToEnd } from '@corvane/core';
import { createQueue, ignoreTouchesOnNewContent } from '@corvane/platform';
import { navigationRef } from '../config/navigation/navigationRef';
import type { RouteParams } from '../config/navigation/routeParams';
import { closeAllOverTabs, waitUntilTabsAreInFront } from '../utils/navigation/openTab';
import { runWhenNavigationIsReady } from '../utils/navigation/runWhenNavigationIsReady';
import { createCustomerGuard } from './createCustomerGuard';

/** A screen that the app opens by itself, such as a question about notifications. */
type Announcement =
  | readonly [name: 'AUTH_MODAL', params: RouteParams['AUTH_MODAL']]
  | readonly [name: 'COMMUNICATION_MODAL', params: RouteParams['COMMUNICATION_MODAL']]
  | readonly [name: 'HOME_ONBOARDING' | 'REWARDS_PUSH_MODAL' | 'SHARE_LOCATION' | 'UPDATE_PROFILE_PROMPTS_STACK'];

const turns = createQueue();

/**
 * Opens a screen that the customer hasn't asked for. Waits until they are back at the tabs and no payment is running.
 */
export const queueAnnouncement =
  (choose: (state: StoreState) => Announcement | undefined) =>
  (dispatch: CoreDispatch, getState: () => StoreState): void => {
    const wait = createCustomerGuard(getState);

    async function takeTurn() {
      await wait(new Promise<void>(runWhenNavigationIsReady));
      await wait(waitUntilTabsAreInFront('APP_MENU_SCREEN'));
      await wait(dispatch(waitForPaymentToEnd()));
      // Open nothing if `choose` returns `undefined`. The announced screen is no longer needed then, for example
      // because the customer has already seen it.
      const announcement = choose(getState());
      if (!announcement) return;
      // Close the app menu, which can still be open after a sign-in. Otherwise, closing the announcement would lead
      // back there.
      closeAllOverTabs();
      ignoreTouchesOnNewContent();
      navigationRef.current?.navigate(...announcement);
    }
    void ignoreErrors(() => turns.run(takeTurn));
  };
