import { reuseEqualParts } from './reuseEqualParts';

test('a field that is gone counts as a change, also when an undefined one takes its place', () => {
  const old = { call: { requestId: 'first', seen: 5 } };
  const fresh = { call: { seen: 5, wasRefused: undefined } };
  expect(reuseEqualParts(old, fresh)).toEqual({ call: { seen: 5 } });
});
