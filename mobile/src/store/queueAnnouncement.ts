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

/** Waits until the customer is back at the tabs and no payment is running. */
export const queueAnnouncement =
  (choose: (state: StoreState) => Announcement | undefined) =>
  (dispatch: CoreDispatch, getState: () => StoreState): void => {
    const wait = createCustomerGuard(getState);

    async function takeTurn() {
      await wait(new Promise<void>(runWhenNavigationIsReady));
      await wait(waitUntilTabsAreInFront('APP_MENU_SCREEN'));
      await wait(dispatch(waitForPaymentToEnd()));
      // Without an announcement, the screen is no longer needed, for example because the customer has already seen it.
      const announcement = choose(getState());
      if (!announcement) return;
      // After a sign-in, the app menu can still be open. Closing the announcement would lead back there.
      closeAllOverTabs();
      ignoreTouchesOnNewContent();
      navigationRef.current?.navigate(...announcement);
    }
    void ignoreErrors(() => turns.run(takeTurn));
  };
