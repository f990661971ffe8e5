import { type BagLine, roundPriceToString, sumOf } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { act, screen, userEvent } from '@testing-library/react-native';
import { BURGER, confirmAddress, sellOut } from '../../../testing/checkout';
import { holdTimers } from '../../../testing/clock';
import { openBag, textOfTestId } from '../../../testing/openBag';
import { textOf } from '../../../testing/openCheckout';
import { modifiersOf } from '../../../testing/productPage';
import { eventually, showApp } from '../../../testing/showApp';
import { type App, startApp } from '../../../testing/startApp';
import { withModifier } from '../../../testing/withModifier';

const COMBO = { Mervos: 'hearth-classic-meal-medium', ZAQ: 'kickoff-bundle', Nobix: 'cruiser-combo-medium' };

const DISCOUNT = 'POST /customer/account/discount';

const checkoutButton = () => screen.getByTestId('CheckoutButton');

test.each([
  ['Mervos', 'Hearth Classic', 'Hearth Classic Meal'],
  ['ZAQ', 'Rookie Burger', 'Kickoff Bundle'],
  ['Nobix', 'Cruiser Burger', 'Cruiser Combo'],
] as const)('%s: the lines add up to what pricing charges, through changes and undo', async (brand, burger, combo) => {
  const bag = await openBag({ brand }, (app) => {
    app.add(BURGER[brand], brand === 'Nobix' ? withModifier(app, BURGER.Nobix, 'add-bacon') : {});
    app.add(COMBO[brand]);
  });

  await bag.press(`Increase ${burger}`);
  const sum = sumOf([burger, combo], (name) => Number(textOfTestId(`${name}-price`).slice(1)));
  const amount = `$${roundPriceToString(sum)}`;
  expect(textOfTestId(`${burger} - itemQuantity`)).toBe('2');
  expect(textOfTestId('subTotalAmount')).toBe(amount);

  const comboPrice = textOfTestId(`${combo}-price`);
  await bag.press(`${burger}-remove`);
  expect(textOfTestId('totalAmount')).toBe(comboPrice);
  expect(screen.getByTestId('bagPageContainer')).toHaveTextContent(new RegExp(`was removed.*${combo}`, 'i'));
  await bag.press(/add this item back/i);
  expect(textOfTestId('totalAmount')).toBe(amount);
  const changed = [{ items: [{ price: Number(textOfTestId(`${burger}-price`).slice(1)) / 2, quantity: 2 }] }];
  expect(bag.events('remove_from_cart')).toMatchObject(changed);
  expect(bag.events('add_to_cart')).toMatchObject(changed);
  expect(JSON.stringify(bag.events('remove_from_cart'))).not.toContain('"discount"');

  await bag.press('CheckoutButton');
  expect(bag.route()).toBe('CHECKOUT');
  expect(bag.getState().tally.original?.subTotal).toBeCloseTo(sum);
});

test("modifying a line passes its quantity, and a removal can't be undone after leaving the bag", async () => {
  const bag = await openBag({}, (app) => {
    app.add(BURGER.Mervos, { quantity: 3 });
    app.add(COMBO.Mervos);
  });

  await bag.press('Hearth Classic Meal-remove');
  await bag.press('Hearth Classic - modify');
  expect(bag.currentRoute()).toMatchObject({ name: 'PRODUCT_SINGLE_MODIFY', params: { lineItemId: 101, quantity: 3 } });
  expect(bag.lines()).toEqual(['101: 3 hearth-classic']);

  await bag.goBack();
  await bag.press('Hearth Classic-remove');
  expect(checkoutButton()).toBeDisabled();
  await bag.open('MENU', undefined);
  await bag.open('BAG_SCREEN', undefined);
  await bag.press('startAnOrderButton');
  expect(bag.route()).toBe('MENU');
});

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  '%s: a dish that is removed from the menu keeps its name',
  async (brand) => {
    const bag = await openBag({ brand }, (app) => app.add(BURGER[brand]));
    const { [BURGER[brand]]: burger, ...products } = bag.read(bag.select.menu.products);
    await act(async () => bag.dispatch(bag.slices.menu.actions.setProducts(products)));
    expect(screen.getByTestId(`${burger?.displayName}-name`)).toBeOnTheScreen();
  },
);

