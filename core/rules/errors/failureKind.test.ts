import { failureKind } from './failureKind';

test.each([
  ['no network', { status: 'FETCH_ERROR', isUnsent: true }, 'unsent'],
  ['no token', { status: 401, isUnsent: true }, 'unsent'],
  ['a declined card', { status: 402 }, 'rejected'],
  ['an unknown id', { status: 404 }, 'rejected'],
  ['an invalid request', { status: 422 }, 'rejected'],
  ['an ended session', { status: 401 }, 'blocked'],
  ['a missing right', { status: 403 }, 'blocked'],
  ['a copy that came while the first was worked on', { status: 409 }, 'blocked'],
  ['too many calls', { status: 429 }, 'blocked'],
  ['a reason of the app’s own', { status: 'CUSTOM_ERROR' }, 'blocked'],
  ['a gateway that gave up', { status: 408 }, 'unclear'],
  ['a crash', { status: 500 }, 'unclear'],
  ['an outage', { status: 503 }, 'unclear'],
  ['a time-out', { status: 'TIMEOUT_ERROR' }, 'unclear'],
  ['an answer that was cut off', { status: 'FETCH_ERROR' }, 'unclear'],
  ['an unreadable answer', { status: 'PARSING_ERROR' }, 'unclear'],
  ['a sign-out', { name: 'AbortError' }, 'unclear'],
  ['a lost answer to something that spends', { status: 'CUSTOM_ERROR', isOutcomeUnknown: true }, 'unclear'],
  ['a crash, and no order was found', { status: 500, isNotPlaced: true }, 'rejected'],
  ['no token for an order whose first try is open', { status: 401, isUnsent: true, isOutcomeUnknown: true }, 'unclear'],
])('a call that failed for %s is %j: %s', (_, error, kind) => {
  expect(failureKind(error)).toBe(kind);
});
