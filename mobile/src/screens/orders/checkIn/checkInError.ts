import { fieldAt } from '@corvane/core';

/** The error codes about the parking space when a customer checks in to pick up an order. */
export enum ECheckInErrorCode {
  /** The parking space exists, but can't be used now. The customer should choose another one or retry later. */
  SPOT_CURRENTLY_UNAVAILABLE = 'SPOT_CURRENTLY_UNAVAILABLE',
  /** The restaurant has no parking space with this number. */
  SPOT_IS_INVALID = 'SPOT_IS_INVALID',
}

/** Returns the error code of a failed check-in. `undefined` if no response came, or if the response has no code. */
export const errorCodeOf = (error: unknown) => fieldAt(error, 'data', 'code');
