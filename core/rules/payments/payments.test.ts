import { loadAs } from '../../../testing/loadAs';
import { splitOverGiftCards } from './splitOverGiftCards';

const walletOn = (PLATFORM_OS: string) =>
  loadAs<typeof import('./walletPayloads')>('Mervos', () => require('./walletPayloads'), { PLATFORM_OS });

test.each([
  [30, [20, 15], ['20 of 20, 0 left', '10 of 15, 5 left'], 0],
  [30, [12.34], ['12.34 of 12.34, 0 left'], 17.66],
  [0.3, [0.1, 0.2, 5], ['0.1 of 0.1, 0 left', '0.2 of 0.2, 0 left', '0 of 5, 5 left'], 0],
  [4, [], [], 4],
])('%p over gift cards of %j', (amount, balances, charges, remainingTotal) => {
  const cards = balances.map((balanceValue) => ({ balanceValue, maskedCardNumber: '1' }));
  const { transformedGiftCards, ...rest } = splitOverGiftCards(amount, cards);

  expect(
    transformedGiftCards.map((c) => `${c.subtractedGCValue} of ${c.balanceValue}, ${c.remainingGCValue} left`),
  ).toEqual(charges);
  expect(rest).toEqual({ remainingTotal, isBalanceCovered: remainingTotal === 0 });
});

describe('a wallet payment', () => {
  const place = { locality: 'Chicago', administrativeArea: 'IL', postalCode: '60601' };
  const info = {
    cardNetwork: 'VISA',
    cardDetails: '4242',
    billingAddress: { name: 'Al Lee', address1: '1 Elm', ...place },
  };
  const google = { Raw: JSON.stringify({ paymentMethodData: { info } }) };
  const billingContact = { givenName: 'Al', familyName: 'Lee', addressLines: ['1 Elm'], ...place };
  const apple = { cardIssuer: 'VISA', maskedCardNumber: '4242', billingContact };
  const answerWith = (attributes: object) => ({
    PaymentKeys: ['key'],
    Attributes: Object.entries(attributes).map(([Key, Value]) => ({ Key, Value })),
  });

  test.each([
    ['android', google, 'googlepay', 'GOOGLE_PAY'],
    ['ios', apple, 'applepay', 'APPLE_PAY'],
  ])('on %s', (os, attributes, paymentMethod, paymentType) => {
    const wallet = walletOn(os);
    const tally = { fulfillment: { storeLocation: { locationId: '' }, locationId: '7' } };

    expect(wallet.assembleInitExternalPaymentRequestPayload(tally, 12.345)).toMatchObject({
      body: { totalAmount: 12.35 },
      params: { paymentMethod, locationId: '7' },
    });
    expect(wallet.assembleNativePaymentDetails(answerWith(attributes), 'session')).toEqual({
      paymentKeys: ['key'],
      paymentType,
      cardIssuer: 'VISA',
      nameOnCard: 'Al Lee',
      maskedCardNumber: '4242',
      paymentSession: 'session',
      billingAddress: { line1: '1 Elm', line2: '', city: 'Chicago', stateProvinceCode: 'IL', postalCode: '60601' },
      postalCode: '60601',
    });
  });

  test('needs no billing contact, but a key and readable card data', () => {
    const { assembleNativePaymentDetails } = walletOn('android');
    expect(assembleNativePaymentDetails(answerWith({}))).toMatchObject({ nameOnCard: '', postalCode: '' });
    expect(() => assembleNativePaymentDetails(answerWith({ Raw: '{' }))).toThrow();
    expect(() => assembleNativePaymentDetails({ ...answerWith(google), PaymentKeys: [] })).toThrow();
  });
});
