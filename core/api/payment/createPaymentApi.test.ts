import { EOrderOption } from '../../domain/enums/orders';
import { AccountType, EPaymentType } from '../../domain/enums/payments';
import { coreSelect } from '../../select/coreSelect';
import { initiatePostOrderRequest } from '../../store/actions/order';
import { clearNativePaymentData } from '../../store/actions/payments';
import { visitSandbox } from '../../testing/visitSandbox';

async function atPayment() {
  const visit = await visitSandbox();
  const { endpoints, run } = visit;
  await visit.signIn();
  await visit.enter('1001');
  visit.addLine('brown-butter-cookie', 6);
  await run(endpoints.getUserPaymentCards.initiate());
  return { ...visit, tally: await run(endpoints.postTally.initiate({})) };
}

describe('a payment with the phone’s wallet', () => {
  const pay = ({ dispatch, endpoints, settled, tally }: Awaited<ReturnType<typeof atPayment>>) =>
    dispatch(endpoints.nativePaymentFP.initiate({ paymentData: {}, totalAmount: 10, tally, timestamp: 7 })).finally(
      settled,
    );

  test('sends the order only after its keys are stored', async () => {
    const visit = await atPayment();
    await pay(visit);
    const stored = visit.actions.findIndex(visit.endpoints.nativePaymentFP.matchFulfilled);

    expect(visit.getState().payment.nativePaymentData.paymentKeys).toHaveLength(1);
    expect(visit.actions.slice(stored)).toContainEqual(initiatePostOrderRequest({ timestamp: 7 }));
  });

  test('that the gateway rejects sends no order, isn’t retried and signs nobody out', async () => {
    const visit = await atPayment();
    visit.sandbox.faults.add('POST /gateway', { status: 401, times: 9 });
    await pay(visit);

    expect(visit.statusesOf('POST /gateway')).toEqual([401]);
    expect(visit.actions).toContainEqual(clearNativePaymentData());
    expect(visit.actions.some(initiatePostOrderRequest.match)).toBe(false);
    expect(visit.getState().userData.isLoggedIn).toBe(true);
  });
});

describe('a gift card', () => {
  test.each([
    ['covers the order', '6006490000000100', undefined],
    [
      'doesn’t cover the order',
      '6006490000000005',
      expect.objectContaining({ type: 'Insufficient balance', payload: '5.00' }),
    ],
  ])('that %s is applied', async (_, number, meta) => {
    const { endpoints, run } = await atPayment();
    const result = await run(endpoints.postRetrieveGiftCardPrepaidBalance.initiate({ number, pin: '1234' }));
    expect(result).toEqual({ data: { maskedCardNumber: number, pin: '1234', balanceValue: expect.any(Number) }, meta });
  });

  test.each([
    ['is empty', '6006490000000000', 'alex', 'checkout.payWithGiftCardModal.gitCardZeroBalance'],
    ['is unknown', '1', 'alex', 'giftCard.checkNumberAndPin'],
    ['is inactive', '6006490000000040', 'alex', 'account.giftCardIsNotActive'],
    ['is in one’s own wallet', '6006490000000025', 'alex', 'checkout.payWithGiftCardModal.giftCardAlreadyBeenSaved'],
    [
      'is in another’s wallet',
      '6006490000000025',
      'sam',
      'checkout.payWithGiftCardModal.giftCardAlreadyBeenSavedToAnotherAccount',
    ],
  ])('that %s is rejected with its own message', async (_, number, customer, message) => {
    const { dispatch, endpoints, run, signIn } = await visitSandbox();
    await signIn(`${customer}@example.com`);
    await run(endpoints.getUserPaymentCards.initiate());

    const { error } = await dispatch(endpoints.postRetrieveGiftCardPrepaidBalance.initiate({ number, pin: '1234' }));
    expect(error).toMatchObject({ data: { message } });
  });

  test('from the hosted form is applied only once, and not if it is empty', async () => {
    const { sandbox, dispatch, endpoints } = await atPayment();
    const apply = ({ sessionKey, paymentKeys, maskedCardNumber }: ReturnType<typeof sandbox.gateway.enterCard>) => {
      const body = { sessionKey, paymentKey: paymentKeys[0], fulfillmentType: EOrderOption.PICKUP };
      const retrieveBalanceRequest = { body, locationId: '1001' };
      const args = { retrieveBalanceRequest, maskedCardNumber, paymentKeys };
      return dispatch(endpoints.postRetrieveGiftCardBalance.initiate(args));
    };

    const card = sandbox.gateway.enterCard('6006490000000100');
    const { maskedCardNumber, paymentKeys } = card;
    expect((await apply(card)).data).toEqual({ balanceValue: 100, maskedCardNumber, paymentKeys });
    expect((await apply(card)).error).toMatchObject({
      data: 'checkout.payWithGiftCardModal.giftCardAlreadyBeenApplied',
    });
    expect(sandbox.requests('POST /gift-card')).toHaveLength(1);

    const empty = await apply(sandbox.gateway.enterCard('6006490000000000'));
    expect(empty.error).toMatchObject({ data: 'checkout.payWithGiftCardModal.gitCardZeroBalance' });
  });

  test.each([
    ['has the balance', {}],
    ['has a balance of 0', { garbled: { body: '{"response":{"balance":{"value":0}}}' } }],
  ])('that is topped up is applied with its new balance, if the response %s', async (_, fault) => {
    const { sandbox, endpoints, getState, run, settled } = await atPayment();
    sandbox.faults.add('POST /gift-card/reload', fault);
    const number = '6006490000000025';
    const payments = [{ paymentType: EPaymentType.WALLET, cardToken: 'card-work', amount: 10 }];
    await run(
      endpoints.reloadGiftCard.initiate({
        customerId: '',
        'corv-channel': 'MOBAND',
        payments,
        giftCard: { number },
        purchaseInfo: {},
        shownBalance: 25,
      }),
    );
    await settled();

    expect(coreSelect.payment.giftCards(getState())).toMatchObject([{ maskedCardNumber: number, balanceValue: 35 }]);
  });
});

test.each([
  ['the default card makes the next one the default', 'card-everyday', 'card-declined'],
  ['another card leaves the default', 'card-work', 'card-everyday'],
])('removing %s', async (_, cardToken, defaultToken) => {
  const { endpoints, getState, run, settled } = await atPayment();
  await run(
    endpoints.removeUserPaymentCard.initiate({
      cardToken,
      accountType: AccountType.CARD,
      nextCard: { token: 'card-declined' },
    }),
  );
  await settled();

  const cards = getState().userData.userDetails.creditCards;
  expect(cards).toHaveLength(2);
  expect(cards?.filter(({ preferred }) => preferred)).toMatchObject([{ token: defaultToken }]);
});
