import type { TallyResponse } from '../../domain/records/tally';

export type TallyState = {
  /** Empty while the bag has no price. */
  original: Partial<TallyResponse>;
};

export const tallyInitialState: TallyState = { original: {} };