test('no dish is called unavailable while the menu of a newly chosen restaurant loads', async () => {
  const bag = await openBag({}, (app) => app.add(BURGER.Mervos));
  bag.sandbox.faults.add('GET /menu/products', { isHeld: true });
  await act(async () => bag.dispatch(bag.core.pickStoreAction(bag.sandbox.catalog.storeOf('MERVOS', '1002'))));
  expect(screen.getByTestId('bagSkeleton')).toBeOnTheScreen();
  expect(screen.queryByText(/unavailable/i)).toBeNull();

  bag.sandbox.faults.release();
  await act(bag.settled);
  expect(screen.getByTestId('Hearth Classic-name')).toBeOnTheScreen();
});

test.each(['Mervos', 'ZAQ'] as const)(
  '%s: if the menu fails to load at the start, the bag offers a retry, and calls no dish unavailable',
  async (brand) => {
    const run = await startApp({ brand, restaurant: true });
    run.add(BURGER[brand]);
    const name = run.read(run.select.menu.products)[BURGER[brand]]?.displayName ?? '';
    await run.settled();
    // An hour later, the stored menu and configuration are too old to be used.
    run.setNow(Date.now() + 60 * 60_000);
    run.sandbox.faults.add('', { breakOff: 'before', times: 999 });
    const app = await showApp(await run.restart());
    await app.started();
    await app.navigate('BAG_STACK');
    await eventually(() => screen.getByText('Unable to get the menu for this store.'));
    expect(screen.queryByText('Item Unavailable')).toBeNull();

    run.sandbox.faults.clear();
    await userEvent.press(screen.getByText(/^try again$/i));
    await eventually(() => screen.getByText(name));
    expect(screen.queryByText('Item Unavailable')).toBeNull();
  },
);

test.each(['Mervos', 'ZAQ', 'Nobix'] as const)('%s: a combo says which of its items left the menu', async (brand) => {
  const bag = await openBag({ brand }, (app) => app.add(COMBO[brand]));
  const menu = bag.read(bag.select.menu.products);
  const drink = menu[COMBO[brand]]?.childProducts?.at(-1);
  const { [drink?.defaultProductId ?? '']: _gone, ...products } = menu;
  await act(async () => bag.dispatch(bag.slices.menu.actions.setProducts(products)));
  expect(screen.getByTestId(/^BagUnavailable/)).toHaveTextContent(`${drink?.displayName} Unavailable`);
});

test.each([
  ['Mervos', 'Hearth Classic', /^update/i],
  ['ZAQ', 'Rookie Burger', /^update/i],
  ['Nobix', 'Cruiser Burger', 'Update bag'],
] as const)('%s: a toast over the bag confirms an edit, unless its line is gone', async (brand, name, button) => {
  const bag = await openBag({ brand }, (app) => app.add(BURGER[brand]));
  await bag.press(`${name} - modify`);
  await bag.press(button);
  expect(screen.getByText('Your bag has been updated')).toBeOnTheScreen();

  await bag.press(`${name} - modify`);
  await act(async () => bag.dispatch(bag.slices.bag.actions.removeMarkedItem(101)));
  await bag.press(button);
  expect(bag.route()).toBe('BAG_SCREEN');
  expect(screen.getByText(/technical difficulties/)).toBeOnTheScreen();
});

