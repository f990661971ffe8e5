import type { openScreen } from '../testing/openScreen';
import type { Wish } from './wishes';

export type CustomerApp = Awaited<ReturnType<typeof openScreen<'BAG_SCREEN'>>> & {
  /** What the customer wants to order next. `checkOrder` reports what the placed order lacks. */
  wishes: Wish[];
  /** The product ids of a placed order whose response was lost. `goToCheckout` leaves them out of `wishes`. */
  orderedIds: string[];
  /** An ISO string. Missing for ASAP. */
  wishedTime?: string;
  isForDelivery?: boolean;
  /** The pressed controls with their pages, for the log: "CHECKOUT: Confirm". */
  presses: string[];
};

export const isCurrentScreen = (app: CustomerApp, ...routes: string[]) =>
  routes.includes(app.currentRoute()?.name ?? '');

/** Call this after an order, or after the customer has given up. */
export function resetWishes(app: CustomerApp) {
  app.wishes.length = 0;
  app.presses.length = 0;
  app.orderedIds.length = 0;
  app.wishedTime = undefined;
  app.isForDelivery = false;
}
