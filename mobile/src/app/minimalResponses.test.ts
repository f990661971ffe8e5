/*
 * Takes a customer through whole journeys in the running app while the sandbox server answers in
 * one of two unusual forms. The first journey signs in, picks a restaurant, fills the bag, pays
 * and reorders; the second saves a card and then splits a payment between a gift card and a new
 * card. The first journey reads its presses and expected totals from one entry per brand, so all
 * brands share the same steps. Each step builds on the state that the step before it left in the
 * app, so their order matters.
 */
import { phone } from '@corvane/platform/testing';
import { screen } from '@testing-library/react-native';
import { openScreen } from '../../testing/openScreen';
import {
  AMEX,
  agreeToWalletSheet,
  hostedForm,
  openCheckoutToPay,
  submittedPayments,
  VISA,
} from '../../testing/payments';
import { eventually } from '../../testing/showApp';

/** What the customer Alex presses to add a combo, to add a dish with bacon, and to pay. */
const JOURNEYS = {
  Mervos: {
    restaurant: "Pickup, Mervo's The Loop",
    toCombo: ['Meals', 'Hearth Classic Meal', /^Add to Bag/],
    toDish: ['Slow Roasts', 'Hearth Classic', /^Modify/, /^Bacon/, /^(Save|Done|Apply)/, /^Add to Bag/],
    side: 'corkscrew-fries-medium',
    saving: 'redeem, $3 Hearth Classic',
    bagTotal: '$16.15',
    toPayment: ['CheckoutButton'],
    total: 17.81,
  },
  ZAQ: {
    restaurant: 'Pickup Order, ZAQ The Loop',
    toCombo: ['Bundles', 'Kickoff Bundle', /^Add to Bag/],
    toDish: ['Burgers', 'Rookie Burger', /^Bacon/, /^Add to Bag/],
    side: 'pretzel-bats',
    saving: 'ApplyPromoButton',
    bagTotal: '$36.45',
    toPayment: ['CheckoutButton'],
    total: 33.47,
  },
  Nobix: {
    restaurant: /^(Pickup|Order Now).*The Loop/,
    toCombo: [
      ...['Combos', 'Cruiser Combo', /^Next/, /^Shoestring Fries/, /^Next/, /^Drive-In Cola/, /^Next/],
      /^Add to Bag/,
    ],
    toDish: ['Burgers', 'Cruiser Burger', 'Bacon', /^Add to Bag/],
    // An automatic discount applies to this side.
    side: 'cheese-dippers',
    saving: 'redeem, $3 Cruiser Burger',
    bagTotal: '$15.56',
    toPayment: ['CheckoutButton', 'Drive-Thru'],
    total: 17.15,
  },
};

/**
 * The literal types let a brand index `JOURNEYS`; `Object.keys` would only give plain strings.
 */
const BRANDS = ['Mervos', 'ZAQ', 'Nobix'] as const;

// `form` is the name of the method that switches the sandbox's answers, so it must stay a literal
// type.
describe.each([
  { form: 'setBare', words: 'contain only what every server sends' },
  { form: 'setOther', words: 'use the formats of other servers' },
] as const)('if the responses $words', ({ form }) => {
  test.each(BRANDS)('%s takes an order, from the first start on', async (brand) => {
    const { restaurant, toCombo, toDish, side, saving, bagTotal, toPayment, total } = JOURNEYS[brand];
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
    // Searches by street, because the restaurant's name differs between brands. `queryAllByText`
    // accepts several matches, where `queryByText` would throw.
    const showsRestaurant = () => screen.queryAllByText(/West Madison Street/).length > 0;

    // Don't use `press` here. If the profile failed to load, a dialog would appear, and `press` would wait forever.
    await app.user.press(screen.getByText('Sign In'));
    // `getByText` throws until the greeting is there, and `eventually` tries again.
    await eventually(() => screen.getByText(/Alex!$/));
    await app.idle();
    await open('LOCATIONS', {});
    await press(restaurant);
    // Both lists of presses begin at the menu, so it is opened again before each of them.
    for (const way of [toCombo, toDish]) {
      await open('MENU', undefined);
      for (const control of way) await press(control);
    }
    // The side goes into the bag without any presses. With the combo and the dish it makes the
    // three items that the order must have.
    app.add(side);

    await open('BAG_SCREEN', undefined);
    expect(screen.queryByText(/\bBacon$/)).not.toBeNull();
    // The customer removed nothing, so the bag must not claim that an ingredient was left out.
    expect(screen.queryByText(/^No /)).toBeNull();
    // Only ZAQ's saving is a typed code. The press on `ApplyPromoButton` in the next step needs it
    // in the field.
    if (brand === 'ZAQ') await app.fill('Enter promo code', 'FIVEOFF');
    await press(saving);
    expect(screen.queryAllByText(bagTotal)).not.toHaveLength(0);
    for (const control of toPayment) await press(control);
    await press('Pay with Google Pay');
    await agreeToWalletSheet(app);
    // `toMatchObject` compares the length of arrays, so this means exactly one order with three
    // items, whatever the items contain.
    expect(sandbox.orders.placed()).toMatchObject([{ total, items: [{}, {}, {}] }]);
    expect([app.currentRoute()?.name, showsRestaurant()]).toEqual(['ORDER_DETAILS', true]);

    await open('ORDERS_SUMMARY', undefined);
    await press(/^View All Details/);
    expect(showsRestaurant()).toBe(true);
    await app.goBack();
    // Picks the restaurant anew before the reorder, so this path is also tested with the unusual
    // answers.
    await press(/^Select a location,/i);
    await press(restaurant);
    await press(/^Reorder,/);
    await open('BAG_SCREEN', undefined);
    expect(screen.getByTestId('CheckoutButton')).toBeEnabled();
    expect(screen.queryByText(/unavailable|undefined|NaN/i)).toBeNull();
  });

  test.each(['Mervos', 'ZAQ'] as const)('%s saves a card, and takes a gift card and a new card', async (brand) => {
    const app = await openCheckoutToPay({ brand, burgers: 2, before: ({ answers }) => answers[form](true) });
    await app.open('ADD_CARD', { from: 'Account' });
    for (const name of ["Enter Cardholder's First Name", "Enter Cardholder's Last Name"]) await app.fill(name, 'Lee');
    await hostedForm(app).submit(AMEX);
    expect(app.sandbox.requests('POST /wallet/cards')).toMatchObject([{ status: 200 }]);

    await app.open('ADD_GIFT_CARD_PAYMENT_SCREEN', undefined);
    // The PIN has eight digits for ZAQ and four for Mervos.
    await hostedForm(app).submit('6006490000000005', { pin: brand === 'ZAQ' ? '12341234' : '1234' });
    await app.open('PAYMENT_MODAL', { newCardPayment: true });
    await hostedForm(app).submit(VISA);
    // The mask keeps the last four digits: 6006490000000005 becomes twelve times X and 0005.
    const giftCard = { type: 'GIFT_CARD', maskedCardNumber: 'XXXXXXXXXXXX0005', amount: 5 };
    // The outer list has one entry, so both payments must go out in a single submission, with the
    // gift card first.
    expect(submittedPayments(app)).toMatchObject([[giftCard, { type: 'CARD' }]]);
    expect(app.sandbox.orders.placed()).toHaveLength(1);
  });
});
