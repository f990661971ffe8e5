import type { CallError } from '../../api/client/request';
import type { TallyRequest, TallyResponse } from '../../domain/records/tally';

export type TallyState = {
  /** Empty while the bag has no price. */
  original: Partial<TallyResponse>;
  /** Of the pricing call that started last. */
  requestId?: string;
  /** What that same call has asked about; missing until it has checked the times and reads the bag. */
  priceInputs?: TallyRequest;
  /** Whether that call has ended, with a price or without. */
  isSettled?: boolean;
  /** The price that the customer has seen last, and what they had decided then, until a later one is settled. */
  seen?: { total: number; decisions: string };
  /** Whether an order was refused at that price. The customer still has to hear what it costs now. */
  wasRefused?: boolean;
  /** Why it gave no price. */
  error?: Partial<CallError>;
};

export const tallyInitialState: TallyState = { original: {} };
