import { act, screen } from '@testing-library/react-native';
import type { Brand } from '../../../../testing/setBuild';
import { openScreen } from '../../../testing/openScreen';
import { BRANDS } from '../../../testing/orders';
import { eventually } from '../../../testing/showApp';
import type { App } from '../../../testing/startApp';

const SAM = 'sam@example.com';
const RETRY = /^(Try again|Refresh)$/;

type List = {
  list: string;
  brand: Brand;
  /** Where the customer sees it. */
  at: 'ORDERS_SUMMARY';
  route: string;
  /** What says that there is nothing. */
  none: RegExp;
  /** Gives the customer a first entry, and loads it as any screen might. */
  fill: (app: App) => unknown;
  entry: RegExp;
};

const orders = {
  list: 'orders',
  at: 'ORDERS_SUMMARY',
  route: 'GET /order/history',
  fill({ brand, sandbox, dispatch, endpoints }: App) {
    sandbox.orders.give(BRANDS[brand], SAM, {});
    return dispatch(endpoints.getOrders.initiate());
  },
  entry: /View All Details|View Details/,
} as const;

const LISTS: List[] = [
  { ...orders, brand: 'Mervos', none: /haven't placed any orders/ },
  { ...orders, brand: 'ZAQ', none: /haven’t placed any orders/ },
  { ...orders, brand: 'Nobix', none: /haven’t placed any orders/ },
];

test.each(LISTS)(
  '$list at $brand: a failure offers another try, a load shows a loader, and only a loaded list is called empty',
  async ({ at, brand, route, none, fill, entry }) => {
    const app = await openScreen(at, undefined, {
      brand,
      signedIn: SAM,
      restaurant: true,
      before: ({ faults }) => faults.add(route, { status: 400, times: 99 }),
    });
    const shown = () => ({
      retry: screen.queryAllByText(RETRY).length > 0,
      loader: screen.queryAllByRole('progressbar').length > 0,
      none: screen.queryAllByText(none).length > 0,
      entry: screen.queryAllByText(entry).length > 0,
    });
    const nothing = { retry: false, loader: false, none: false, entry: false };
    expect(shown()).toEqual({ ...nothing, retry: true });

    app.sandbox.faults.clear();
    app.sandbox.faults.add(route, { isHeld: true });
    await app.user.press(screen.getByText(RETRY));
    await eventually(() => expect(shown()).toEqual({ ...nothing, loader: true }));

    app.sandbox.faults.release();
    await app.idle();
    expect(shown()).toEqual({ ...nothing, none: true });

    await act(async () => void (await fill(app)));
    await app.idle();
    expect(shown()).toEqual({ ...nothing, entry: true });
  },
);
