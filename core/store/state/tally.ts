import type { CallError } from '../../api/client/request';
import type { TallyRequest, TallyResponse } from '../../domain/records/tally';

/** What the customer knows about the order's price. */
export type KnownPrice = {
  /**
   * The total that the customer has seen last. `decisions` is a key for what they had chosen then, such as the
   * restaurant and the number of items (`getDecisionsKey`). If the total rises although the choices are the same, the
   * customer must be told.
   */
  seenPrice?: { total: number; decisions: string };
  /** True if the back end has rejected an order at the last price. The customer must then be told the new total. */
  wasOrderRejected?: boolean;
};

/** The order's price, as the back end has calculated it (the "tally"). */
export type TallyState = KnownPrice & {
  /** The last price from the back end. Empty if there is none. */
  original: Partial<TallyResponse>;
  /** The id of the latest pricing call. */
  requestId?: string;
  /**
   * The order data for which the latest call requests a price. Absent until the checks before the request (promo code,
   * time slots) have ended.
   */
  priceInputs?: TallyRequest;
  /** True if the latest call has ended, with or without a price. */
  isSettled?: boolean;
  /** Why the latest call has returned no price. */
  error?: Partial<CallError>;
};

export const tallyInitialState: TallyState = { original: {} };
