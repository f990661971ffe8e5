import type { TallyResponse } from '../../domain/records/tally';

export type TallyState = {
  /** Empty while the bag has no price. */
  original: Partial<TallyResponse>;
  /** Of the pricing call that started last. */
  requestId?: string;
};

export const tallyInitialState: TallyState = { original: {} };
