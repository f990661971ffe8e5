import type { RootState } from '@corvane/core';
import { TaskAbortError } from '@reduxjs/toolkit';
import { select } from './select/select';

/** Write `await wait(step)` instead of `await step`. If the customer signs in or out meanwhile, `wait` throws. */
export function createCustomerGuard(getState: () => RootState) {
  const customerId = select.user.customerId(getState());

  return async function wait<Result>(step: Result | PromiseLike<Result>): Promise<Awaited<Result>> {
    const result = await step;
    // Redux listeners don't report a `TaskAbortError` as a failure.
    if (select.user.customerId(getState()) !== customerId) throw new TaskAbortError('The customer has left');
    return result;
  };
}
