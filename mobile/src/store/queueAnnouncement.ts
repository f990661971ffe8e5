import { type CoreDispatch, ignoreErrors, type StoreState, waitForPaymentToEnd } from '@corvane/core';
import { createQueue, noteUnexpectedContent } from '@corvane/platform';
import { navigationRef } from '../config/navigation/navigationRef';
import type { RouteParams } from '../config/navigation/routeParams';
import { closeAllOverTabs, waitUntilTabsAreInFront } from '../utils/navigation/openTab';
import { runWhenNavigationIsReady } from '../utils/navigation/runWhenNavigationIsReady';
import { createCustomerGuard } from './createCustomerGuard';

/** A screen that opens without a press, such as a question about notifications. */
type Announcement =
  | readonly [name: 'AUTH_MODAL', params: RouteParams['AUTH_MODAL']]
  | readonly [name: 'COMMUNICATION_MODAL', params: RouteParams['COMMUNICATION_MODAL']]
  | readonly [name: 'HOME_ONBOARDING' | 'REWARDS_PUSH_MODAL' | 'SHARE_LOCATION' | 'UPDATE_PROFILE_PROMPTS_STACK'];

const turns = createQueue();

/**
 * Opens a screen that the customer hasn't asked for, such as a question about notifications. First waits until the
 * customer is back at the tabs and no payment is running. Then calls `choose`, which returns the screen, or `undefined`
 * if it is no longer needed.
 */
export const queueAnnouncement =
  (choose: (state: StoreState) => Announcement | undefined) =>
  (dispatch: CoreDispatch, getState: () => StoreState): void => {
    const wait = createCustomerGuard(getState);

    async function takeTurn() {
      await wait(new Promise<void>(runWhenNavigationIsReady));
      await wait(waitUntilTabsAreInFront('APP_MENU_SCREEN'));
      await wait(dispatch(waitForPaymentToEnd()));
      const announcement = choose(getState());
      if (!announcement) return;
      // Close the app menu, where many customers sign in. Otherwise, the message would lead back there when it is
      // closed.
      closeAllOverTabs();
      noteUnexpectedContent();
      navigationRef.current?.navigate(...announcement);
    }
    void ignoreErrors(() => turns.run(takeTurn));
  };
