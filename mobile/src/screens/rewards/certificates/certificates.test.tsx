/*
 * Runs the rewards screens in the whole app against a sandbox server. Each test opens a route
 * through `openRewards`, often after arranging the server's data in `before`, then presses what a
 * customer would press and checks texts, requests, toasts or store values. Faults replace or hold
 * a server answer: a held request stays open until `release`, which lets a test act in the middle
 * of a call. `app.user.press` is used while a request is held, and `app.idle` follows the release.
 */
import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { eventsNamed } from '../../../../testing/checkout';
import { ALEX_EMAIL, openRewards } from '../../../../testing/openRewards';
import { agreeToWalletSheet, submittedPayments } from '../../../../testing/payments';
import {
  MODALS_ON_HOME,
  showCommunicationModal,
} from '../../../store/listeners/communicationModals/showCommunicationModal';

/**
 * The method and path name the request both for adding faults and for counting what was sent.
 */
const BUY_MAC = 'POST /customer/account/rewards/free-skillet-mac';

test('a purchase takes no second press on any screen, lowers the balance, and can be refunded', async () => {
  const app = await openRewards('USER_REWARDS', undefined);
  await app.open('REWARDS_ROSTER', undefined);
  await app.press('Sides & Drinks');

  // Holding the purchase keeps the first press unfinished while the other presses follow.
  app.sandbox.faults.add(BUY_MAC, { isHeld: true });
  await app.user.press(screen.getByLabelText('Redeem, Free Skillet Mac'));
  expect(screen.getByLabelText('Redeem, Free Skillet Mac')).toBeBusy();
  // The same tile is pressed again, and then the button on the details page, so the lock has to
  // work across screens.
  await app.user.press(screen.getByLabelText('Redeem, Free Skillet Mac'));
  await app.user.press(screen.getByLabelText('View Details, Free Skillet Mac'));
  await app.user.press(screen.getByText('Redeem Reward'));
  app.sandbox.faults.release();
  await app.idle();
  // Three presses on purchase controls, but one request. The event is also logged once, with the
  // list where the first press happened.
  expect(app.sandbox.requests(BUY_MAC)).toHaveLength(1);
  expect(eventsNamed('redeem_reward')).toMatchObject([{ label: 'Free Skillet Mac', location: 'List' }]);
  // The purchase costs 400 points, so 800 are left of 1,200.
  expect(screen.getByText('You have 800 pts.')).toBeOnTheScreen();

  await app.press('Refund points');
  expect(phone.toasts.at(-1)).toMatchObject({ text1: 'Refund is pending.' });
  expect(screen.getByText('Refund Pending')).toBeOnTheScreen();
});

test('a reward that was bought while the catalog loads again is paid for, and not offered a second time', async () => {
  const app = await openRewards('REWARDS_ROSTER', undefined);
  const balance = app.read(app.select.user.pointsBalance);
  app.sandbox.faults.add('GET /customer/account/rewards/catalog', { isHeld: true });
  // Both the catalog and the points profile are held, so neither answer can arrive before the
  // purchase.
  app.sandbox.faults.add('GET /customer/account/rewards/loyaltyProfile', { isHeld: true });
  await app.user.press(screen.getByText('Sides & Drinks'));
  // Waiting for both requests makes sure that they were sent before the purchase begins.
  await app.until(() => app.sandbox.faults.heldCount() === 2);
  await app.user.press(screen.getByLabelText('Redeem, Free Skillet Mac'));
  expect(await screen.findByLabelText('Refund points, Free Skillet Mac')).toBeOnTheScreen();

  // The held answers arrive only now, after the purchase is shown. They must not turn the refund
  // link back into an offer to buy.
  app.sandbox.faults.release();
  await app.idle();
  expect(screen.getByLabelText('Refund points, Free Skillet Mac')).toBeOnTheScreen();
  // Compared with the balance read before the purchase, so a late profile answer must not restore
  // the old points either.
  expect(app.read(app.select.user.pointsBalance)).toBeLessThan(balance);
});

