import { coreSelect } from '../../select/coreSelect';
import { visitSandbox } from '../../testing/visitSandbox';

const TALLY = 'POST /bag/tally';

test.each([
  ['price', { status: 200, body: { total: 5 } }],
  ['refusal', { status: 400 }],
])("the stale %s for an earlier bag doesn't change the present price", async (_title, lateAnswer) => {
  const { dispatch, endpoints, enter, getState, sandbox, until } = await visitSandbox();
  await enter('1001');
  sandbox.faults.add(TALLY, { ...lateAnswer, isHeld: true });
  const earlier = dispatch(endpoints.postTally.initiate({}));
  await until(() => sandbox.requests(TALLY).length > 0);

  sandbox.faults.add(TALLY, { status: 200, body: { total: 12 } });
  await dispatch(endpoints.postTally.initiate({}));
  sandbox.faults.release();
  await earlier;

  expect(coreSelect.tally.totalAmount(getState())).toBe(12);
});
