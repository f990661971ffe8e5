import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import type { Brand } from '../../../../testing/setBuild';
import { openScreen } from '../../../testing/openScreen';
import { SANDBOX_BRAND_IDS } from '../../../testing/orders';
import { eventually } from '../../../testing/showApp';
import type { App } from '../../../testing/startApp';

const SAM = 'sam@example.com';
const AFRESH = { forceRefetch: true, subscribe: false };
const RETRY = /^(Try again|Refresh)$/;

type List = {
  list: string;
  at:
    | 'ORDERS_SUMMARY'
    | 'LOCATIONS'
    | 'MENU'
    | 'DEALS_LIST'
    | 'USER_REWARDS'
    | 'YOUR_REWARDS_LIST'
    | 'REWARDS_ACTIVITY'
    | 'USER_FAVORITES'
    | 'FAVORITE_LOCATIONS'
    | 'PAYMENT_METHODS'
    | 'MY_TEAMS';
  /** The request that loads the list. */
  route: string;
  /** The text for an empty list. Not set for the menu, which is never empty. */
  none?: RegExp;
  entry: RegExp;
  /** Gives the signed-in customer (Sam) a first entry, and loads the list as another screen would. */
  fill?: (app: App) => unknown;
};

const orders: List = {
  list: 'orders',
  at: 'ORDERS_SUMMARY',
  route: 'GET /order/history',
  none: /haven.t placed any orders/,
  entry: /^View (All )?Details$/,
  fill({ brand, sandbox, dispatch, endpoints }) {
    sandbox.orders.give(SANDBOX_BRAND_IDS[brand], SAM);
    return dispatch(endpoints.getOrders.initiate());
  },
};

const offers: List = {
  list: 'offers',
  at: 'USER_REWARDS',
  route: 'GET /customer/account/rewards',
  none: /No New Rewards|Convert your points/,
  entry: /Cruiser Burger|^Expires /,
  fill({ brand, sandbox, dispatch, endpoints }) {
    if (brand === 'ZAQ') sandbox.certificates.give('ZAQ', SAM, 'free-fudge-brownie', 20);
    else sandbox.offers.set(SANDBOX_BRAND_IDS[brand], SAM, ['set-price']);
    return dispatch(endpoints.getUserRewards.initiate(undefined, AFRESH));
  },
};

const deals: List = { ...offers, list: 'deals', at: 'DEALS_LIST', none: /^Check again soon$/, entry: /Hearth Classic/ };

const ownRewards: List = { ...offers, list: 'rewards', at: 'YOUR_REWARDS_LIST' };

const favoriteItems: List = {
  list: 'favourite items',
  at: 'USER_FAVORITES',
  route: 'GET /customer/account/preferences/favorite/items',
  none: /No Favorite Menu Items/,
  entry: /^Manage all$/i,
  async fill({ brand, read, select, dispatch, endpoints }) {
    const [productId = ''] = Object.keys(read(select.menu.products));
    await dispatch(endpoints.saveFavoriteItem.initiate({ productId, favHashCode: brand, quantity: 1 }));
    return dispatch(endpoints.getFavoriteItems.initiate());
  },
};

const favoriteStores: List = {
  list: 'favourite restaurants',
  at: 'FAVORITE_LOCATIONS',
  route: 'GET /customer/account/preferences/favorite/locations',
  none: /No Favorite Locations/,
  entry: /Madison/,
  async fill({ read, select, dispatch, endpoints }) {
    await dispatch(endpoints.saveFavoriteLocation.initiate({ location: { id: read(select.user.storeId) } }));
    return dispatch(endpoints.getFavoriteLocation.initiate());
  },
};