test('own rewards load again without a spinner that moves the list, and keep a refund that began meanwhile', async () => {
  const { sandbox, ...app } = await openRewards('YOUR_REWARDS_LIST', undefined, {
    // Without offers, the text "Refund points" is found once, as `getByText` needs.
    before: ({ offers }) => offers.set('ZAQ', ALEX_EMAIL, []),
  });
  await app.navigate('HOME_STACK');
  // Added after the first load, so only the load caused by coming back to the rewards is held.
  sandbox.faults.add('GET /customer/account/rewards', { isHeld: true });
  await app.navigate('REWARDS_STACK');
  await app.until(() => sandbox.faults.heldCount());
  // The request is still open here, yet the pull indicator stays off, because the customer didn't
  // pull.
  expect(screen.getByTestId('ownRewards').props.refreshControl.props.refreshing).toBe(false);
  await app.user.press(screen.getByText('Refund points'));
  expect(await screen.findByText('Refund Pending')).toBeOnTheScreen();

  // The list that was requested before the refund arrives after it, and must not bring the refund
  // link back.
  sandbox.faults.release();
  await app.idle();
  expect(screen.getByText('Refund Pending')).toBeOnTheScreen();
});

test('a purchase that the browser has sent twice says so', async () => {
  const app = await openRewards('REWARDS_ROSTER', undefined);
  await app.press('Sides & Drinks');
  app.sandbox.faults.add(BUY_MAC, { isHeld: true });
  await app.user.press(screen.getByLabelText('Redeem, Free Skillet Mac'));
  await app.until(() => app.sandbox.faults.heldCount());
  // Puts a second certificate of the same kind into the account while the app's own purchase is
  // held, as a purchase from elsewhere would.
  app.sandbox.certificates.give('ZAQ', ALEX_EMAIL, 'free-skillet-mac', 60);
  app.sandbox.faults.release();
  await app.idle();
  // The last toast is read, since earlier ones stay in the array.
  expect(phone.toasts.at(-1)?.text1).toMatch(/redeemed this reward twice/);
});

test('a purchase that was sent twice says so, although the certificates have ids of their own', async () => {
  const app = await openRewards('REWARDS_ROSTER', undefined);
  await app.press('Sides & Drinks');
  app.sandbox.faults.add(BUY_MAC, { isHeld: true });
  await app.user.press(screen.getByLabelText('Redeem, Free Skillet Mac'));
  await app.until(() => app.sandbox.faults.heldCount());
  // The ids are `own-1` and `own-2`, so comparing them with the catalog's id finds nothing. Only
  // the name links these certificates to the purchased reward.
  const certificates = ['1', '2'].map((number) => ({ id: `own-${number}`, number, name: 'Free Skillet Mac' }));
  // Replaces the list of own rewards with both certificates before the purchase is released, so
  // the load that follows sees two.
  app.sandbox.faults.add('GET /customer/account/rewards', { status: 200, body: { certificates }, times: 9 });
  app.sandbox.faults.release();
  await app.idle();
  expect(phone.toasts.at(-1)?.text1).toMatch(/redeemed this reward twice/);
});

test('the roster confirms a purchase, but not a refused one, and locks what the balance no longer covers', async () => {
  const app = await openRewards('USER_REWARDS', undefined);
  await app.press('View All');

  // The fault answers once, so the same press succeeds further below.
  app.sandbox.faults.add(BUY_MAC, { status: 400, body: { message: 'Sold out.' }, times: 1 });
  await app.press('Redeem, Free Skillet Mac');
  expect(phone.toasts.at(-1)).toMatchObject({ text1: 'Sold out.' });
  // A refused purchase leaves the customer on the roster, with the server's message as a toast.
  expect(app.currentRoute()?.name).toBe('TORCHING_ROSTER');

  await app.press('Redeem, Free Skillet Mac');
  expect(screen.getByText('You redeemed 400 points.')).toBeOnTheScreen();
  await app.goBack();
  // Free Pretzel Bats cost 850 points. The first balance of 1,200 covers them, but the 800 left
  // after the purchase don't, which gives the 50 missing points below.
  expect(screen.queryByLabelText('Redeem, Free Pretzel Bats')).toBeNull();

  await app.press('View Details, Free Pretzel Bats');
  expect(screen.getByText(/You need 50 more points/)).toBeOnTheScreen();
  // The button stays visible on the details page, but can't be pressed.
  expect(screen.getByRole('button', { name: 'Redeem Reward' })).toBeDisabled();
});

