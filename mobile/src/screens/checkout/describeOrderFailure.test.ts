import { inEachBrand } from '../../../testing/inEachBrand';

const builds = inEachBrand<typeof import('./describeOrderFailure')>(() => require('./describeOrderFailure'));

const GENERIC = 'We are experiencing technical difficulties. Please try again later.';
const refusal = (code: string) => ({ status: 400, data: { code, message: 'From the server' } });

test.each([
  ['ZAQ', refusal('POS_FAILED'), 'Ours', 'Payment error', 'Ours', undefined],
  ['Nobix', refusal('POS_FAILED'), 'Ours', 'Error', 'Ours', 'Got It'],
  ['Nobix', refusal('PAYMENT_NOT_VALID'), GENERIC, 'We’re Sorry...', 'From the server', undefined],
  ['Mervos', refusal('PAYMENT_NOT_VALID'), GENERIC, 'We’re Sorry...', GENERIC, undefined],
  ['Mervos', { status: 500 }, 'Ours', 'Error', GENERIC, undefined],
  ['Mervos', { status: 'FETCH_ERROR' }, 'Ours', 'Network Error', expect.stringMatching(/do not know yet/), undefined],
] as const)('%s tells of %j', (brand, paymentError, errorSubtitle, title, subtitle, buttonText) => {
  const told = builds[brand].describeOrderFailure({ paymentError, errorSubtitle });
  expect(told).toMatchObject({ title, subtitle, buttonText });
});
