/*
 * Runs checkout at a fixed clock and checks what happens when the order's time and a dish's
 * serving hours disagree. The first three tests lead through the bag changes page or the bag's own
 * warning: a later time at which the dish is not served, breakfast that has ended, and a brand at
 * which the dish can only be removed. The last test checks that the menu follows the chosen later
 * time until the customer goes back to ASAP. The presses in a test build on each other, because
 * each acts on the screen that the one before it left open.
 */
import { screen } from '@testing-library/react-native';
import { BURGER, eventsNamed } from '../../../../testing/checkout';
import { openCheckout, TALLY } from '../../../../testing/openCheckout';
import { openScreen } from '../../../../testing/openScreen';

/**
 * 10 June 2026 is a Wednesday, so the `Thursday` that is pressed below is the next day.
 */
const at = (time: string) => `2026-06-10T${time}:00-05:00`;

/**
 * A function, so that each assertion looks up the button as it is rendered at that moment. More
 * than one button can match, and the first one counts.
 */
const payButton = () => screen.getAllByRole('button', { name: /^Pay with/ })[0];

test.each([
  { brand: 'Mervos', dish: 'early-bird-croissant', now: '09:30', slot: /^12:30 PM - / },
  { brand: 'ZAQ', dish: 'time-out-salad', now: '12:00', slot: /^3:30 PM - / },
  { brand: 'Nobix', dish: 'sunrise-burrito', now: '09:30', slot: /^12:30 PM - / },
] as const)('a $brand customer looks at a time at which $dish is not served, and returns', async (row) => {
  const { brand, dish, now, slot } = row;
  const app = await openCheckout({ brand, now: at(now), arrange: ({ add }) => add(dish) });
  await app.press('Schedule for later');
  await app.press(slot);
  // Selecting a slot reports nothing yet. The one event that is expected at the end must come
  // after Confirm.
  expect(eventsNamed('error_modal')).toEqual([]);
  await app.press('Confirm');
  expect(app.currentRoute()).toMatchObject({ name: 'BAG_CHANGES', params: { unavailableItemsIds: [dish] } });
  expect(screen.getByText(/Close this page to return to your earlier time/)).toBeOnTheScreen();

  await app.press(/^close$/i);
  // Closing the page gives up the later time: the order is ASAP again, can be paid, and the dish
  // is available in the menu again.
  expect(app.currentRoute()?.name).toBe('CHECKOUT');
  expect(app.read(app.select.checkout.isAsapSelected)).toBe(true);
  expect(app.read(app.select.tally.isPayable)).toBe(true);
  expect(app.read(app.select.menu.products)[dish]?.isAvailable).toBe(true);
  expect(app.sandbox.requests(TALLY).every(({ status }) => status === 200)).toBe(true);
  expect(eventsNamed('error_modal')).toEqual([
    expect.objectContaining({
      category: 'Menu Error - Unavailable at Location',
      description: 'Item is not available at this location',
    }),
  ]);
});

test('breakfast that has ended can be ordered for tomorrow', async () => {
  const app = await openScreen('BAG_SCREEN', undefined, {
    restaurant: true,
    signedIn: true,
    now: at('10:19'),
    arrange: ({ add }) => add('early-bird-croissant'),
  });
  // The dish enters the bag at 10:19, and checkout opens at 10:21. The clock has to move between
  // the two, because the test is about a dish that expires inside the bag.
  app.setNow(at('10:21'));
  await app.press('CheckoutButton');
  expect(screen.getByText(/Close this page to choose another time/)).toBeOnTheScreen();
  await app.press(/^close$/i);
  // Without another time, checkout stays open but blocks payment, and its notice leads back to the
  // same page.
  expect(screen.getAllByText(/only served at certain hours/)[0]).toBeOnTheScreen();
  expect(payButton()).toBeDisabled();
  await app.press('Show these items');
  expect(app.currentRoute()?.name).toBe('BAG_CHANGES');
  await app.press(/^close$/i);

  await app.press('Schedule for later');
  await app.press('Thursday');
  await app.press(/^8:00 AM - /);
  await app.press('Confirm');
  expect(app.currentRoute()?.name).toBe('CHECKOUT');
  expect(payButton()).toBeEnabled();
});

test('at Nobix, which takes orders for today only, breakfast that has ended has to be removed', async () => {
  const app = await openScreen('BAG_SCREEN', undefined, {
    brand: 'Nobix',
    restaurant: true,
    signedIn: true,
    now: at('11:05'),
    arrange({ add }) {
      // The burger stays in the bag after the burrito is removed, so there is still something to
      // check out.
      add(BURGER.Nobix);
      add('sunrise-burrito');
    },
  });
  expect(screen.getByText(/Remove this item to checkout/)).toBeOnTheScreen();
  await app.press('CheckoutButton');
  expect(screen.getByText(/^No other time suits everything/)).toBeOnTheScreen();
  await app.press(/^close$/i);
  expect(screen.getAllByText(/Please remove them from your bag/)[0]).toBeOnTheScreen();

  await app.press('Show these items');
  await app.press(/^remove$/i);
  await app.press('Proceed to Checkout');
  expect(app.currentRoute()?.name).toBe('CHECKOUT');
  expect(app.read(app.select.tally.isPayable)).toBe(true);
});

test.each([
  ['Mervos', 'Morning Croissants'],
  ['Nobix', 'Breakfast'],
] as const)(
  'the menu of %s says for which later time it speaks, and leads back to the present',
  async (brand, breakfast) => {
    const app = await openScreen('MENU', undefined, {
      brand,
      restaurant: true,
      now: at('09:30'),
      arrange: ({ core, dispatch }) => dispatch(core.setFulfillmentTimeAction(at('12:30'))),
    });
    // The clock says 09:30, but the menu is the one for 12:30, so breakfast is missing until the
    // time is ASAP again.
    expect(screen.getByText('Ordering for Today 12:30 PM')).toBeOnTheScreen();
    expect(screen.queryByText(breakfast)).toBeNull();

    await app.press('Change to ASAP');
    expect(screen.queryByText(/^Ordering for/)).toBeNull();
    expect(screen.getByText(breakfast)).toBeOnTheScreen();
  },
);
