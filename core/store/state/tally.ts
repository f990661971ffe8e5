import type { CallError } from '../../api/client/request';
import type { TallyRequest, TallyResponse } from '../../domain/records/tally';

/**
 * An earlier total, and whether a rejected order needed a new price. These values decide whether checkout announces a
 * new total.
 */
export type KnownPrice = {
  /**
   * An earlier total that the customer has seen. `decisions` identifies their choices (`getDecisionsKey`). If the same
   * choices cost more, the customer must be told.
   */
  seenPrice?: { total: number; decisions: string };
  /**
   * True if a rejected order needed a new price. Before paying, the customer must see a message, even if the total is
   * unchanged.
   */
  wasOrderRejected?: boolean;
};

/** The order's price, as the back end has calculated it (the "tally"). */
export type TallyState = KnownPrice & {
  /** The last price from the back end. Empty if there is none. */
  original: Partial<TallyResponse>;
  /** The id of the latest pricing call. */
  requestId?: string;
  /**
   * The order data for which the latest call requests a price. Absent while the app still checks the promo code and the
   * time.
   */
  priceInputs?: TallyRequest;
  /** True if the latest call has ended, with or without a price. */
  isSettled?: boolean;
  /** Why the latest call has returned no price. */
  error?: Partial<CallError>;
};

export const tallyInitialState: TallyState = { original: {} };
