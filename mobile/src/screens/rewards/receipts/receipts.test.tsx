/*
 * Runs the receipt claim and the points history through the whole app against a sandbox back end.
 * The tests cover typing without a camera, scanning, an unanswered claim and the history page.
 * They check the texts on screen, the logged events and the requests that the sandbox received.
 */
import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { eventsNamed } from '../../../../testing/checkout';
import { ALEX_EMAIL, openRewards } from '../../../../testing/openRewards';

const CLAIM = 'POST /customer/activities/claimpoints';
/**
 * Restaurant 2001, check 12 and 2000 cents. The tests expect 200 points for it.
 */
const RECEIPT = '2001-260609-12-2000';
const engagements = () =>
  eventsNamed('rewards').map((event) => (event as { reward_engagement: string }).reward_engagement);

test('without the camera a receipt is typed; it is counted once, and shows in the history with its details', async () => {
  const app = await openRewards('REWARDS_ACTIVITY', undefined);
  // Must be set before the press, because pressing the button asks for the permission.
  phone.allowsWhenAsked = false;
  await app.press('Missing Points?');
  expect(screen.getByRole('button', { name: 'Submit claim number' })).toBeDisabled();

  // Well-formed, so the form accepts it, but its date is far more than 30 days old, so the claim
  // is refused.
  await app.fill(/^Claim number/, '2001-200101-12-2000');
  await app.press('Submit claim number');
  expect(screen.getByText('Receipts can be claimed for 30 days.')).toBeOnTheScreen();

  await app.press('Try again');
  await app.fill(/^Claim number/, RECEIPT);
  await app.press('Submit claim number');
  expect(screen.getByText('Earned 200 points')).toBeOnTheScreen();
  await app.press('Close');
  // Opening the form is logged once. Trying again adds an outcome but no second start.
  expect(engagements()).toEqual(['Manually Enter Receipt Info', 'Manual Entry - Failure', 'Manual Entry - Success']);

  expect(screen.getByText('+200 Points')).toBeOnTheScreen();
  // The account starts with 1,200 points, and the claim adds 200.
  expect(screen.getByText('1,400 pts')).toBeOnTheScreen();
  const [newest] = screen.getAllByText('View Details');
  if (newest) await app.user.press(newest);
  // The order number is the check number, the third group of the claim number.
  expect(screen.getByText('Order: #12')).toBeOnTheScreen();
  expect(screen.getByText(/^June 11th, 2026 at/)).toBeOnTheScreen();
  expect(screen.queryByText('Tax')).toBeNull();
});

test('the history stands beside a balance that was read with it', async () => {
  const app = await openRewards('USER_REWARDS', undefined);
  // Changes the balance behind the app's back, from 1,200 to 1,600. The history must then show
  // both the new entry and the new balance, not a cached one.
  app.sandbox.points.change('ZAQ', ALEX_EMAIL, { balance: 1600 });
  await app.press('View Points History');
  expect(screen.getByText('+400 Points')).toBeOnTheScreen();
  expect(screen.getByText('1,600 pts')).toBeOnTheScreen();
});

test('an order of the history opens without its date, too', async () => {
  const order = { type: 'BASE_EARN', transaction: { number: '12', total: '11.50' } };
  const app = await openRewards('REWARDS_ACTIVITY', undefined, {
    // Added before the app opens, so that the first history request already gets the order without
    // a date.
    before: ({ faults }) => faults.add('GET /customer/account/loyalty/pointsactivity', { status: 200, body: [order] }),
  });
  await app.press('View Details');
  expect(screen.getByText('Order: #12')).toBeOnTheScreen();
});

test('the scanner claims the first code that has a text, once', async () => {
  const app = await openRewards('USER_REWARDS', undefined);
  await app.press('Missing Points?');

  // The handler is read once and called four times within one act, as a camera may report codes
  // faster than the screen is replaced. The empty text is skipped, the first receipt is claimed,
  // and the repeated and the different code are ignored.
  const { onBarcodeScanned } = screen.getByTestId('receiptScanner').props;
  await act(async () => {
    for (const data of ['', RECEIPT, RECEIPT, '2001-260609-13-2000']) onBarcodeScanned({ data });
  });
  await app.idle();
  // Matching against an array also checks its length, so a second claim would fail here.
  expect(app.sandbox.requests(CLAIM)).toMatchObject([{ body: { receiptCode: RECEIPT } }]);
  expect(screen.getByText("You've scanned your receipt and")).toBeOnTheScreen();
});

test('a claim without an answer is sent again with the typed number, and counts once', async () => {
  const app = await openRewards('REWARDS_ENTER_CLAIM_NUMBER', undefined);
  await app.fill(/^Claim number/, RECEIPT);
  app.sandbox.faults.add(CLAIM, { garbled: { status: 504 } });
  // The balance can't be loaded either, so the app has no sign of whether the points were added.
  app.sandbox.faults.add('GET /customer/account/rewards/loyaltyProfile', { status: 500, times: 10 });
  await app.press('Submit claim number');
  expect(screen.getByText("We Can't Tell Yet")).toBeOnTheScreen();

  app.sandbox.faults.clear();
  // The number isn't filled in again: the retry has to reuse the one typed before.
  await app.press('Try again');
  expect(screen.getByText('Earned 200 points')).toBeOnTheScreen();
  expect(app.sandbox.requests(CLAIM)).toHaveLength(1);
});
