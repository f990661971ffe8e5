import { AccountType, type AddCardMeta } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { eventsNamed } from '../../../../testing/checkout';
import { type App, startApp } from '../../../../testing/startApp';

const text = (key: string, name?: string) =>
  jest.requireActual<typeof import('../../../locales/t')>('../../../locales/t').tUnchecked(key, { name });

function saveCard({ dispatch, endpoints, sandbox }: App, meta?: AddCardMeta) {
  const { sessionKey, paymentKeys } = sandbox.gateway.enterCard('378282246310005');
  const card = {
    nickname: 'Travel',
    preferred: false,
    cardType: 'AMERICANEXPRESS',
    nameOnCard: 'Alex',
    postalCode: '60614',
  };
  return dispatch(endpoints.addCard.initiate({ payload: { ...card, sessionKey, paymentKey: paymentKeys[0] }, meta }));
}

function saveGiftCard({ dispatch, endpoints }: App, number: string, meta?: AddCardMeta) {
  const account = { accountType: AccountType.GIFT_CARD, giftCard: { number, pin: '1234' } };
  return dispatch(endpoints.addCardFiServ.initiate({ payload: { account }, meta }));
}

it.each([false, true])(
  'a saved card is reported, and announced unless that is unwanted (%s)',
  async (shouldHideToast) => {
    const app = await startApp({ signedIn: true });
    await saveCard(app, { shouldHideToast, walletSectionName: 'Checkout' });

    expect(eventsNamed('wallet')).toEqual([
      { wallet_action: 'Add', wallet_type: 'Credit', wallet_section: 'Checkout' },
    ]);
    expect(eventsNamed('add_new_credit_card')).toMatchObject([{ credit_type: 'AMERICANEXPRESS' }]);
    expect(phone.toasts).toMatchObject(shouldHideToast ? [] : [{ text1: text('toast.cardAdded') }]);
  },
);

it.each([
  ['WALLET_LIMIT_REACHED', 'paymentMethods.walletLimitReached'],
  ['OTHER', 'common.networkError'],
])('a card refused with %s is explained', async (code, key) => {
  const app = await startApp({ signedIn: true });
  app.sandbox.faults.add('POST /wallet/cards', { status: 400, body: { code, data: { errorMessage: 'No' } } });
  await saveCard(app);

  expect(phone.toasts).toMatchObject([{ type: 'error', text1: text(key) }]);
  expect(eventsNamed('errors')).toEqual([
    { error_category: 'Profile Error', error_description: text(key), error_description_vendor: 'No' },
  ]);
});

it('Nobix says what became of a gift card, unless the screen does', async () => {
  const app = await startApp({ brand: 'Nobix', signedIn: true });
  phone.toasts.length = 0;
  for (const number of ['6006490000000005', '6006490000000025', '6006490000000000', '1'])
    await saveGiftCard(app, number);
  await saveGiftCard(app, '6006490000000000', { shouldHideErrorToast: true });

  const keys = [
    'toast.giftCardAdded',
    'account.giftCardAlreadySaved',
    'account.giftCardZeroBalance',
    'account.saveCommonError',
  ];
  expect(phone.toasts.map(({ text1 }) => text1)).toEqual(keys.map((key) => text(key)));
  expect(eventsNamed('wallet')).toEqual([{ wallet_action: 'Add', wallet_type: 'Gift', wallet_section: '' }]);
  expect(eventsNamed('errors')).toHaveLength(3);
});

it('Nobix names a card without a nickname by its type and number', async () => {
  const app = await startApp({ brand: 'Nobix', signedIn: true });
  const account = { accountType: AccountType.CARD, paymentCard: { cardType: 'VISA', maskedCardNumber: '4242' } };
  app.sandbox.faults.add('POST /wallet/cards', { status: 200, body: { account } });
  await app.dispatch(app.endpoints.addCardFiServ.initiate({ payload: { account } }));
  expect(phone.toasts.at(-1)?.text1).toContain('VISA ****4242');
});