describe.each([
  ['Mervos', 'Hearth Classic', ['PDP Modify Button', 'Bacon-modifierProductContainer', 'Save', /^PDP Update Bag/]],
  ['Nobix', 'Cruiser Burger', ['container - Bacon', 'Update bag']],
] as const)('%s: an edit applies to all units that its line had', (brand, name, presses) => {
  async function openBurgers(arrange?: (app: App) => unknown) {
    const bag = await openBag({ brand, signedIn: true }, async (app) => {
      app.add(BURGER[brand], { quantity: 3 });
      await arrange?.(app);
    });
    const unitsOf = (line: BagLine) => Array(line.quantity).fill(/bacon/.test(modifiersOf(line).join()));
    return {
      ...bag,
      async modifyLine(position: number) {
        await bag.user.press(screen.getAllByTestId(`${name} - modify`)[position] ?? screen.getByText(name));
        await eventually(() => expect(bag.route()).toBe('PRODUCT_SINGLE_MODIFY'));
      },
      /** Presses the controls, and returns for each burger whether it has bacon. */
      async withBacon() {
        for (const control of presses) await bag.press(control);
        return bag.read(bag.select.bag.items).flatMap(unitsOf).sort();
      },
    };
  }

  test('even if a deal splits the line during the edit', async () => {
    const bag = await openBurgers();
    const { faults, requests } = bag.sandbox;
    const calls = requests(DISCOUNT).length;
    faults.add(DISCOUNT, { isHeld: true, times: 9 });
    await act(async () => bag.redeem('set-price'));
    await bag.until(() => requests(DISCOUNT).length > calls);
    await bag.modifyLine(0);
    faults.release();
    await act(bag.settled);
    expect(bag.lines()).toHaveLength(2);

    expect(await bag.withBacon()).toEqual([true, true, true]);
  });

  test.each([
    { opened: 'deal’s line', position: 0, result: [false, false, true] },
    { opened: 'other line', position: 1, result: [false, true, true] },
  ])('and to no others, if the deal ends while the page of the $opened is open', async ({ position, result }) => {
    const bag = await openBurgers(async (app) => {
      app.redeem('set-price');
      await app.settled();
    });
    await bag.modifyLine(position);
    await act(async () => bag.dispatch(bag.slices.bag.actions.removeOfferFromBagAction(bag.appliedOffers()[0] ?? '')));
    await act(bag.settled);
    expect(bag.lines()).toHaveLength(1);

    expect(await bag.withBacon()).toEqual(result);
  });
});

test('an edit respects the limit if more burgers were added to its line', async () => {
  const bag = await openBag(
    {
      signedIn: true,
      before: ({ catalog }) => catalog.changeStore('1001', { orderLimits: { maxAllowedPerProduct: 4 } }),
    },
    async (app) => {
      app.add(BURGER.Mervos, { quantity: 3 });
      app.redeem('set-price');
      await app.settled();
    },
  );
  await bag.user.press(screen.getAllByTestId('Hearth Classic - modify')[0] ?? screen.root);
  await eventually(() => expect(bag.route()).toBe('PRODUCT_SINGLE_MODIFY'));
  await act(async () => bag.dispatch(bag.core.clearOffersFromBagAction()));
  await bag.press('Increase quantity');
  expect(screen.getByLabelText('Increase quantity')).toBeDisabled();
});

test('a sold-out product, a sold-out topping and a missing choice explain themselves and block checkout', async () => {
  const bag = await openBag({}, async (app) => {
    app.add(BURGER.Mervos, withModifier(app, BURGER.Mervos, 'with-bacon'));
    app.add('garden-turkey');
    app.add('carvers-plate');
    app.sandbox.catalog.setUnavailable('with-bacon');
    app.sandbox.catalog.setUnavailable('garden-turkey');
    await app.pickRestaurant('1002');
  });

  expect(screen.getByText('You have 2 unavailable items in your bag.')).toBeOnTheScreen();
  expect(screen.getByLabelText('Hearth Classic')).toHaveTextContent(/Selections Unavailable.*Bacon Unavailable/);
  expect(screen.getByLabelText('Garden Turkey')).toHaveTextContent(/Item Unavailable/);
  expect(checkoutButton()).toBeDisabled();

  await bag.press('Garden Turkey-remove');
  expect(screen.getByText('You have 1 unavailable item in your bag.')).toBeOnTheScreen();

  await bag.press('Hearth Classic-remove');
  expect(screen.getByText('1 item in your bag needs a choice.')).toBeOnTheScreen();
  expect(checkoutButton()).toBeDisabled();
  // The banner above the lines disappears only when the customer has stopped pressing.
  await eventually(() => expect(screen.queryByText(/unavailable/i)).toBeNull());
});

