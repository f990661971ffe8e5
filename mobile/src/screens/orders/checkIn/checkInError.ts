import { fieldAt } from '@corvane/core';

export enum ECheckInErrorCode {
  /** The stall exists but cannot be used now. */
  SPOT_CURRENTLY_UNAVAILABLE = 'SPOT_CURRENTLY_UNAVAILABLE',
  /** There is no such stall. */
  SPOT_IS_INVALID = 'SPOT_IS_INVALID',
}

/** Absent when the server gave no answer, or none with a code. */
export const errorCodeOf = (error: unknown) => fieldAt(error, 'data', 'code');
