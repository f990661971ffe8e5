import { loadAs } from '../../../../../testing/loadAs';

test.each([
  ['Nobix', { paymentType: 'CARD', cardIssuer: 'AmericanExpress' }, 'AMEX'],
  ['Nobix', { paymentType: 'WALLET', cardIssuer: 'Amex' }, 'AMEX'],
  ['Nobix', { paymentType: 'APPLE_PAY', cardIssuer: 'Visa' }, 'APPLE_PAY'],
  ['Mervos', { paymentType: 'CARD', cardIssuer: 'Visa' }, 'VISA'],
  ['Mervos', { paymentType: 'CARD', cardIssuer: 'Amex' }, undefined],
  ['Mervos', undefined, undefined],
] as const)('%s shows the payment %j with the icon %s', (brand, payment, key) => {
  const icons = loadAs<typeof import('./paymentSystemIcons')>(brand, () => require('./paymentSystemIcons'));
  const Icon = icons.getPaymentSystemIcon(payment);
  expect(Object.entries(icons.paymentSystemIcons).find(([, icon]) => icon === Icon)?.[0]).toBe(key);
});