const cards: List = {
  list: 'cards',
  at: 'PAYMENT_METHODS',
  route: 'GET /wallet/cards',
  none: /^Add new credit card$/i,
  entry: /Everyday/,
  fill({ brand, sandbox, dispatch, endpoints }) {
    // The button "Add new credit card" disappears when the wallet is full. Nobix's wallet has room for more cards.
    const numbers = ['4111111111111111', '5555555555554444', '4000000000000002', '378282246310005', '6011111111111117'];
    for (const number of numbers.slice(brand === 'Nobix' ? 0 : 2)) {
      sandbox.wallets.give(SANDBOX_BRAND_IDS[brand], SAM, number, { nickname: 'Everyday' });
    }
    return dispatch(endpoints.getUserPaymentCards.initiate(undefined, AFRESH));
  },
};

const restaurants: List = {
  list: 'restaurants',
  at: 'LOCATIONS',
  route: 'GET /stores',
  none: /^(Consider Moving|No Stores Found)$/,
  entry: /Madison/,
  fill: ({ dispatch, endpoints }) => dispatch(endpoints.getStoreList.initiate({ lat: 41.8837, long: -87.6324 })),
};

const menu: List = { list: 'menu', at: 'MENU', route: 'GET /menu/products', entry: /^(Meals|Burgers)$/ };

const teams: List = {
  list: 'teams',
  at: 'MY_TEAMS',
  route: 'GET /customer/account/survey',
  none: /^Tell us your team/,
  entry: / Bisons$/,
  fill: ({ dispatch, endpoints }) =>
    dispatch(
      endpoints.putMyTeamsSurvey.initiate({ added: [{ questionId: 'football', id: 'football-1' }], removed: [] }),
    ),
};

const pointsHistory: List = {
  list: 'points history',
  at: 'REWARDS_ACTIVITY',
  route: 'GET /customer/account/loyalty/pointsactivity',
  none: /^You have 0 pts$/,
  entry: /^\+50 Points$/,
  async fill({ sandbox, dispatch, endpoints }) {
    sandbox.points.change('ZAQ', SAM, { balance: 50 });
    await dispatch(endpoints.getUserRewardsLoyaltyProfile.initiate(undefined, AFRESH));
    return dispatch(endpoints.getUserRewardsPointsActivity.initiate({ fromDate: '2025-06-10' }, AFRESH));
  },
};

const ALL = ['Mervos', 'ZAQ', 'Nobix'] as const;

const LISTS: (List & { brand: Brand })[] = [
  ...[orders, favoriteItems, favoriteStores, cards, restaurants].flatMap((list) =>
    ALL.map((brand) => ({ ...list, brand })),
  ),
  // Nobix is left out, because its whole app waits for the menu.
  { ...menu, brand: 'Mervos' },
  { ...deals, brand: 'Mervos' },
  ...[menu, offers, ownRewards, teams, pointsHistory].map((list) => ({ ...list, brand: 'ZAQ' as const })),
  { ...offers, brand: 'Nobix' },
];

test.each(LISTS)(
  '$list at $brand: a failure offers another try, a load shows a loader, and only a loaded list is called empty',
  async ({ at, brand, route, none, fill, entry }) => {
    phone.permissions.location = 'granted';
    // In the middle of a lake, where no restaurant is nearby.
    phone.position = { latitude: 43.8, longitude: -87 };
    const app = await openScreen(at, undefined, {
      brand,
      signedIn: SAM,
      restaurant: at !== 'LOCATIONS',
      before({ faults, flags, offers: held }) {
        faults.add(route, { status: 400, times: 99 });
        flags.setRemoteConfig({ showFeaturedDeals: false });
        held.set(SANDBOX_BRAND_IDS[brand], SAM, []);
      },
    });
    const shown = () => ({
      retry: screen.queryAllByText(RETRY).length > 0,
      loader: screen.queryAllByLabelText('Loading').length > 0,
      none: !!none && screen.queryAllByText(none).length > 0,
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
    if (none) expect(shown()).toEqual({ ...nothing, none: true });

    await act(async () => void (await fill?.(app)));
    await app.idle();
    expect(shown()).toEqual({ ...nothing, entry: true });
  },
);
