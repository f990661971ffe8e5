import type { CallError } from '../../api/client/request';
import type { TallyRequest, TallyResponse } from '../../domain/records/tally';

export type TallyState = {
  /** Empty while the bag has no price. */
  original: Partial<TallyResponse>;
  /** Of the pricing call that started last. */
  requestId?: string;
  /** What that same call has asked about; missing until it has checked the times and reads the bag. */
  asked?: TallyRequest;
  /** Whether that call has ended, with a price or without. */
  isAnswered?: boolean;
  /** The total that an order was refused with, until the customer has been told the new one. */
  refusedTotal?: number;
  /** Why it gave no price. */
  error?: Partial<CallError>;
};

export const tallyInitialState: TallyState = { original: {} };
