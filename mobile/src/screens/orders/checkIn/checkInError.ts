import { fieldAt } from '@corvane/core';

export enum ECheckInErrorCode {
  /** The stall exists but cannot be used now. */
  SPOT_CURRENTLY_UNAVAILABLE = 'SPOT_CURRENTLY_UNAVAILABLE',
  /** There is no such stall. */
  SPOT_IS_INVALID = 'SPOT_IS_INVALID',
}

/** The error code in the response. `undefined` if no response came, or if the response has no code. */
export const errorCodeOf = (error: unknown) => fieldAt(error, 'data', 'code');
