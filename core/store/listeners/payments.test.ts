import { EPaymentType } from '../../domain/enums/payments';
import { createTestStore } from '../../testing/createTestStore';
import { sandboxPerTest } from '../../testing/sandboxPerTest';
import { initiatePostOrderRequest } from '../actions/order';
import { payAtLocation, prepareSavedGiftCardsAction } from '../actions/payments';
import type { ListenerRegistrar } from '../ListenerRegistrar';

const server = sandboxPerTest();

test('paying at the restaurant stores the payment type before the order is requested', () => {
  const orderRequested = jest.fn();
  const appListener: ListenerRegistrar = (startListening) =>
    startListening({
      actionCreator: initiatePostOrderRequest,
      effect: ({ payload }, { getState }) => orderRequested(payload, getState().payment.payAtLocationData),
    });

  createTestStore({ listeners: [appListener] }).dispatch(
    payAtLocation({ paymentType: EPaymentType.NO_PAYMENT, timestamp: 7 }),
  );

  expect(orderRequested.mock.calls).toEqual([[{ timestamp: 7 }, { paymentType: EPaymentType.NO_PAYMENT }]]);
});

test('only the saved gift cards with a balance are applied', async () => {
  const { dispatch, endpoints, getState } = createTestStore();
  const giftCards = [
    { number: '1', balance: { value: 0 } },
    { number: '2', nickname: 'Mum', balance: { value: 8 } },
    { number: '3' },
  ];
  server.answer('GET /wallet/cards', { giftCards });
  await dispatch(endpoints.getUserPaymentCards.initiate());

  dispatch(prepareSavedGiftCardsAction());

  expect(getState().payment.giftCardData.giftCards).toEqual([
    { maskedCardNumber: '2', nickname: 'Mum', balanceValue: 8 },
  ]);
});
