import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { SUBMIT } from '../../../../testing/checkout';
import { openCheckout } from '../../../../testing/payments';
import { eventually } from '../../../../testing/showApp';

const GATEWAY = 'POST /payment/apple-google-pay/init';

test.each([
  { brand: 'Mervos', waitsFor: GATEWAY, leaves: false },
  { brand: 'Mervos', waitsFor: SUBMIT, leaves: true },
  { brand: 'Nobix', waitsFor: SUBMIT, leaves: false },
] as const)('$brand, while $waitsFor runs: checkout can be left: $leaves', async ({ brand, waitsFor, leaves }) => {
  const { sandbox, press, user, idle, navigationRef, currentRoute } = await openCheckout({
    brand,
    before: ({ flags }) => flags.setRemoteConfig({ showVisaAnimation: false }),
  });
  sandbox.faults.add(waitsFor, { isHeld: true });
  await press('Pay with Google Pay');
  await act(async () => phone.alerts.pop()?.buttons.at(-1)?.onPress?.());
  await eventually(() => expect(sandbox.faults.heldCount()).toBe(1));

  await user.press(screen.getByTestId('checkoutCloseButton'));
  if (!leaves) await act(async () => navigationRef.current?.goBack());
  expect(currentRoute()?.name).toBe(leaves ? 'BAG_SCREEN' : 'CHECKOUT');

  sandbox.faults.release();
  await idle();
  expect(sandbox.orders.placed()).toHaveLength(1);
  if (leaves) expect(phone.toasts.at(-1)).toMatchObject({ text1: 'Your order has been placed.' });
  else expect(currentRoute()?.name).toBe('ORDER_DETAILS');
});
