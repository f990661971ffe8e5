import { callsTo, phone } from '@corvane/platform/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { loadAs } from '../../../testing/loadAs';
import type { Brand } from '../../../testing/setBuild';
import { holdTimers } from '../../testing/clock';
import type { WalletPaymentConfig } from './configuration';
import type { PaymentButtonProps } from './PaymentButtonProps';

type Platform = typeof import('@corvane/platform');
type Setting = {
  brand?: Brand;
  config?: Partial<WalletPaymentConfig>;
  props?: Partial<PaymentButtonProps>;
  before?: (platform: Platform) => void;
};

const MERCHANT = { nonProdEnv: true, appleMerchantId: 'apple-id', googleGatewayMerchantId: 'google-id', gateway: 'g' };
const orderDetails = { displayItems: [], total: { label: 'MERVOS', amount: { value: '12.50', currency: 'USD' } } };

async function showButton(os: string, { brand = 'Mervos', config = MERCHANT, props, before }: Setting = {}) {
  const { wallet, kit, platform, theme } = loadAs(
    brand,
    () => ({
      wallet: jest.requireActual<typeof import('./index')>('./index'),
      kit: jest.requireActual<typeof import('@corvane/ui-kit')>('@corvane/ui-kit'),
      platform: jest.requireActual<Platform>('@corvane/platform'),
      theme: jest.requireActual<typeof import('../../src/theme/uiTheme')>('../../src/theme/uiTheme'),
    }),
    { PLATFORM_OS: os },
  );
  before?.(platform);
  const handlers = {
    onPaymentStartShouldContinue: () => true,
    onPaymentFinish: jest.fn().mockResolvedValue(true),
    onPaymentError: jest.fn(),
  };

  wallet.initPayment(config);
  render(
    <kit.UIComponentsProvider config={theme.uiTheme}>
      <wallet.PaymentButton total={12.5} orderDetails={orderDetails} {...handlers} {...props} />
    </kit.UIComponentsProvider>,
  );
  await act(async () => {});
  return handlers;
}

async function press(answer?: 'Pay' | 'Cancel') {
  await act(async () => void fireEvent.press(screen.getByRole('button')));
  if (answer) await act(async () => phone.pressAlertButton(answer));
}

const applePay = (platform: Platform) => platform.applePaySheet as NonNullable<Platform['applePaySheet']>;

test('Google Pay gets the total, and returns the token with the card’s description', async () => {
  const { onPaymentFinish } = await showButton('android');
  await press('Pay');

  expect(callsTo('googlePay', 'setEnvironment')).toEqual([[3]]);
  expect(callsTo('googlePay', 'requestPayment')).toEqual([
    [
      {
        cardPaymentMethod: {
          tokenizationSpecification: { type: 'PAYMENT_GATEWAY', gateway: 'g', gatewayMerchantId: 'google-id' },
          allowedCardNetworks: ['JCB', 'AMEX', 'MASTERCARD', 'VISA'],
          allowedCardAuthMethods: ['PAN_ONLY', 'CRYPTOGRAM_3DS'],
        },
        transaction: { totalPrice: '12.50', totalPriceStatus: 'FINAL', currencyCode: 'USD' },
      },
      true,
    ],
  ]);
  const [[payment]] = onPaymentFinish.mock.calls;
  expect(payment).toMatchObject({ name: 'Alex Sample', postalCode: '60602', cardDetails: '1111', cardNetwork: 'VISA' });
  expect(payment.googlePayInfo).toEqual(JSON.parse(payment.cardData));
  expect(JSON.parse(payment.attributes.Raw).paymentMethodData.tokenizationData.token).toBe(payment.cardData);
});

