import type { CallError } from '../../api/client/request';
import type { TallyRequest, TallyResponse } from '../../domain/records/tally';

/** What a pricing call asked about, and for whom. */
export type PricedOrder = { customerId: string; body: TallyRequest };

export type TallyState = {
  /** Empty while the bag has no price. */
  original: Partial<TallyResponse>;
  /** Of the pricing call that started last. */
  requestId?: string;
  /** Of that same call; missing until it has checked the times and reads the bag. */
  asked?: PricedOrder;
  /** Whether that call has ended, with a price or without. */
  isAnswered?: boolean;
  /** Why it gave no price. */
  error?: Partial<CallError>;
};

export const tallyInitialState: TallyState = { original: {} };
