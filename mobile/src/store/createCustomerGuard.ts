import type { RootState } from '@corvane/core';
import { TaskAbortError } from '@reduxjs/toolkit';
import { select } from './select/select';

/**
 * Returns a function `wait` for tasks with several steps, such as those after a sign-in. `await wait(step)` resolves
 * like `step`, but throws if the customer has signed out or changed in the meantime. So no further step runs for the
 * wrong customer.
 */
export function createCustomerGuard(getState: () => RootState) {
  const customerId = select.user.customerId(getState());

  return async function wait<Result>(step: Result | PromiseLike<Result>): Promise<Awaited<Result>> {
    const result = await step;
    // A listener that throws this error counts as canceled, and isn't reported as failed.
    if (select.user.customerId(getState()) !== customerId) throw new TaskAbortError('The customer has left');
    return result;
  };
}