test('Nobix: the first drink carrier changes the total, each change makes one call, and a failure shows a message', async () => {
  const bag = await openBag({ brand: 'Nobix' }, (app) => app.add(COMBO.Nobix));
  const before = textOfTestId('totalAmount');
  const callsBefore = bag.discountCalls();

  await bag.press(/^condiment add - drink-carrier/);
  expect(textOfTestId('totalAmount')).not.toBe(before);
  expect(textOfTestId('totalAmount')).toBe(textOfTestId('subTotalAmount'));
  await bag.press('Increase Cruiser Combo');
  expect(bag.discountCalls()).toBe(callsBefore + 2);

  bag.sandbox.faults.add('POST /guest/discount', { status: 400, body: { message: 'No prices now.' } });
  await bag.press('Decrease Cruiser Combo');
  expect(bag.toasts()).toEqual(['No prices now.']);
  expect(textOfTestId('totalAmount')).toBe(textOfTestId('subTotalAmount'));
});

test('if the discount of a Mervos deal fails to load, the next visit loads it with one call', async () => {
  const bag = await openBag({ signedIn: true }, async (app) => {
    app.add(BURGER.Mervos, { quantity: 2 });
    app.sandbox.faults.add('POST /customer/account/discount', { status: 400 });
    app.redeem('set-price');
    await app.settled();
  });
  expect([bag.discountCalls(), textOfTestId('totalAmount')]).toEqual([2, '$7.99']);

  await bag.open('BAG_SCREEN', undefined);
  expect(bag.discountCalls()).toBe(2);
});

test('Nobix takes no order at the maximum total, and none of condiments alone', async () => {
  const bag = await openBag({ brand: 'Nobix' }, (app) => {
    app.add(COMBO.Nobix, { quantity: 20 });
    app.add(BURGER.Nobix, { quantity: 20 });
    app.add('ketchup-packet');
  });
  expect(screen.getByText("Online order can't exceed $250.00")).toBeOnTheScreen();
  expect(checkoutButton()).toBeDisabled();
  expect(screen.getByTestId('AddMoreButton')).toBeDisabled();

  await bag.press('Cruiser Combo-remove');
  expect(checkoutButton()).toBeEnabled();

  await bag.press('Cruiser Burger-remove');
  expect(checkoutButton()).toBeDisabled();
  await eventually(() => screen.getByTestId('redOrderImpossibilityWarningLabel'));
});

