import { screen } from '@testing-library/react-native';
import { BURGER, confirmAddress } from './checkout';
import { openScreen } from './openScreen';
import type { App, AppOptions } from './startApp';

export const TALLY = 'POST /bag/tally';

type CheckoutVisit = AppOptions & {
  isDelivery?: boolean;
  /** Runs before checkout opens, for example to redeem a deal. */
  arrange?: (app: App) => unknown;
};

/** The brand's burger is in the bag. By default, the sample customer Alex is signed in. */
export const openCheckout = ({ isDelivery, arrange, ...visit }: CheckoutVisit = {}) =>
  openScreen(
    'CHECKOUT',
    { showAsapTime: true },
    {
      signedIn: true,
      restaurant: true,
      ...visit,
      async arrange(app) {
        if (isDelivery) await confirmAddress(app);
        app.add(BURGER[app.brand]);
        await app.settled();
        await arrange?.(app);
      },
    },
  );

type Element = ReturnType<typeof screen.getByText>;

export const textOf = (node: Element | string): string =>
  typeof node === 'string' ? node : node.children.map(textOf).join('');

/** Such as `{ Subtotal: '$4.99' }`. Each test id contains the title of its total. */
export function shownTotals(): Record<string, string> {
  const values = screen.queryAllByTestId(/^reviewOrder.+Price$/);
  return Object.fromEntries(
    values.map((value) => [value.props.testID.replace(/^reviewOrder|Price$/g, ''), textOf(value)]),
  );
}
