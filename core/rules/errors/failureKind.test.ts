import { failureKind } from './failureKind';

test.each([
  ['no network', { status: 'FETCH_ERROR', isUnsent: true }, 'unsent'],
  ['no token', { status: 401, isUnsent: true }, 'unsent'],
  ['a declined card', { status: 402 }, 'rejected'],
  ['an unknown id', { status: 404 }, 'rejected'],
  ['an invalid request', { status: 422 }, 'rejected'],
  ['an ended session', { status: 401 }, 'blocked'],
  ['a missing right', { status: 403 }, 'blocked'],
  ['a copy that arrived while the first was processed', { status: 409 }, 'blocked'],
  ['too many calls', { status: 429 }, 'blocked'],
  ['an error that the app created', { status: 'CUSTOM_ERROR' }, 'blocked'],
  ['a gateway that stopped waiting', { status: 408 }, 'unclear'],
  ['a crash', { status: 500 }, 'unclear'],
  ['an outage', { status: 503 }, 'unclear'],
  ['a time-out', { status: 'TIMEOUT_ERROR' }, 'unclear'],
  ['a response that was cut off', { status: 'FETCH_ERROR' }, 'unclear'],
  ['an unreadable response', { status: 'PARSING_ERROR' }, 'unclear'],
  ['a sign-out', { name: 'AbortError' }, 'unclear'],
  ['a purchase whose response was lost', { status: 'CUSTOM_ERROR', isOutcomeUnknown: true }, 'unclear'],
  ['a crash after which no order was found', { status: 500, isNotPlaced: true }, 'rejected'],
  [
    'no token for an order whose first attempt is unclear',
    { status: 401, isUnsent: true, isOutcomeUnknown: true },
    'unclear',
  ],
])('the failure kind for %s (%j) is %s', (_, error, kind) => {
  expect(failureKind(error)).toBe(kind);
});
