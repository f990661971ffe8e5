/*
 * Runs the real bag screen against a sandbox backend and checks how deals are suggested, applied,
 * priced and removed. Most tests decide in `before` what the customer holds, fill the bag in the
 * setup callback of `openBag`, and then press buttons as a customer would. They compare visible
 * totals and texts with the store, so a deal that is applied but priced wrongly also fails. Prices
 * come from the sandbox menu, so a change there changes the expected sums.
 */
import { EOfferStatuses, EOfferType } from '@corvane/core';
import { act, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { BURGER, sellOut } from '../../../../testing/checkout';
import { openBag, textOfTestId } from '../../../../testing/openBag';
import type { App } from '../../../../testing/startApp';
import { addEmptyFields } from '../../../../testing/unusualResponses';
import { withModifier } from '../../../../testing/withModifier';

type Sandbox = App['sandbox'];

/**
 * Returns a function, so that the result can be passed as `before` or called directly with a
 * sandbox. It sets which offers the test customer holds.
 */
const holding =
  (brand: 'MERVOS' | 'NOBIX' | 'ZAQ', ...ids: string[]) =>
  ({ offers }: Sandbox) =>
    offers.set(brand, 'alex@example.com', ids);

test('a suggested deal lowers one unit with one call, and its removal joins the lines again', async () => {
  const bag = await openBag({ signedIn: true }, (app) => app.add(BURGER.Mervos, { quantity: 2 }));

  await bag.press('Apply Deal');
  // The two units start as one line. The discount covers one of them, so the line has to split for
  // the two prices to show.
  expect(bag.lines()).toEqual(['101: 1 hearth-classic', '201: 1 hearth-classic']);
  expect(textOfTestId('3-price')).toBe('$3.00');
  // $3.00 for the discounted unit and $4.99 for the other one.
  expect(textOfTestId('totalAmount')).toBe('$7.99');
  // Guards against asking the backend for the same discount repeatedly after one press.
  expect(bag.discountCalls()).toBe(1);

  await bag.press('Increase Hearth Classic');
  // The third unit costs the full $4.99, because the deal covers one unit: $7.99 + $4.99 = $12.98.
  expect(textOfTestId('totalAmount')).toBe('$12.98');
  expect(bag.discountCalls()).toBe(2);

  await bag.press('removeOfferButton');
  // The mock keeps all announcements made so far, so the check is that the text is among them, not
  // that it is the last one.
  const said = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock.calls.map(([text]) => text);
  expect(said).toContain('$3 Hearth Classic was removed!');
  // Without the deal nothing sets the units apart, so they share a line again: 3 × $4.99 = $14.97.
  expect(bag.lines()).toEqual(['101: 3 hearth-classic']);
  expect(textOfTestId('totalAmount')).toBe('$14.97');
});

// The third column is the remote config value for the flag, a string and not a boolean.
test.each([
  ['Mervos', 'woodland-melt', 'true'],
  ['Nobix', 'coastal-burger', 'true'],
  ['Nobix', 'coastal-burger', 'false'],
] as const)('%s: the total stays when a %s that has sold out is removed', async (brand, dish, isNewOms) => {
  const bag = await openBag({ brand, signedIn: true }, (app) => {
    app.dispatch(app.slices.remoteConfig.actions.setRemoteConfig({ newOMSMigrationFlagEnabled: { _value: isNewOms } }));
    app.add(BURGER[brand], { quantity: 4 });
    app.add(dish);
    app.redeem('whole-order');
  });
  // The dish sells out after the bag has opened and the offer has been redeemed, so the total has
  // to be worked out anew before it is read.
  await act(async () => sellOut(bag, dish));
  await bag.idle();
  const total = textOfTestId('totalAmount');
  // Makes sure that the discount is part of the total. Otherwise the last comparison could hold
  // although the offer had been lost.
  expect(total).not.toBe(`$${bag.read(bag.select.bag.orderableSubtotals(true))}`);

  const name = bag.read(bag.select.menu.products)[dish]?.displayName;
  await bag.press(`${name}-remove`);
  // The line is marked for removal. The dish had already stopped counting when it sold out, so the
  // total must not move.
  expect(bag.read(bag.select.bag.itemIdsToRemove)).toHaveLength(1);
  expect(textOfTestId('totalAmount')).toBe(total);
});

test('a deal that was withdrawn is not suggested', async () => {
  // Passed as `before`, so the offer is already inactive when the bag opens.
  const withdraw = ({ offers }: Sandbox) =>
    offers.change('MERVOS', 'alex@example.com', 'set-price', { status: EOfferStatuses.INACTIVE });
  await openBag({ signedIn: true, before: withdraw }, (app) => app.add(BURGER.Mervos));
  expect(screen.queryByText('Apply Deal')).toBeNull();
});

test('“buy one, get two more” adds two whole combos', async () => {
  const meal = ['Little Rooster Meal'];
  const offer = { id: 'meals', name: 'Get Two More', type: EOfferType.BUY_X_GET_Y_SET_PRICE, value: 0 };
  // One meal to buy and two more at a set price of 0, so the two extra meals are free.
  const before = ({ offers }: Sandbox) =>
    offers.set('MERVOS', 'alex@example.com', [{ ...offer, buy: [meal], on: meal, get: 2 }]);
  const bag = await openBag({ signedIn: true, before }, (app) => {
    const products = Object.values(app.read(app.select.menu.products));
    app.add(products.find(({ displayName }) => displayName === 'Little Rooster Meal')?.id ?? '');
  });
  const priceOfOne = textOfTestId('totalAmount');

  await bag.press('Apply Deal');

  // The one meal from the setup plus the two that the button adds.
  expect(bag.read(bag.select.bag.badgeCount)).toBe(3);
  // A combo consists of child items. A unit added without them would be an incomplete meal, even
  // if the count were right.
  expect(bag.read(bag.select.bag.items).every(({ childItems }) => childItems?.length)).toBe(true);
  expect(textOfTestId('totalAmount')).toBe(priceOfOne);
});

test('Nobix suggests the rest of a begun deal, and then a deal that the bag meets', async () => {
  // The roadster alone begins `get-free` but doesn't complete it, so the button asks for another
  // item instead of redeeming.
  const bag = await openBag(
    { brand: 'Nobix', signedIn: true, before: holding('NOBIX', 'get-free', 'whole-order') },
    (app) => app.add('bacon-roadster'),
  );

  await bag.press('Add an Item');
  expect(bag.currentRoute()).toMatchObject({ name: 'REDEEM_DEAL', params: { id: 'get-free', isAutosuggest: true } });

  await bag.open('BAG_SCREEN', undefined);
  // Swaps the contents of the bag, so that it no longer begins `get-free` but meets `whole-order`
  // as it stands.
  await bag.press('Bacon Roadster-remove');
  await act(async () => bag.add(BURGER.Nobix, { quantity: 2 }));
  await bag.press('redeemOfferButton');
  expect(bag.appliedOffers()).toEqual(['whole-order']);
  // Fits 15% off two burgers at $5.29: 15% of $10.58 is $1.587, rounded to $1.59.
  expect(textOfTestId('discountsAppliedAmount')).toBe('-$1.59');
});

test.each([
  { brand: 'ZAQ', held: 'ZAQ', section: 'Redeem Your Deals', appliedSection: 'Applied Deal' },
  { brand: 'Nobix', held: 'NOBIX', section: 'Rewards', appliedSection: 'Rewards Applied' },
] as const)('$brand: the only deal moves from “$section” to “$appliedSection”', async (row) => {
  const { brand, held, section, appliedSection } = row;
  // The customer holds a single offer, so redeeming it must empty the first section and make its
  // heading disappear.
  const bag = await openBag({ brand, signedIn: true, before: holding(held, 'set-price') }, (app) =>
    app.add(BURGER[brand]),
  );
  const headings = () => screen.getAllByRole('heading').map(({ children }) => children.join(''));
  expect(headings()).toContain(section);
  expect(screen.getByText('OR')).toBeOnTheScreen();

  await bag.press(/^Redeem Button/);
  expect(headings()).toContain(appliedSection);
  expect(headings()).not.toContain(section);
  // The divider belongs between two choices, so it has to go together with the section.
  expect(screen.queryByText('OR')).toBeNull();
});

test('the empty bag lists only deals that can be used, and says what a redeemed one lacks', async () => {
  // There is no setup callback, so the bag stays empty. Of the three offers held, one may have a
  // redeem button.
  const bag = await openBag({ signedIn: true, before: holding('MERVOS', 'expired', 'in-store', 'free-item') });
  expect(screen.queryByText('$1 Mini Roast')).toBeNull();
  expect(screen.getAllByTestId(/^Redeem Button/)).toHaveLength(1);

  // An empty bag can take the deal, but the deal has no item to work on yet, which is what the
  // alert says.
  await bag.press('Redeem Button - A Cupcake on Us');
  expect(screen.getByText('No qualifying items have been added to the bag.')).toBeOnTheScreen();

  await bag.press('Select Items');
  expect(bag.currentRoute()).toMatchObject({ name: 'SINGLE_PRODUCT_DETAILS', params: { offer: 'free-item' } });
});

test.each([
  ['Mervos', 'set-price'],
  ['Nobix', 'evening'],
] as const)('%s: the empty bag shows what lies in it before a restaurant is chosen: %s', async (brand, offer) => {
  // No restaurant is chosen, and the clock stands at 8 PM, when the `evening` offer is in its
  // hours.
  await openBag({ brand, signedIn: true, restaurant: undefined, now: '2026-06-10T20:00:00-05:00' }, (app) =>
    app.redeem(offer),
  );
  expect(screen.getByTestId('rewardOfferTitle')).toBeOnTheScreen();
  expect(screen.getByText('No qualifying items have been added to the bag.')).toBeOnTheScreen();
});

test('an offer that the customer no longer holds leaves the bag', async () => {
  const bag = await openBag({ signedIn: true }, async (app) => {
    app.add(BURGER.Mervos);
    app.redeem('set-price');
    // The order matters: the offer is redeemed while the customer holds it, and then the held
    // offers are replaced by another one. Picking a restaurant comes last, when `set-price` is
    // already gone.
    holding('MERVOS', 'amount-off')(app.sandbox);
    await app.pickRestaurant();
  });

  expect(bag.appliedOffers()).toEqual([]);
  expect(textOfTestId('totalAmount')).toBe('$4.99');
});

test.each([
  ['no list of offers', {}],
  ['an empty list of offers', { offers: [] }],
])('coming from the deal flow, Nobix announces the discounted item once: the other has %s', async (_, empty) => {
  // Rewrites the items in the discount response, so that the item without a discount has either no
  // `offers` field or an empty list. Both must be read as "no discount".
  const before = ({ answers }: Sandbox) =>
    answers.write(['POST /customer/account/discount', 'items', addEmptyFields(empty)]);
  const bag = await openBag({ brand: 'Nobix', signedIn: true, before }, (app) => {
    app.add('fudge-sundae');
    app.add(BURGER.Nobix, withModifier(app, BURGER.Nobix, 'add-bacon'));
    app.redeem('set-price');
  });

  // Leaves the bag first, so that it is entered again with the `from` parameter, as after the deal
  // flow.
  await bag.open('MENU', undefined);
  await bag.open('BAG_SCREEN', { from: 'REDEEM_DEAL' });

  // The prices include the bacon.
  expect(await screen.findByTestId('BagNotificationTooltip')).toHaveTextContent(/Added.*\$6\.39.*\$4\.10/);
  // The parameter is cleared once it has been used. If it stayed, the same item could be announced
  // again.
  expect(bag.currentRoute()?.params).toEqual({ from: undefined });
});

// `total` is the sum after the hour has passed. The rows without an `offer` redeem nothing,
// because their half price comes with the hour: $2.69 becomes $1.35 at 14:00 and returns at 16:00.
test.each([
  { brand: 'Nobix', what: 'a reward begins', dish: 'banana-shake-small', offer: 'evening', hour: 19, total: '$1.65' },
  { brand: 'Nobix', what: 'half-price drinks begin', dish: 'blue-comet-slush-medium', hour: 14, total: '$1.35' },
  { brand: 'Nobix', what: 'half-price drinks end', dish: 'blue-comet-slush-medium', hour: 16, total: '$2.69' },
  { brand: 'Mervos', what: 'a deal begins', dish: BURGER.Mervos, offer: 'set-price', hour: 19, total: '$3.00' },
] as const)('$brand: the total of an open bag follows the hour at which $what', async (row) => {
  const { brand, dish, offer, hour, total } = row;
  // 10 June 2026 is a Wednesday, so the second range applies. The hours are set on the Mervos
  // offer alone.
  const hours = ['SUNDAY', 'WEDNESDAY'].map((weekday) => ({ weekday, startTime: '19:00', endTime: '21:00' }));
  const bag = await openBag(
    {
      brand,
      signedIn: true,
      now: `2026-06-10T${hour - 1}:59:30-05:00`,
      before: ({ offers }) => offers.change('MERVOS', 'alex@example.com', 'set-price', { redemptionTimeRanges: hours }),
    },
    (app) => {
      app.add(dish);
      if (offer) app.redeem(offer);
    },
  );
  // The bag opens 30 seconds before the hour. Without this check, a total that had been right from
  // the start would pass as well.
  expect(textOfTestId('totalAmount')).not.toBe(total);

  // Change the state, so that the screens read the clock now, and not only at the next minute.
  bag.setNow(`2026-06-10T${hour}:01:00-05:00`);
  // The instructions have no influence on the price. They are just a harmless way to change the
  // state.
  const change = bag.slices.bag.actions.checkoutInputChange({ name: 'instructions', value: 'Ring twice' });
  await act(async () => void bag.dispatch(change));
  await bag.idle();
  expect(textOfTestId('totalAmount')).toBe(total);
});
