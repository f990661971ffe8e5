import { type CoreDispatch, ignoreErrors, type StoreState, waitForPaymentToEnd } from '@corvane/core';
import { createQueue, noteUnexpectedContent } from '@corvane/platform';
import { navigationRef } from '../config/navigation/navigationRef';
import type { RouteParams } from '../config/navigation/routeParams';
import { closeAllOverTabs, waitUntilTabsAreInFront } from '../utils/navigation/openTab';
import { runWhenNavigationIsReady } from '../utils/navigation/runWhenNavigationIsReady';
import { createCustomerGuard } from './createCustomerGuard';

/** The messages and questions that the app shows without a press. */
type Announcement =
  | readonly [name: 'AUTH_MODAL', params: RouteParams['AUTH_MODAL']]
  | readonly [name: 'COMMUNICATION_MODAL', params: RouteParams['COMMUNICATION_MODAL']]
  | readonly [name: 'HOME_ONBOARDING' | 'REWARDS_PUSH_MODAL' | 'SHARE_LOCATION' | 'UPDATE_PROFILE_PROMPTS_STACK'];

const turns = createQueue();

/**
 * Shows a message or question that the customer hasn't asked for. Waits until the customer is back at the tabs, no
 * payment is running, and earlier messages are closed. Then calls `choose`, which returns `undefined` if there is
 * nothing to show any more.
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
