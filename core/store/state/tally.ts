import type { CallError } from '../../api/client/request';
import type { TallyRequest, TallyResponse } from '../../domain/records/tally';

/** The totals that the customer knows. Checkout uses them to decide whether to announce a new total. */
export type SeenPriceState = {
  /**
   * The last total that the customer saw. `decisions` contains their choices at that time, such as the restaurant and
   * the pickup time.
   */
  seenPrice?: { total: number; decisions: string };
  /** The total of a rejected order, with the tip. Missing if the latest order wasn't rejected. */
  rejectedTotal?: number;
};

/** The slice `tally`: the order's price from the back end, and details of the latest request for it. */
export type TallyState = SeenPriceState & {
  /** The last price from the back end. Empty if there is none. */
  original: Partial<TallyResponse>;
  /** The id of the latest price request. The slice ignores the responses to all other price requests. */
  requestId?: string;
  /**
   * A copy of the order data that affects the price, from the latest price request. If the order's data differs now,
   * the order needs a new price.
   */
  priceInputs?: TallyRequest;
  /** True if the latest attempt to get the price has ended, successfully or not. */
  isSettled?: boolean;
  /** Why the latest price request has failed. */
  error?: Partial<CallError>;
};

export const tallyInitialState: TallyState = { original: {} };
