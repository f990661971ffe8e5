/*
 * Checks what the customer can do in the checkout and the bag while a payment is running. Each
 * test opens a checkout, holds one request so that the payment stops at a known point, and acts
 * during that pause. Releasing the request lets the payment end, after which the order, page,
 * toasts and bag are compared.
 */
import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { BURGER, ORDER_SUBMIT_ROUTE, SIDE } from '../../../../testing/checkout';
import { openCheckoutToPay } from '../../../../testing/payments';
import { eventually } from '../../../../testing/showApp';

const GATEWAY = 'POST /payment/apple-google-pay/init';

// Mervos lets the customer leave once the order itself is being sent, but not during the gateway
// call before it. Nobix keeps the checkout open even while the order is being sent.
test.each([
  { brand: 'Mervos', waitsFor: GATEWAY, leaves: false },
  { brand: 'Mervos', waitsFor: ORDER_SUBMIT_ROUTE, leaves: true },
  { brand: 'Nobix', waitsFor: ORDER_SUBMIT_ROUTE, leaves: false },
] as const)('$brand, while $waitsFor runs: checkout can be left: $leaves', async ({ brand, waitsFor, leaves }) => {
  const { sandbox, press, user, idle, navigationRef, currentRoute } = await openCheckoutToPay({
    brand,
    before: ({ flags }) => flags.setRemoteConfig({ showVisaAnimation: false }),
  });
  sandbox.faults.add(waitsFor, { isHeld: true });
  await press('Pay with Google Pay');
  // The wallet sheet appears as an alert here, and its last button approves the payment.
  await act(async () => phone.alerts.pop()?.buttons.at(-1)?.onPress?.());
  await eventually(() => expect(sandbox.faults.heldCount()).toBe(1));

  await user.press(screen.getByTestId('checkoutCloseButton'));
  // Where leaving is blocked, going back is tried as well as the close button, so both ways out
  // must fail.
  if (!leaves) await act(async () => navigationRef.current?.goBack());
  expect(currentRoute()?.name).toBe(leaves ? 'BAG_SCREEN' : 'CHECKOUT');

  sandbox.faults.release();
  await idle();
  expect(sandbox.orders.placed()).toHaveLength(1);
  if (leaves) expect(phone.toasts.at(-1)).toMatchObject({ text1: 'Your order has been placed.' });
  else expect(currentRoute()?.name).toBe('ORDER_DETAILS');
});

test.each(['Mervos', 'ZAQ'] as const)('%s: only the ordered dish leaves the bag, as it was ordered', async (brand) => {
  const app = await openCheckoutToPay({ brand });
  app.sandbox.faults.add(ORDER_SUBMIT_ROUTE, { isHeld: true });
  await app.press('Pay with Google Pay');
  await act(async () => phone.alerts.pop()?.buttons.at(-1)?.onPress?.());
  await eventually(() => expect(app.sandbox.faults.heldCount()).toBe(1));
  await app.user.press(screen.getByTestId('checkoutCloseButton'));
  for (const button of [/itemPlus/, /-remove$/, /^(Hearth Classic|Rookie Burger) - modify$/]) {
    // Emptying the list first makes the next check prove that this very press caused exactly one
    // toast.
    phone.toasts.length = 0;
    await app.user.press(screen.getByTestId(button));
    expect(phone.toasts).toMatchObject([{ text1: expect.stringMatching(/can no longer be changed/) }]);
  }

  const dish = { id: BURGER[brand], lineItemId: 101 };
  const page = { screen: 'SINGLE_PRODUCT_DETAILS', params: dish };
  await app.navigate('APP_TABS', { screen: 'BAG_STACK', params: page });
  await app.user.press(await eventually(() => screen.getByText('Update Bag')));
  expect(phone.toasts.at(-1)).toMatchObject({ text1: expect.stringMatching(/can no longer be changed/) });

  await act(async () => {
    for (const dish of [BURGER, SIDE]) app.add(dish[brand]);
  });
  app.sandbox.faults.release();
  await app.idle();
  expect(app.lines()).toEqual([`101: 1 ${BURGER[brand]}`, `201: 1 ${SIDE[brand]}`]);
});
