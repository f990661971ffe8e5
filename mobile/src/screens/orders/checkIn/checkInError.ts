import { fieldAt } from '@corvane/core';

export enum ECheckInErrorCode {
  /** The customer should choose another parking space or retry later. */
  SPOT_CURRENTLY_UNAVAILABLE = 'SPOT_CURRENTLY_UNAVAILABLE',
  /** The restaurant has no parking space with this number. */
  SPOT_IS_INVALID = 'SPOT_IS_INVALID',
}

/** `undefined` if no response came, or if the response has no code. */
export const errorCodeOf = (error: unknown) => fieldAt(error, 'data', 'code');