test.each([
  ['Nobix', '3013'],
  ['Mervos', '1013'],
] as const)('an offline %s restaurant is explained once for each visit', async (brand, restaurant) => {
  const bag = await openBag({ brand }, async (app) => {
    app.add(BURGER[brand]);
    await app.pickRestaurant(restaurant);
  });
  expect(bag.route()).toBe('ORDERING_DISABLED_MODAL');

  await bag.press(/^Call \(/);
  expect(phone.openedUrls).toEqual([expect.stringMatching(/:\d{10}$/)]);
  expect(bag.route()).toBe('BAG_SCREEN');
  expect(screen.getByText('Select a Different Location')).toBeOnTheScreen();
  expect(screen.getByText(/This location is offline/)).toBeOnTheScreen();

  await bag.open('MENU', undefined);
  await bag.open('BAG_SCREEN', undefined);
  expect(bag.route()).toBe('ORDERING_DISABLED_MODAL');
});

test('after the sign-in that Nobix demands, the bag has a checkout button and a new price', async () => {
  const bag = await openBag(
    { brand: 'Nobix', before: ({ flags }) => flags.setRemoteConfig({ enableGuestCheckout: false }) },
    (app) => app.add(BURGER.Nobix),
  );
  expect(screen.queryByTestId('CheckoutButton')).toBeNull();

  await bag.press('Sign In to Checkout');
  await bag.open('BAG_SCREEN', undefined);

  expect(checkoutButton()).toBeEnabled();
  expect(bag.sandbox.requests('POST /customer/account/discount')).not.toHaveLength(0);
});

test('a recommended product joins the bag and is reported', async () => {
  const bag = await openBag({}, (app) => app.add(BURGER.Mervos));
  expect(bag.events('cross_sell_impression')).toContainEqual(expect.objectContaining({ item_index: 1 }));

  await bag.press(/^add to bag$/i);

  expect(bag.lines()).toHaveLength(2);
  expect(bag.events('cross_sell_add')).toHaveLength(1);
});

test('a fee’s explanation and the end of the session do not outlast a stay in the background', async () => {
  const bag = await openBag({ brand: 'Nobix' }, async (app) => {
    app.add(BURGER.Nobix);
    await confirmAddress(app);
  });
  async function leaveAndReturn() {
    await act(async () => phone.setAppState('background'));
    await act(async () => phone.setAppState('active'));
    await bag.idle();
  }

  await bag.press('About the Service fee');
  expect(screen.getByText('The service fee helps us operate our delivery business.')).toBeOnTheScreen();
  await leaveAndReturn();
  expect(bag.route()).toBe('BAG_SCREEN');

  await bag.open('SESSION_END_MODAL', undefined);
  await leaveAndReturn();
  expect(bag.route()).toBe('BAG_SCREEN');
  expect(bag.rootRoutes()).toEqual(['APP_TABS']);
  expect(bag.events('modal')).toMatchObject([
    { modal_interaction: 'Impression', modal_name: 'Your Session Timed Out' },
  ]);
});

test('ZAQ loads the times again that had failed to load when the customer returns to the bag', async () => {
  const bag = await openBag(
    { brand: 'ZAQ', before: ({ faults }) => faults.add('GET /order/PICKUP/timeslots', { status: 500, times: 99 }) },
    (app) => app.add(BURGER.ZAQ),
  );
  expect(bag.read(bag.select.checkout.times)).toHaveLength(1);
  expect(checkoutButton()).toBeEnabled();

  bag.sandbox.faults.clear();
  await bag.open('STORE_IS_CLOSED_ALERT', undefined);
  await bag.goBack();
  expect(bag.read(bag.select.checkout.times).length).toBeGreaterThan(1);
});

test('ZAQ says that the times of the restaurant take long, and loads them again', async () => {
  const waitLong = holdTimers('Timeout', 5000);
  const bag = await openBag({ brand: 'ZAQ' }, (app) => app.add(BURGER.ZAQ));
  for (const call of ['GET /order/PICKUP/timeslots', 'GET /order/next-available-timeslot'])
    bag.sandbox.faults.add(call, { isHeld: true });
  await act(async () => bag.dispatch(bag.core.changeOrderPlace({ store: bag.sandbox.catalog.storeOf('ZAQ', '2002') })));
  await bag.until(() => bag.sandbox.faults.heldCount() === 2);
  await eventually(() => expect(checkoutButton()).toBeDisabled());
  await act(() => waitLong());
  jest.restoreAllMocks();
  expect(screen.getByText('Pickup times are taking longer than usual.')).toBeOnTheScreen();

  await bag.user.press(screen.getByText('Try again'));
  await eventually(() => expect(screen.queryByText('Pickup times are taking longer than usual.')).toBeNull());
  expect(checkoutButton()).toBeEnabled();
  bag.sandbox.faults.release();
});

test.each(['PICKUP', 'DELIVERY'])(
  'ZAQ says that no times for a %s could be loaded, and tries again',
  async (option) => {
    const bag = await openBag({ brand: 'ZAQ' }, async (app) => {
      app.add(BURGER.ZAQ);
      for (const call of [`GET /order/${option}/timeslots`, 'GET /order/next-available-timeslot'])
        app.sandbox.faults.add(call, { status: 500, times: 99 });
      if (option === 'DELIVERY') await confirmAddress(app);
      else await app.pickRestaurant('2002');
    });
    await bag.press('Try again');
    expect(screen.getByText('We couldn’t load the times for your order.')).toBeOnTheScreen();

    bag.sandbox.faults.clear();
    await bag.press('Try again');
    expect(screen.queryByText('We couldn’t load the times for your order.')).toBeNull();
    await bag.press('Checkout Now');
    expect(bag.route()).toBe('CHECKOUT');
  },
);

test('a line names a sold-out topping once, even for two equal burgers or an extra amount', async () => {
  const bag = await openBag({ brand: 'Nobix' }, (app) => {
    app.add('twin-compact-combo');
    app.add(BURGER.Nobix, withModifier(app, BURGER.Nobix, 'extra-pickles'));
  });
  await act(async () => sellOut(bag, 'with-pickles'));
  await bag.idle();
  expect(screen.getAllByTestId(/^BagUnavailable/).map(textOf)).toEqual([
    'Pickles Unavailable',
    'Extra Pickles Unavailable',
  ]);
});

test.each([
  ['Mervos', 'with-bacon'],
  ['ZAQ', 'with-bacon'],
  ['Nobix', 'add-bacon'],
] as const)(
  '%s: for a doubled topping that was removed from the menu, the bag says so, without a number or level',
  async (...row) => {
    const [brand, topping] = row;
    const bag = await openBag({ brand }, (app) => {
      const { modifierGroups = [] } = withModifier(app, BURGER[brand], topping);
      const doubled = modifierGroups.map(({ productId, modifiers = [] }) => ({
        productId,
        modifiers: modifiers.map((modifier) => ({ ...modifier, quantity: 2 })),
      }));
      app.add(BURGER[brand], { modifierGroups: doubled });
    });
    const { [topping]: _, ...products } = bag.read(bag.select.menu.products);
    const burger = { ...products[BURGER[brand]], id: BURGER[brand], modifiers: [] };
    await act(async () => bag.dispatch(bag.slices.menu.actions.setProducts({ ...products, [burger.id]: burger })));
    expect(screen.getByText('An earlier choice is no longer offered')).toBeOnTheScreen();
    expect(screen.queryByText(/\(2\)|^Add$|^Unavailable$/)).toBeNull();
  },
);

test.each(['Mervos', 'ZAQ'] as const)(
  '%s: a topping leaves the menu: the bag says which dish to modify, and that mends it',
  async (brand) => {
    const bag = await openBag({ brand }, (app) => {
      app.add(COMBO[brand]);
      app.add(BURGER[brand], withModifier(app, BURGER[brand], 'with-bacon'));
    });
    const { 'with-bacon': _, ...products } = bag.read(bag.select.menu.products);
    await act(async () => bag.dispatch(bag.slices.menu.actions.setProducts(products)));

    expect(checkoutButton()).toBeDisabled();
    expect(screen.getAllByText(/^Selections Unavailable/)).toHaveLength(1);
    const name = brand === 'ZAQ' ? 'Rookie Burger' : 'Hearth Classic';
    await bag.press(`${name} - modify`);
    await bag.press(/^PDP Update Bag/);
    expect(checkoutButton()).toBeEnabled();
  },
);
