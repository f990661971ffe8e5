import { visitSandbox } from '../../testing/visitSandbox';
import { createQueryFn } from './call';
import { sendOnce, uncertaintyReasonAfter } from './sendOnce';

test.each([
  { what: 'is not repeated', mayBeRepeated: false, timesSent: 1 },
  { what: 'is repeated if it says that it may be', mayBeRepeated: true, timesSent: 4 },
])('after a 502, a deed whose endpoint declares nothing $what', async ({ mayBeRepeated, timesSent }) => {
  const { dispatch, queryApi, sandbox } = await visitSandbox({ config: { apiCallRetries: 3 } });
  const request = { url: '/gift-card/reload', method: 'POST' } as const;
  const deed = { id: 'reload', request, mayBeRepeated, resultOf: () => true, lookUp: async () => undefined };
  const { endpoints } = queryApi.api.injectEndpoints({
    endpoints: (build) => ({ reload: build.mutation({ queryFn: createQueryFn((_, call) => sendOnce(call, deed)) }) }),
  });
  sandbox.faults.add('POST /gift-card/reload', { status: 502, times: 9 });

  await dispatch(endpoints.reload.initiate(undefined));
  expect(sandbox.requests('POST /gift-card/reload')).toHaveLength(timesSent);
});

test.each`
  earlier            | answer          | couldLook | doubt
  ${undefined}       | ${'refused'}    | ${true}   | ${undefined}
  ${undefined}       | ${'refused'}    | ${false}  | ${'refusedUnseen'}
  ${undefined}       | ${'turnedAway'} | ${true}   | ${'notFound'}
  ${undefined}       | ${'unclear'}    | ${true}   | ${'notFound'}
  ${undefined}       | ${'unclear'}    | ${false}  | ${'unseen'}
  ${'refusedUnseen'} | ${'refused'}    | ${true}   | ${undefined}
  ${'refusedUnseen'} | ${'refused'}    | ${false}  | ${'refusedUnseen'}
  ${'refusedUnseen'} | ${'unclear'}    | ${false}  | ${'unseen'}
  ${'notFound'}      | ${'refused'}    | ${true}   | ${'notFound'}
  ${'unseen'}        | ${'refused'}    | ${true}   | ${'notFound'}
  ${'unseen'}        | ${'refused'}    | ${false}  | ${'unseen'}
`('a try that is $answer after the doubt $earlier leaves $doubt (could look: $couldLook)', (row) => {
  expect(uncertaintyReasonAfter(row.answer, row)).toBe(row.doubt);
});