test('a bought certificate pays for one of its food at checkout, and is then gone', async () => {
  const app = await openRewards('USER_REWARDS', undefined, {
    restaurant: true,
    // Two portions are in the bag, so a discount on both would show a different amount from a
    // discount on one.
    arrange: ({ add }) => add('skillet-mac-regular', { quantity: 2 }),
  });
  await app.press('Redeem, Free Skillet Mac');
  await app.goBack();

  await app.open('CHECKOUT', { showAsapTime: true });
  // The certificate is applied without any further press at checkout, and takes off the price of
  // one portion.
  expect(screen.getByTestId('orderDescriptionDiscountValue')).toHaveTextContent('-$4.79');
  await app.press('Pay with Google Pay');
  await agreeToWalletSheet(app);
  // One portion at $4.79, its tax, and the takeout fee.
  expect(submittedPayments(app)).toMatchObject([[{ amount: 6.27 }]]);
  // The certificate spent on the order is gone, while the account's other one remains.
  expect(app.read(app.select.user.yourRewardsCertificates)).toMatchObject([{ title: 'Free Fountain Cola' }]);
});

test('a certificate that was refunded among the own rewards offers no second refund in the catalog', async () => {
  const app = await openRewards('USER_REWARDS', undefined, {
    before: (sandbox) => sandbox.certificates.give('ZAQ', ALEX_EMAIL, 'free-skillet-mac', 60),
  });
  // The same certificate is found twice, once among the own rewards and once in the catalog.
  expect(screen.getAllByLabelText('Refund points, Free Skillet Mac')).toHaveLength(2);

  await app.press('Refund points, Free Skillet Mac');
  // One refund has to remove both links. `queryByLabelText` returns null when nothing matches,
  // where `getByLabelText` would throw.
  expect(screen.queryByLabelText('Refund points, Free Skillet Mac')).toBeNull();
});

test.each([
  { route: 'YOUR_REWARDS_LIST', way: 'View Details, Free Fountain Cola', refund: 'Refund points' },
  { route: 'REWARDS_ROSTER', way: 'Sides & Drinks', refund: 'Refund points, Free Fountain Cola' },
] as const)('$route: a certificate that is gone meanwhile cannot be refunded, and leaves the list', async (row) => {
  // Clearing the offers leaves certificates as the only own rewards.
  const app = await openRewards(row.route, undefined, { before: ({ offers }) => offers.set('ZAQ', ALEX_EMAIL, []) });
  await app.press(row.way);
  const { sandbox, read, select } = app;
  const [certificate] = read(select.user.yourRewardsCertificates);
  // Returns the certificate directly on the server, so the app still shows it as refundable.
  sandbox.certificates.handBack(sandbox.accounts.named('ZAQ', ALEX_EMAIL), certificate?.number);
  sandbox.clock.advance(61_000);

  await app.press(row.refund);
  // The refund fails, but the certificate still has to leave both the screen and the store.
  expect(phone.toasts.at(-1)?.type).toBe('error');
  // The pattern matches "Refund points" as well as "Refund Pending", so a pending state would fail
  // here too.
  expect(screen.queryByLabelText(/^Refund.*, Free Fountain Cola/)).toBeNull();
  expect(read(select.user.yourRewardsCertificates)).toEqual([]);
});

