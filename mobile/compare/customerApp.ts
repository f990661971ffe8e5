import type { openScreen } from '../testing/openScreen';
import type { Wish } from './wishes';

export type CustomerApp = Awaited<ReturnType<typeof openScreen<'BAG_SCREEN'>>> & {
  /** What the customer came for and has not got yet. */
  wishes: Wish[];
  /** The products of an order whose answer got lost. They lie in the bag until it is found. */
  orderedIds: string[];
  /** When it is to be ready, unless as soon as possible. */
  wishedTime?: string;
  isForDelivery?: boolean;
  /** On which page the customer pressed what to get it. */
  presses: string[];
};

export const isOnScreen = (app: CustomerApp, ...routes: string[]) => routes.includes(app.currentRoute()?.name ?? '');

/** The customer has ordered, or has given up. */
export function resetWishes(app: CustomerApp) {
  app.wishes.length = 0;
  app.presses.length = 0;
  app.orderedIds.length = 0;
  app.wishedTime = undefined;
  app.isForDelivery = false;
}
