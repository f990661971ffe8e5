import type { CallError } from '../../api/client/request';
import type { TallyRequest, TallyResponse } from '../../domain/records/tally';

/** By these totals, checkout decides whether to announce a new total. */
export type SeenPriceState = {
  /** The last total that the customer saw. `decisions` contains their choices at that time, such as the restaurant. */
  seenPrice?: { total: number; decisions: string };
  /** With the tip. Missing if the latest order wasn't rejected. */
  rejectedTotal?: number;
};

export type TallyState = SeenPriceState & {
  /** Empty if there is no price. */
  original: Partial<TallyResponse>;
  /** The slice ignores the responses to all other price requests. */
  requestId?: string;
  /** From the latest price request. If the order's data differs now, the order needs a new price. */
  priceInputs?: TallyRequest;
  /** True if the latest attempt to get the price has ended, successfully or not. */
  isSettled?: boolean;
  error?: Partial<CallError>;
};

export const tallyInitialState: TallyState = { original: {} };