test("the customer's list drops used and ended offers, and tells two certificates of one kind apart", async () => {
  const app = await openRewards('YOUR_REWARDS_LIST', undefined, {
    before(sandbox) {
      sandbox.offers.set('ZAQ', ALEX_EMAIL, ['inactive', 'expired', 'set-price']);
      // A redemption date marks this offer as used, next to one that has expired and one that can
      // still be activated.
      sandbox.offers.change('ZAQ', ALEX_EMAIL, 'set-price', { redemptionDate: '2026-06-01T12:00:00Z' });
      // The account already has one cola certificate, so this makes two with the same id and
      // different numbers.
      sandbox.certificates.give('ZAQ', ALEX_EMAIL, 'free-fountain-cola', 60);
    },
  });
  expect(screen.queryByText(/Hot Popcorn|Rookie Burger/)).toBeNull();

  await app.press('Activate offer, Free Cinnamon Rings');
  // An active offer has no press handler, which makes its link a disabled text.
  expect(screen.getByLabelText('Active offer, Free Cinnamon Rings')).toBeDisabled();

  await app.press('View Details, Free Fountain Cola');
  expect(screen.getByText(/^Expires 08\//)).toBeOnTheScreen();
  await app.press('Refund points');
  await app.goBack();
  // Only one of the two changes to pending. If they were matched by id instead of number, both
  // would.
  expect(screen.getAllByLabelText(/^Refund (points|Pending), /).map(({ props }) => props.accessibilityLabel)).toEqual([
    'Refund points, Free Fountain Cola',
    'Refund Pending, Free Fountain Cola',
  ]);
});

test("a certificate that other servers number as in the catalog can be refunded, on its page and in the customer's list", async () => {
  const app = await openRewards('YOUR_REWARDS_LIST', undefined, {
    before(sandbox) {
      // Switches the sandbox to the answers of the other servers before the app loads anything.
      sandbox.answers.setOther(true);
      sandbox.offers.set('ZAQ', ALEX_EMAIL, []);
      sandbox.certificates.give('ZAQ', ALEX_EMAIL, 'free-skillet-mac', 60);
    },
  });
  // The first refund starts from the list and the second from the details page, so both ways are
  // covered with this numbering.
  await app.press('Refund points, Free Skillet Mac');
  expect(screen.getByLabelText('Refund Pending, Free Skillet Mac')).toBeOnTheScreen();
  await app.press('View Details, Free Fountain Cola');
  await app.press('Refund points');
  expect(screen.getByText('Refund Pending')).toBeOnTheScreen();
});

test('an own reward has its heading, and is not for sale, if the server sends only its name and calls it inactive', async () => {
  // There is a `name` but no `title`, description or image, so the heading and the redemption text
  // have to be made from the name.
  const cola = { id: 'cola', number: '70', name: 'Free Cola', status: 'CERT_INACTIVE', priceInPoints: 250 };
  const body = { offers: [], certificates: [cola] };
  const app = await openRewards('YOUR_REWARDS_LIST', undefined, {
    before: ({ faults }) => faults.add('GET /customer/account/rewards', { status: 200, body, times: 99 }),
  });
  await app.press('View Details, Free Cola');
  expect(screen.getByTestId('Reward Title')).toHaveTextContent('Free Cola');
  expect(screen.getByText(/^Redemption includes one order of Free Cola/)).toBeOnTheScreen();
  // An inactive status must not make an owned certificate look like a catalog item that is for
  // sale.
  expect(screen.queryByText('Redeem Reward')).toBeNull();

  await app.press('Refund points');
  // The path ends with the certificate's number, 70, and not with its id, `cola`.
  expect(app.sandbox.requests('DELETE /customer/account/rewards/70')).toHaveLength(1);
});

test('the catalog does not sell an own reward again if the server calls it inactive', async () => {
  const cola = { id: 'cola', code: 'cola', title: 'Free Cola', points: 250, status: 'CERT_INACTIVE' };
  // The certificate number is what sets this owned entry apart from a plain catalog item.
  const drinks = { description: 'Drinks', certificates: [{ ...cola, certificateNumber: '70' }] };
  const body = { certificatesByCategory: { drinks } };
  await openRewards('TORCHING_ROSTER', undefined, {
    before: ({ faults }) => faults.add('GET /customer/account/rewards/catalog', { status: 200, body, times: 99 }),
  });
  // The inactive status still leads to a refund link on the catalog's tile.
  expect(screen.getByLabelText('Refund points, Free Cola')).toBeOnTheScreen();
});

test('an offer shows when it starts and ends, although the server sends no day to display', async () => {
  const app = await openRewards('YOUR_REWARDS_LIST', undefined, {
    before({ offers }) {
      // In a time zone five hours behind UTC, these are midnight on 06/11 and the last second of
      // 06/12. Formatting the end in UTC would show 06/13.
      const dates = { startDateTime: '2026-06-11T05:00:00Z', endDateTime: '2026-06-13T04:59:59Z' };
      offers.set('ZAQ', ALEX_EMAIL, ['set-price']);
      // Removing the display date makes the tile fall back to the offer's timestamps.
      offers.change('ZAQ', ALEX_EMAIL, 'set-price', { ...dates, displayExpirationDate: undefined });
    },
  });
  // The full stop belongs to this list. The points page uses the same tile without it.
  expect(screen.getByText('Limited Time Offer valid 06/11 - 06/12/2026.')).toBeOnTheScreen();
  const { name } = app.read(app.select.user.offerById('set-price'));
  await app.press(`View Details, ${name}`);
  expect(screen.getByText('Valid between 06/11 - 06/12/2026.')).toBeOnTheScreen();
});

test.each([
  { fate: 'can still be used', isReturned: false },
  { fate: 'was returned', isReturned: true },
])(
  'home reminds of a reward that expires soon only if it can still be used. This one $fate',
  async ({ isReturned }) => {
    const { sandbox, ...app } = await openRewards('HOME', undefined);
    const alex = sandbox.accounts.named('ZAQ', ALEX_EMAIL);
    sandbox.certificates.give('ZAQ', ALEX_EMAIL, 'free-skillet-mac', 5);
    // The newest certificate is the one given just above, so the account's older ones stay as they
    // are.
    if (isReturned) sandbox.certificates.handBack(alex, sandbox.certificates.listOf(alex).at(-1)?.number);
    // `forceRefetch` makes the request run even if cached rewards exist, since the sandbox changed
    // after the app had opened.
    await act(() => app.dispatch(app.endpoints.getUserRewards.initiate(undefined, { forceRefetch: true })));

    // Clears the session's flag for shown modals before asking for one again.
    app.dispatch(app.slices.communicationModals.actions.setShownSessionFlag({ flag: false }));
    await act(async () => void app.dispatch(showCommunicationModal({ filterArr: MODALS_ON_HOME })));
    await app.idle();
    // `queryAllByText` gives an empty array without a match, so one assertion serves both cases.
    expect(screen.queryAllByText('One of your rewards expires soon.')).toHaveLength(isReturned ? 0 : 1);
  },
);

test('certificates that are used or over leave the list, and no longer count', async () => {
  // Both the date to display and the timestamp are over, although the status still says active.
  const ended = { displayExpirationDate: '05/31/2026', expirationDateTime: '2026-05-31T23:59:59Z' };
  // Each entry but the first has one reason to be dropped: an end in the past, a redeemed status,
  // or a redemption date despite an active status.
  const certificates = [
    { id: 'good', number: '1', name: 'Good', status: 'ACTIVE', expirationDateTime: '2026-12-31T23:59:59Z' },
    { id: 'ended', number: '2', name: 'Ended', status: 'ACTIVE', ...ended },
    { id: 'used', number: '3', name: 'Used', status: 'REDEEMED' },
    { id: 'dated', number: '4', name: 'Dated', status: 'ACTIVE', redemptionDate: '2026-06-01T12:00:00Z' },
  ];
  const app = await openRewards('YOUR_REWARDS_LIST', undefined, {
    before: ({ faults }) =>
      faults.add('GET /customer/account/rewards', { status: 200, body: { offers: [], certificates }, times: 99 }),
  });
  expect(app.read(app.select.user.currentRewards).map(({ id }) => id)).toEqual(['good']);
  // Each tile has one details link, so this counts the visible tiles.
  expect(screen.getAllByTestId('rewardViewDetails')).toHaveLength(1);
});

test('nobody buys a certificate whose price they can not see, and either name of a price will do', async () => {
  // Fries have their price under `priceInPoints`, while the `points` of Wings is not a number.
  const certificates = [
    { id: 'fries', code: 'FRIES', title: 'Fries', priceInPoints: 350 },
    { id: 'wings', code: 'WINGS', title: 'Wings', points: 'many' },
  ];
  const body = { certificatesByCategory: { sides: { description: 'Sides', certificates } } };
  const app = await openRewards('REWARDS_ROSTER', undefined, {
    before: ({ faults }) => faults.add('GET /customer/account/rewards/catalog', { status: 200, body, times: 99 }),
  });
  await app.press('Sides');
  expect(screen.getByText('350 pts')).toBeOnTheScreen();
  expect(screen.getByLabelText('Redeem, Fries')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Redeem, Wings')).toBeNull();
  // An unreadable price must not appear as 0, which would look like a free reward.
  expect(screen.queryByText(/^0 /)).toBeNull();

  // The details page has to hide the purchase as well, since it can be reached without a price.
  await app.press('View Details, Wings');
  expect(screen.queryByText(/Redeem Reward|can redeem|^0 /)).toBeNull();
});

test("Mervos shows a linked offer's details without the other brand's points", async () => {
  // The parameters are given as a function, because the selector has to be built from the app's
  // own `select`.
  await openRewards('REWARD_DETAILS', ({ select }) => ({ selector: select.user.rewardById('set-price') }), {
    brand: 'Mervos',
  });
  expect(screen.getByText(/^Valid between/)).toBeOnTheScreen();
  // Also catches a text that this brand has no translation for.
  expect(screen.queryByText(/Translation missed|pts|Zaquintar/)).toBeNull();
});

test('home leads to the roster, which loads the catalog itself, and back to the points', async () => {
  const app = await openRewards('HOME', undefined);
  // The roster is opened straight from home, without visiting a screen that could have loaded the
  // catalog before.
  await app.press('See the Roster');
  expect(screen.getByText('Sides & Drinks')).toBeOnTheScreen();

  await app.goBack();
  // Going back leads to the points page, although the customer came from home.
  expect(app.currentRoute()?.name).toBe('USER_REWARDS');
});
