import { type CoreDispatch, ignoreErrors, type StoreState, waitForPaymentToEnd } from '@corvane/core';
import { createQueue, noteUnexpectedContent } from '@corvane/platform';
import { navigationRef } from '../config/navigation/navigationRef';
import type { RouteParams } from '../config/navigation/routeParams';
import { closeAllOverTabs, waitUntilTabsAreInFront } from '../utils/navigation/openTab';
import { runWhenNavigationIsReady } from '../utils/navigation/runWhenNavigationIsReady';
import { createCustomerGuard } from './createCustomerGuard';

/** What the app opens without a press. */
type Announcement =
  | readonly [name: 'AUTH_MODAL', params: RouteParams['AUTH_MODAL']]
  | readonly [name: 'COMMUNICATION_MODAL', params: RouteParams['COMMUNICATION_MODAL']]
  | readonly [name: 'HOME_ONBOARDING' | 'REWARDS_PUSH_MODAL' | 'SHARE_LOCATION' | 'UPDATE_PROFILE_PROMPTS_STACK'];

const turns = createQueue();

/**
 * The way for every message and question that the app opens by itself. They come one after the other, when the customer
 * is back at the tabs and no order is being paid. `choose` is asked then, and gives nothing if nothing is due any more:
 * whatever it gives is seen.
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
      // It must not lead back into the app menu, where many sign in.
      closeAllOverTabs();
      noteUnexpectedContent();
      navigationRef.current?.navigate(...announcement);
    }
    void ignoreErrors(() => turns.run(takeTurn));
  };
