import { visitSandbox } from '../../testing/visitSandbox';
import { createQueryFn } from './call';
import { sendOnce, uncertaintyReasonAfter } from './sendOnce';

test.each([
  { what: 'is not retried', isIdempotent: false, timesSent: 1 },
  { what: 'is retried if it is idempotent', isIdempotent: true, timesSent: 4 },
])('after a 502, an operation whose endpoint sets no retries $what', async ({ isIdempotent, timesSent }) => {
  const { dispatch, queryApi, sandbox } = await visitSandbox({ config: { apiCallRetries: 3 } });
  const request = { url: '/gift-card/reload', method: 'POST' } as const;
  const operation = {
    id: 'reload',
    request,
    isIdempotent,
    resultOf: () => true,
    findResult: async () => undefined,
  };
  const { endpoints } = queryApi.api.injectEndpoints({
    endpoints: (build) => ({
      reload: build.mutation({ queryFn: createQueryFn((_, call) => sendOnce(call, operation)) }),
    }),
  });
  sandbox.faults.add('POST /gift-card/reload', { status: 502, times: 9 });

  await dispatch(endpoints.reload.initiate(undefined));
  expect(sandbox.requests('POST /gift-card/reload')).toHaveLength(timesSent);
});

test.each`
  earlierReason          | failure       | isChecked | reason
  ${undefined}           | ${'rejected'} | ${true}   | ${undefined}
  ${undefined}           | ${'rejected'} | ${false}  | ${'rejectedUnchecked'}
  ${undefined}           | ${'blocked'}  | ${true}   | ${'notFound'}
  ${undefined}           | ${'unclear'}  | ${true}   | ${'notFound'}
  ${undefined}           | ${'unclear'}  | ${false}  | ${'unchecked'}
  ${'rejectedUnchecked'} | ${'rejected'} | ${true}   | ${undefined}
  ${'rejectedUnchecked'} | ${'rejected'} | ${false}  | ${'rejectedUnchecked'}
  ${'rejectedUnchecked'} | ${'unclear'}  | ${false}  | ${'unchecked'}
  ${'notFound'}          | ${'rejected'} | ${true}   | ${'notFound'}
  ${'unchecked'}         | ${'rejected'} | ${true}   | ${'notFound'}
  ${'unchecked'}         | ${'rejected'} | ${false}  | ${'unchecked'}
`('an attempt that is $failure after the uncertainty $earlierReason leaves $reason (checked: $isChecked)', (row) => {
  expect(uncertaintyReasonAfter(row.failure, row)).toBe(row.reason);
});
