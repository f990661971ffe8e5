import type { openScreen } from '../testing/openScreen';
import type { Wish } from './wishes';

/** The running app, together with what its simulated customer wants and has done. */
export type CustomerApp = Awaited<ReturnType<typeof openScreen<'BAG_SCREEN'>>> & {
  /**
   * The dishes that the customer wants to order next. `checkOrder` uses this list to find dishes that the placed order
   * lacks.
   */
  wishes: Wish[];
  /**
   * The product ids of a placed order whose response was lost. The bag can still contain these dishes. `goToCheckout`
   * doesn't add them to `wishes`, because they have already been ordered.
   */
  orderedIds: string[];
  /** The time for which the customer wants the order, as an ISO string. Missing for ASAP. */
  wishedTime?: string;
  isForDelivery?: boolean;
  /** The controls that the customer has pressed, with their pages: "CHECKOUT: Confirm". Used only for the log. */
  presses: string[];
};

/** True if the customer now sees one of these screens, such as 'CHECKOUT'. */
export const isCurrentScreen = (app: CustomerApp, ...routes: string[]) =>
  routes.includes(app.currentRoute()?.name ?? '');

/** Forgets what the customer wanted and pressed. Call this after an order, or after the customer has given up. */
export function resetWishes(app: CustomerApp) {
  app.wishes.length = 0;
  app.presses.length = 0;
  app.orderedIds.length = 0;
  app.wishedTime = undefined;
  app.isForDelivery = false;
}
