import { inEachBrand } from '../../../testing/inEachBrand';

const builds = inEachBrand<typeof import('./describeOrderFailure')>(() => require('./describeOrderFailure'));

const GENERIC = 'We are experiencing technical difficulties. Please try again later.';
const refusal = (code: string) => ({ status: 400, data: { code, message: 'From the server' } });

const SIGNED_OUT = { status: 401, isUnsent: true, isSignedOut: true };

test.each([
  ['ZAQ', refusal('POS_FAILED'), 'Ours', 'Payment error', 'Ours', undefined],
  ['Nobix', refusal('POS_FAILED'), 'Ours', 'Error', 'Ours', 'Got It'],
  ['Nobix', refusal('PAYMENT_NOT_VALID'), GENERIC, 'We’re Sorry...', 'From the server', undefined],
  ['Mervos', refusal('PAYMENT_NOT_VALID'), GENERIC, 'We’re Sorry...', GENERIC, undefined],
  ['Mervos', { status: 500, isNotPlaced: true }, 'Ours', 'Error', GENERIC, undefined],
  ['Mervos', { status: 'FETCH_ERROR' }, 'Ours', 'Network Error', expect.stringMatching(/do not know yet/), undefined],
  [
    'ZAQ',
    { status: 'FETCH_ERROR', isUnsent: true },
    'Ours',
    'Network Error',
    expect.stringMatching(/was not placed/),
    undefined,
  ],
  ['Nobix', { ...SIGNED_OUT, isNotPlaced: true }, 'Ours', 'Error', expect.stringMatching(/pay again/), 'Got It'],
  [
    'Nobix',
    { ...SIGNED_OUT, isOutcomeUnknown: true },
    'Ours',
    'Error',
    expect.stringMatching(/do not know yet/),
    'Got It',
  ],
] as const)('%s tells of %j', (brand, paymentError, errorSubtitle, title, subtitle, buttonText) => {
  const told = builds[brand].describeOrderFailure({ paymentError, errorSubtitle });
  expect(told).toMatchObject({ title, subtitle, buttonText });
});

test.each([
  { what: 'a payment without a connection', failure: { paymentError: { status: 'FETCH_ERROR', isUnsent: true } } },
  { what: 'a higher total', failure: { newTotal: 9.35 } },
] as const)("while an order is pending, $what doesn't say that nothing was placed", ({ failure }) => {
  const { subtitle } = builds.Mervos.describeOrderFailure({ ...failure, hasPendingOrder: true });
  expect(subtitle).toMatch(/do not know yet whether your order was placed/);
});
