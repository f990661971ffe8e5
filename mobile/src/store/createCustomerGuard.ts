import type { RootState } from '@corvane/core';
import { TaskAbortError } from '@reduxjs/toolkit';
import { select } from './select/select';

/**
 * Returns a function that awaits a promise and returns its result. If the customer has signed in or out meanwhile, the
 * function throws.
 */
export function createCustomerGuard(getState: () => RootState) {
  const customerId = select.user.customerId(getState());

  return async function wait<Result>(step: Result | PromiseLike<Result>): Promise<Awaited<Result>> {
    const result = await step;
    // Stop the caller. Redux listeners don't report a `TaskAbortError` as a failure.
    if (select.user.customerId(getState()) !== customerId) throw new TaskAbortError('The customer has left');
    return result;
  };
}
