import type { RootState } from '@corvane/core';
import { TaskAbortError } from '@reduxjs/toolkit';
import { select } from './select/select';

/**
 * For what takes several steps, such as those that follow a sign-in. Gives the function through which they wait:
 * `await wait(…)` throws once the customer of this moment has left, and so no further step is taken for the next one.
 */
export function createCustomerGuard(getState: () => RootState) {
  const customerId = select.user.customerId(getState());

  return async function wait<Result>(step: Result | PromiseLike<Result>): Promise<Awaited<Result>> {
    const result = await step;
    // A listener that ends with this has not failed, and is not reported.
    if (select.user.customerId(getState()) !== customerId) throw new TaskAbortError('The customer has left');
    return result;
  };
}
