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
  'a saved card is reported, and a toast is shown unless it is hidden (%s)',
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
  { code: 'WALLET_LIMIT_REACHED', message: 'Limit', says: () => text('paymentMethods.walletLimitReached') },
  { code: 'DUPLICATE_CARD', message: 'It is in your wallet.', says: () => 'It is in your wallet.' },
  { code: 'OTHER', says: () => text('common.genericError') },
])('if a card is rejected with $code, the toast tells why', async ({ says, ...refusal }) => {
  const app = await startApp({ signedIn: true });
  app.sandbox.faults.add('POST /wallet/cards', { status: 400, body: { ...refusal, data: { errorMessage: 'No' } } });
  await saveCard(app);

  expect(phone.toasts).toMatchObject([{ type: 'error', text1: says() }]);
  expect(eventsNamed('errors')).toEqual([
    { error_category: 'Profile Error', error_description: says(), error_description_vendor: 'No' },
  ]);
});

it('a card that wasn’t sent isn’t called rejected, and neither is one whose rejection has ended the session', async () => {
  const app = await startApp({ signedIn: true });
  phone.isOnline = false;
  await saveCard(app);
  phone.isOnline = true;
  app.sandbox.faults.add('POST /wallet/cards', { status: 401, body: { message: 'No token' }, times: 2 });
  await saveCard(app);
  expect(phone.toasts.map(({ text1 }) => text1)).toEqual([text('common.networkError')]);
});

it('Nobix tells whether a gift card was saved, unless the screen does so', async () => {
  const app = await startApp({ brand: 'Nobix', signedIn: true });
  app.sandbox.giftCards.change('NOBIX', '6006490000000010', { owner: 'sam@example.com' });
  phone.toasts.length = 0;
  for (const number of ['6006490000000005', '6006490000000025', '6006490000000010', '6006490000000000', '1'])
    await saveGiftCard(app, number);
  await saveGiftCard(app, '6006490000000000', { shouldHideErrorToast: true });

  const keys = [
    'toast.giftCardAdded',
    'account.giftCardAlreadySaved',
    'checkout.payWithGiftCardModal.giftCardAlreadyBeenSavedToAnotherAccount',
    'account.giftCardZeroBalance',
    'giftCard.checkNumberAndPin',
  ];
  expect(phone.toasts.map(({ text1 }) => text1)).toEqual(keys.map((key) => text(key)));
  expect(eventsNamed('wallet')).toEqual([{ wallet_action: 'Add', wallet_type: 'Gift', wallet_section: '' }]);
  expect(eventsNamed('errors')).toHaveLength(4);
});

it('Nobix calls a card without a nickname by its type and number', async () => {
  const app = await startApp({ brand: 'Nobix', signedIn: true });
  const account = { accountType: AccountType.CARD, paymentCard: { cardType: 'VISA', maskedCardNumber: '4242' } };
  app.sandbox.faults.add('POST /wallet/cards', { status: 200, body: { account } });
  await app.dispatch(app.endpoints.addCardFiServ.initiate({ payload: { account } }));
  expect(phone.toasts.at(-1)?.text1).toContain('VISA ****4242');
});
