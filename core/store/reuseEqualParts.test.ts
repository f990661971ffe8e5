import { reuseEqualParts } from './reuseEqualParts';

test('a missing field counts as a change, even if there is a new field that is `undefined`', () => {
  const old = { call: { requestId: 'first', seen: 5 } };
  const fresh = { call: { seen: 5, error: undefined } };
  expect(reuseEqualParts(old, fresh)).toEqual({ call: { seen: 5 } });
});
