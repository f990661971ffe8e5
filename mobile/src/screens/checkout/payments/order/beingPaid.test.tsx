import { phone } from '@corvane/platform/testing';
import { act } from '@testing-library/react-native';
import { SUBMIT } from '../../../../../testing/checkout';
import { openCheckout } from '../../../../../testing/payments';
import { eventually } from '../../../../../testing/showApp';

const GATEWAY = 'POST /payment/apple-google-pay/init';

test.each([
  { ending: 'the customer closes the wallet', answer: 'Cancel', orders: 0 },
  { ending: 'the gateway fails', answer: 'Pay', fault: GATEWAY, orders: 0 },
  { ending: 'the order is refused', answer: 'Pay', fault: SUBMIT, orders: 0 },
  { ending: 'the order is placed', answer: 'Pay', orders: 1 },
])('an order is being paid from the press on Google Pay until $ending', async ({ answer, fault, orders }) => {
  const { core, sandbox, press, idle, read, select, dispatch } = await openCheckout({});
  if (fault) sandbox.faults.add(fault, { status: 400, body: { code: 'NO', type: 'VALIDATION', message: 'No' } });
  const followed = jest.fn();

  await press('Pay with Google Pay');
  // The session's end empties the payment section, and must not end the payment.
  await act(async () => dispatch(core.logoutSuccess()));
  void dispatch(core.waitForPaymentToEnd()).then(followed);
  await idle();
  expect(read(select.order.isBeingPaid)).toBe(true);
  expect(followed).not.toHaveBeenCalled();

  await act(async () =>
    phone.alerts
      .pop()
      ?.buttons.find(({ text }) => text === answer)
      ?.onPress?.(),
  );
  await eventually(() => expect(followed).toHaveBeenCalled());
  expect(read(select.order.isBeingPaid)).toBe(false);
  expect(sandbox.orders.placed()).toHaveLength(orders);
});
