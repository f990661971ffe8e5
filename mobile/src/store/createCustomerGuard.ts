import type { RootState } from '@corvane/core';
import { TaskAbortError } from '@reduxjs/toolkit';
import { select } from './select/select';

/**
 * Returns the function `wait`: write `await wait(step)` instead of `await step`. If the customer signs in or out
 * meanwhile, `wait` throws, to stop its caller.
 */
export function createCustomerGuard(getState: () => RootState) {
  const customerId = select.user.customerId(getState());

  return async function wait<Result>(step: Result | PromiseLike<Result>): Promise<Awaited<Result>> {
    const result = await step;
    // Use `TaskAbortError`, because Redux listeners don't report this error as a failure.
    if (select.user.customerId(getState()) !== customerId) throw new TaskAbortError('The customer has left');
    return result;
  };
}
