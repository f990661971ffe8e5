import { EPaymentType } from '../../domain/enums/payments';
import { createTestStore } from '../../testing/createTestStore';
import { sandboxPerTest } from '../../testing/sandboxPerTest';
import { addGiftCardPrepaid } from '../actions/payments';
import { initialState } from '../initialState';

const server = sandboxPerTest();

const giftCard = (maskedCardNumber: string, balanceValue: number, nickname?: string) =>
  addGiftCardPrepaid({ data: { maskedCardNumber, balanceValue, nickname } });

test('the end of the payment session keeps the applied gift cards; a reset does not', () => {
  const { dispatch, getState, slices } = createTestStore();
  const { actions } = slices.payment;
  dispatch(giftCard('1111', 10));
  dispatch(actions.updatePaymentDetails({ cardToken: 'token' }));
  dispatch(actions.setPayAtLocation(EPaymentType.PAY_AT_LOCATION));
  const { giftCardData } = getState().payment;

  dispatch(actions.deletePaymentSession());
  expect(getState().payment).toEqual({ ...initialState.payment, giftCardData });

  dispatch(actions.resetPaymentData());
  expect(getState().payment).toEqual(initialState.payment);
});

test('a gift card that is applied twice is listed once, with the newer balance', () => {
  const { dispatch, getState } = createTestStore();
  for (const action of [giftCard('1111', 10, 'Birthday'), giftCard('2222', 5), giftCard('1111', 30)]) dispatch(action);

  expect(getState().payment.giftCardData.giftCards).toEqual([
    { maskedCardNumber: '1111', balanceValue: 30, nickname: 'Birthday' },
    { maskedCardNumber: '2222', balanceValue: 5 },
  ]);
});

test('the error of a rejected gift card stays until another one is accepted', async () => {
  const { dispatch, endpoints, getState } = createTestStore();
  const error = () => getState().payment.giftCardData.error;
  server.refuse('POST /gift-card/prepaid', 400, { data: { errors: [{ message: 'Card has zero balance' }] } });

  await dispatch(endpoints.postRetrieveGiftCardPrepaidBalance.initiate({ number: '1111', pin: '1' }));
  expect(error()).toEqual({
    type: 'Card has zero balance',
    message: 'checkout.payWithGiftCardModal.gitCardZeroBalance',
  });

  dispatch(giftCard('2222', 5));
  expect(error()).toBeUndefined();
});

test("the form for saving a card doesn't change the session of the payment form", async () => {
  const { dispatch, endpoints, getState } = createTestStore();
  server.answer('POST /payment', { sessionKey: 'paying', accessToken: 'pay-token' });
  server.answer('POST /wallet/init', { sessionKey: 'saving', accessToken: 'save-token', hostedPageUrl: 'page' });

  await dispatch(endpoints.fiServPaymentInitialization.initiate());
  await dispatch(endpoints.addFiServCardInitialization.initiate());

  expect(getState().payment.cardPaymentData).toMatchObject({
    paymentSession: 'paying',
    accessToken: 'pay-token',
    hostedPageUrl: 'page',
    addCardInitialization: {
      sessionKey: 'saving',
      accessToken: 'save-token',
      extraObjects: { billingAddress: { country: 'US' } },
    },
  });
});
