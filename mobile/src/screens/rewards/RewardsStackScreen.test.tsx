/*
 * Tests the rewards pages in a running app against a sandbox server whose answers can be refused,
 * held back or changed. A test usually opens a page, changes the data or adds a fault, and then
 * checks what the page shows after a retry, a return or a message. The last tests cover the
 * embedded play page and the modals that the content describes.
 */
import { EAppLinkAction, ECommunicationModalType, ECTAType } from '@corvane/core';
import { callsTo, phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { eventsNamed } from '../../../testing/checkout';
import { ALEX_EMAIL, openRewards } from '../../../testing/openRewards';
import { eventually } from '../../../testing/showApp';
import { ERewardsOption } from '../../config/constants/rewards';

/**
 * Only one request is refused, so the next attempt succeeds.
 */
const REFUSED = { status: 400, times: 1 };

test("a guest retries a failed page, and signing in swaps it for the member's", async () => {
  const app = await openRewards('GUEST_USER_REWARDS', undefined, {
    signedIn: false,
    before: (sandbox) => sandbox.faults.add('GET /guestRewardsScreenContent', REFUSED),
  });
  await app.press(/^Try again$/i);
  await app.press('SIGN IN');
  await eventually(() => expect(screen.getByTestId('pointsBalance')).toHaveTextContent('1,200'));
});

test('the points home survives a failed catalog but not a failed profile, and a new tier vibrates once', async () => {
  const app = await openRewards('HOME', undefined);
  app.sandbox.faults.add('GET /customer/account/rewards/loyaltyProfile', REFUSED);
  // Without `times`, the catalog goes on failing after the retry. The page must still appear then,
  // because only the profile is essential to it.
  app.sandbox.faults.add('GET /customer/account/rewards/catalog', { status: 400 });
  await app.open('USER_REWARDS', undefined);
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen();

  // Spending raises the tier but leaves the balance at 1,200.
  app.sandbox.points.change('ZAQ', ALEX_EMAIL, { spend: 400 });
  await app.press(/^Try again$/i);
  expect(screen.getByTestId('pointsBalance')).toHaveTextContent('1,200');

  // Opening the benefits and coming back must not celebrate the tier again, so exactly one
  // vibration is expected in total.
  await app.press('View All-Star Status Benefits');
  await app.goBack();
  await eventually(() => expect(phone.haptics).toEqual(['vibrate']));
});

test('the points home stays in place while it loads again after a modal', async () => {
  const app = await openRewards('USER_REWARDS', undefined);
  await app.press('View Starter Benefits');
  app.sandbox.points.change('ZAQ', ALEX_EMAIL, { balance: 900 });
  // The three requests stay open until `release`. This makes it possible to look at the page in
  // the middle of loading, where the old rewards must still be visible.
  app.sandbox.faults.add('GET /customer/account/rewards', { isHeld: true, times: 3 });

  await act(async () => app.navigationRef.current?.goBack());
  // Waiting for all three held requests ensures that the reload has really begun before the page
  // is checked.
  await eventually(() => expect(app.sandbox.faults.heldCount()).toBe(3));
  expect(screen.getByRole('button', { name: 'Redeem, Free Pretzel Bats' })).toBeOnTheScreen();

  app.sandbox.faults.release();
  await app.idle();
  expect(screen.getByTestId('pointsBalance')).toHaveTextContent('900');
});

// `news` is a text that only fresh data can produce, and `route` is the request that fails on the
// second return.
test.each([
  { page: 'TORCHING_ROSTER', route: 'GET /customer/account/rewards/catalog', news: 'Refund Pending' },
  { page: 'REWARDS_ACTIVITY', route: 'GET /customer/account/loyalty/pointsactivity', news: '-291 Points' },
  { page: 'YOUR_REWARDS_LIST', route: 'GET /customer/account/rewards', news: 'Refund Pending' },
] as const)('$page loads again when its tab comes to the front, and stays if that fails', async (row) => {
  const app = await openRewards(row.page, undefined, { before: ({ offers }) => offers.set('ZAQ', ALEX_EMAIL, []) });
  const { sandbox, read, select } = app;
  // Leaves the tab and returns to it. The page must still be the one that was open, not the first
  // page of the stack.
  async function comeBack() {
    await app.navigate('HOME_STACK');
    await app.navigate('REWARDS_STACK');
    await app.idle();
    expect(app.currentRoute()?.name).toBe(row.page);
  }
  expect(screen.queryByText(row.news)).toBeNull();

  const [certificate] = read(select.user.yourRewardsCertificates);
  sandbox.certificates.handBack(sandbox.accounts.named('ZAQ', ALEX_EMAIL), certificate?.number);
  // The balance falls from 1,200 to 909, which is the -291 in the activity list.
  sandbox.points.change('ZAQ', ALEX_EMAIL, { balance: 909 });
  await comeBack();
  expect(screen.getByText(row.news)).toBeOnTheScreen();
  expect(read(select.user.pointsBalance)).toBe(909);

  // The page now fails to load, and the news from the previous load must remain instead of an
  // error.
  sandbox.faults.add(row.route, { status: 400, times: 9 });
  await comeBack();
  expect(screen.getByText(row.news)).toBeOnTheScreen();
});

test('the play page is obeyed, and another site that it leads to is not', async () => {
  const app = await openRewards('GUEST_USER_REWARDS', { activeTab: ERewardsOption.PLAY }, { signedIn: false });
  // The test calls the web view's own `onMessage` handler, because no real page runs here to send
  // messages.
  const { source, onMessage } = screen.getByLabelText('Play').props;
  const message = { name: 'trivia_actions', parameters: { round: 1 }, command: 'navigate', url: '/account/log-in/' };
  async function post(url: string, data: string) {
    await act(async () => onMessage({ nativeEvent: { url, data } }));
    await app.idle();
  }

  // A well-formed message from another address and a malformed one from the right address must
  // both have no effect. The foreign address is reported to the monitoring.
  await post('https://elsewhere.example/', JSON.stringify(message));
  await post(source.uri, 'no JSON');
  expect(eventsNamed('trivia_actions')).toEqual([]);
  expect(JSON.stringify(callsTo('monitoring'))).toContain('https://elsewhere.example');
  expect(app.read(app.select.user.isLoggedIn)).toBe(false);

  // The same message now comes from the page's own address. It logs the event and also follows the
  // `navigate` command, which ends in a signed-in user.
  await post(source.uri, JSON.stringify(message));
  expect(eventsNamed('trivia_actions')).toMatchObject([{ round: 1 }]);
  await eventually(() => expect(app.read(app.select.user.isLoggedIn)).toBe(true));
});

test('a call to action that names the play tab opens it', async () => {
  const app = await openRewards('HOME', undefined);
  // The tab is named as a nested screen of the stack, the way a link would do it.
  await app.navigate('REWARDS_STACK', { screen: 'PLAY' });
  await app.idle();
  expect(screen.getByTestId('playContainer')).toBeOnTheScreen();
});

test('each button of a communication modal follows its own link, and its link opens the benefits', async () => {
  const app = await openRewards('HOME', undefined, {
    // The app starts without any modals, so the content set below is the only source of the one
    // that is opened.
    before: (sandbox) => sandbox.content.set({ communicationModals: { items: [] } }),
  });
  const to = (name: string) => ({ appAction: EAppLinkAction.NAVIGATE, navigation: { name } });
  // The second and third buttons have the same type. A lookup by type would therefore open the bag
  // instead of the menu.
  const buttons = [
    { type: ECTAType.Primary, text: 'First', ctaLink: null },
    { type: ECTAType.Secondary, text: 'Second', ctaLink: to('BAG_STACK') },
    { type: ECTAType.Secondary, text: 'Third', ctaLink: to('MENU_STACK') },
  ];
  const linkWithExtraModal = { linkText: 'More', modal: { subHeading: 'Perks' } };
  const body = {
    communicationModals: { items: [{ id: ECommunicationModalType.Id, heading: 'News', buttons, linkWithExtraModal }] },
  };
  app.sandbox.content.set(body);
  // The content was already loaded at the start, so `forceRefetch` is needed to get past the
  // cached answer.
  await act(() =>
    app.dispatch(
      app.endpoints.getAssembledData.initiate({ isLoggedIn: true }, { forceRefetch: true, subscribe: false }),
    ),
  );

  await app.open('COMMUNICATION_MODAL', { modalId: 'id' });
  await app.press('Third');
  expect(app.currentRoute()?.name).toBe('MENU');
  expect(eventsNamed('modal')).toMatchObject([
    { modal_name: 'News', modal_interaction: 'Impression' },
    { modal_name: 'News', link_text: 'Third' },
  ]);

  await app.open('COMMUNICATION_MODAL', { modalId: 'id' });
  await app.press('More');
  // The benefits take the place of the communication modal, which must not remain underneath.
  expect(app.rootRoutes()).toEqual(['APP_TABS', 'MEMBER_BENEFIT_MODAL']);
});