test('Apple Pay offers the brand’s card networks, returns the token and closes the sheet', async () => {
  const props = { applePayOptions: { requiredBillingContactFields: true, currencyCode: 'EUR' } };
  const { onPaymentFinish } = await showButton('ios', { brand: 'Nobix', props });
  await press('Pay');

  const [method, details] = callsTo('applePay', 'show')[0] ?? [];
  expect(details).toBe(orderDetails);
  expect(JSON.parse(String(method))).toMatchObject({
    requiredBillingContactFields: true,
    merchantIdentifier: 'apple-id',
    currencyCode: 'USD',
    supportedNetworks: ['Discover', 'JCB', 'Amex', 'MasterCard', 'Visa'].map((name) => `PKPaymentNetwork${name}`),
  });
  const [[payment]] = onPaymentFinish.mock.calls;
  expect(payment).toMatchObject({
    applePayInfo: JSON.parse(payment.cardData),
    postalCode: '60602',
    attributes: {
      cardIssuer: 'Visa',
      maskedCardNumber: 'Visa 1111',
      billingContact: { addressLines: ['77 W Madison St'], locality: 'Chicago', countryCode: 'US', givenName: 'Alex' },
    },
  });
  expect(callsTo('applePay', 'complete')).toEqual([['success']]);
});

describe.each(['android', 'ios'])('on %s', (os) => {
  function refuseToAnswer(platform: Platform) {
    if (os === 'ios') jest.spyOn(applePay(platform), 'canMakePayments').mockRejectedValue(new Error('Busy'));
    else jest.spyOn(platform.RNGooglePayClient, 'isReadyToPay').mockRejectedValue(new Error('Busy'));
  }

  test.each<[string, Setting]>([
    ['without a merchant id', { config: { nonProdEnv: true } }],
    ['when no card of the wallet is accepted', { config: { ...MERCHANT, allowedCardNetworks: [] } }],
    ['when the wallet fails to answer', { before: refuseToAnswer }],
  ])('there is no button %s', async (_, setting) => {
    await showButton(os, setting);
    expect(screen.queryByRole('button')).toBeNull();
  });

  test.each([{ isDisabled: true }, { onPaymentStartShouldContinue: () => false }])(
    '%p opens no sheet',
    async (props) => {
      await showButton(os, { props });
      await press();
      expect(phone.alerts).toEqual([]);
    },
  );

  test('if the customer closes the sheet, that is an error, and no payment is made', async () => {
    const { onPaymentFinish, onPaymentError } = await showButton(os);
    await press('Cancel');

    expect(onPaymentError).toHaveBeenCalledTimes(1);
    expect([onPaymentFinish.mock.calls, callsTo('applePay', 'complete')]).toEqual([[], []]);
  });
});

test('a Google Pay result without a token is an error', async () => {
  const { onPaymentFinish, onPaymentError } = await showButton('android', {
    before: ({ RNGooglePayClient }) => jest.spyOn(RNGooglePayClient, 'requestPayment').mockResolvedValue('{}'),
  });
  await press();

  expect(onPaymentError).toHaveBeenCalledTimes(1);
  expect(onPaymentFinish).not.toHaveBeenCalled();
});

test.each([
  { outcome: 'declined', onPaymentFinish: async () => false, status: 'failure' },
  { outcome: 'still open after a while', onPaymentFinish: () => new Promise<boolean>(() => {}), status: 'success' },
])('the Apple Pay sheet stays until the payment is $outcome', async ({ onPaymentFinish, status }) => {
  const runOut = holdTimers('Timeout', 20_000);
  await showButton('ios', { props: { onPaymentFinish } });
  await press('Pay');
  if (status === 'success') expect(callsTo('applePay', 'complete')).toEqual([]);

  await act(() => runOut());
  expect(callsTo('applePay', 'complete')).toEqual([[status]]);
  jest.restoreAllMocks();
});

async function refuse(): Promise<boolean> {
  throw new Error('The bag has changed');
}

test.each([
  ['the response is no JSON', 'garbled', {}],
  ['the token is no JSON', '{"token":{"paymentData":"garbled"}}', {}],
  ['the caller throws', '{}', { onPaymentFinish: refuse }],
])('the Apple Pay sheet ends as failed when %s', async (_, response, props) => {
  const { onPaymentError } = await showButton('ios', {
    props,
    before: (platform) => jest.spyOn(applePay(platform), 'show').mockResolvedValue(response),
  });
  await press();

  expect(callsTo('applePay', 'complete')).toEqual([['failure']]);
  expect(onPaymentError).toHaveBeenCalledTimes(1);
});
