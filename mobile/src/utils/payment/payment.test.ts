import { loadAs } from '../../../../testing/loadAs';
import { createPaymentDetailsAction, getMaskedNameForCard } from './savedCards';

test.each([
  ['Nobix', 'android', 'DISCOVER JCB AMEX MASTERCARD VISA'],
  ['Nobix', 'ios', 'discover jcb amex mastercard visa'],
  ['ZAQ', 'android', 'JCB AMEX MASTERCARD VISA'],
  ['Mervos', 'ios', 'amex mastercard visa'],
] as const)('the wallet of %s on %s offers %s', (brand, PLATFORM_OS, networks) => {
  const { ALLOWED_CARD_NETWORKS } = loadAs<typeof import('./cardNetworks')>(brand, () => require('./cardNetworks'), {
    PLATFORM_OS,
  });
  expect(ALLOWED_CARD_NETWORKS.join(' ')).toBe(networks);
});

test('a saved card is named by its nickname or type, and pays under its network', () => {
  const card = { cardType: 'AmericanExpress', token: 'tok', maskedCardNumber: '3782XXXX0005' };
  expect(getMaskedNameForCard({ ...card, nickname: '' })).toBe('AmericanExpress **** 0005');
  expect(getMaskedNameForCard({ ...card, nickname: 'Work' })).toBe('Work **** 0005');
  expect(createPaymentDetailsAction(card)).toMatchObject({
    paymentType: 'WALLET',
    cardIssuer: 'AMEX',
    cardToken: 'tok',
  });
});
