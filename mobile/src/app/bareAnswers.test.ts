import { phone } from '@corvane/platform/testing';
import { screen } from '@testing-library/react-native';
import { BURGER } from '../../testing/checkout';
import { openScreen } from '../../testing/openScreen';
import { agreeToWalletSheet } from '../../testing/payments';
import { eventually } from '../../testing/showApp';

/** What Alex presses on the way to a combo in the bag, and from the bag to the payment. */
const JOURNEYS = {
  Mervos: {
    restaurant: "Pickup, Mervo's The Loop",
    toCombo: ['Meals', 'Hearth Classic Meal', /^Add to Bag/],
    toPayment: ['redeem, $3 Hearth Classic', 'CheckoutButton'],
    total: 13.31,
  },
  ZAQ: {
    restaurant: 'Pickup Order, ZAQ The Loop',
    toCombo: ['Bundles', 'Kickoff Bundle', /^Add to Bag/],
    toPayment: ['ApplyPromoButton', 'CheckoutButton', /^Checkout Now$/i],
    total: 24.67,
  },
  Nobix: {
    restaurant: /^(Pickup|Order Now).*The Loop/,
    toCombo: [
      ...['Combos', 'Cruiser Combo', /^Next/, /^Shoestring Fries/, /^Next/, /^Drive-In Cola/, /^Next/],
      /^Add to Bag/,
    ],
    toPayment: ['redeem, $3 Cruiser Burger', 'CheckoutButton', 'Drive-Thru'],
    total: 13.2,
  },
};

const BRANDS = ['Mervos', 'ZAQ', 'Nobix'] as const;

describe.each([
  { form: 'setBare', words: 'hold only what every server sends' },
  { form: 'setOther', words: 'are written as other servers write them' },
] as const)('though the answers $words', ({ form }) => {
  test.each(BRANDS)('%s takes an order, from the first start on', async (brand) => {
    const { restaurant, toCombo, toPayment, total } = JOURNEYS[brand];
    phone.permissions.location = 'granted';
    phone.signInForm = { email: 'alex@example.com', password: 'sandbox' };
    const app = await openScreen('HOME', undefined, {
      brand,
      before({ answers, flags }) {
        answers[form](true);
        flags.setRemoteConfig({ showVisaAnimation: false, showMasterCardAnimation: false });
      },
    });
    const { open, press, sandbox } = app;
    const showsRestaurant = () => screen.queryAllByText(/West Madison Street/).length > 0;

    // Without the profile the sign-in would wait for the customer's next press, and `press` for the sign-in.
    await app.user.press(screen.getByText('Sign In'));
    await eventually(() => screen.getByText(/Alex!$/));
    await app.idle();
    await open('LOCATIONS', {});
    await press(restaurant);
    await open('MENU', undefined);
    for (const control of toCombo) await press(control);
    app.add(BURGER[brand]);

    await open('BAG_SCREEN', undefined);
    if (brand === 'ZAQ') await app.fill('Enter promo code', 'SAVE10');
    for (const control of toPayment) await press(control);
    await press('Pay with Google Pay');
    await agreeToWalletSheet(app);
    expect(sandbox.orders.placed()).toMatchObject([{ total, items: [{}, {}] }]);
    expect([app.currentRoute()?.name, showsRestaurant()]).toEqual(['ORDER_DETAILS', true]);

    await open('ORDERS_SUMMARY', undefined);
    await press(/^View All Details/);
    expect(showsRestaurant()).toBe(true);
    await app.goBack();
    await press(/^Select a location,/i);
    await press(restaurant);
    await press(/^Reorder,/);
    await open('BAG_SCREEN', undefined);
    expect(screen.getByTestId('CheckoutButton')).toBeEnabled();
    expect(screen.queryByText(/unavailable|undefined|NaN/i)).toBeNull();
  });
});
