import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { pause } from '../testing/clock';
import { AMEX, hostedForm } from '../testing/payments';
import { runStatusTimers } from './appTimers';
import { type CustomerApp, isCurrentScreen, resetWishes } from './customerApp';
import { findControls, press, pressIfShown, pressNth } from './press';
import { asksForChoice, CHOICE_REQUEST, mayBeOnDishPage, selectChoicesAndSave } from './productPages';
import { type Control, readScreen, type ScreenPart } from './readScreen';
import type { VisitLog } from './visitLog';
import { checkOrder, isOrderable, logDeadEnd, productIdsOfOrder, type Wish, wishesInBag } from './wishes';

const SUBMIT = 'POST /order/submit';
const STATUS = 'POST /order/status';
const FIVE_DOLLARS = '6006490000000005';
const LONGEST_PAYMENT_MS = 60_000;
const MOST_PRESSES = 40;
/** How often, at most, the simulated customer presses the same control on a page that hasn't changed. */
const MOST_ATTEMPTS = 2;

const PAY = /^(pay with google pay|submit order)$/i;
/**
 * Matches the button that submits an order without a payment dialog. Such an order is free, or will be paid in the
 * restaurant.
 */
const SUBMIT_FREE_ORDER = /^submit order$/i;
const SOON = /^(change to )?asap\b/i;
const MORE_PAYMENTS = /^(change payment option|more options)$/i;
const NEW_CARD = /^(pay with (new|credit|new credit|credit or debit)|add new credit) card$/i;
const WAYS_ON = [
  PAY,
  /^(proceed to )?checkout( now)?$/i,
  /^(update bag|save|done|apply)\b/i,
  SOON,
  /^(back to bag|order for pickup|show these items)$/i,
  /^(ok|okay|got it|keep|continue|confirm|try again|retry|reload)$/i,
];
const NOTICE = /^(item |selections )?unavailable\b|no longer available|^only served at certain hours/i;
const REMOVE = /^remove( all)?$/i;
const NEEDS_CHANGE = /^some included modifiers are unavailable/i;
const REMEDIES = [/^(modify|customize)$/i, /^remove add-ons$/i, REMOVE];
const DEAL = /^(applied deal|rewards applied|promo code( applied)?)$/i;
const CLOSE = /^close$/i;

const countPlacedOrders = ({ sandbox }: CustomerApp) => sandbox.orders.placed().length;

const partsAfter = (seen: ScreenPart[], heading: RegExp) => {
  const index = seen.findIndex(({ text }) => heading.test(text));
  return index < 0 ? [] : seen.slice(index);
};

/** If a dish or a choice isn't available, finds buttons that help, such as "Modify" or "Remove". */
function remediesIn(app: CustomerApp, seen: ScreenPart[]): Control[] {
  if (seen.some(({ text }) => NEEDS_CHANGE.test(text))) return findControls(seen, [/^modify\b/i]);
  if (!isCurrentScreen(app, 'BAG_SCREEN')) return findControls(partsAfter(seen, NOTICE), REMEDIES);
  const unfinished = [...partsAfter(seen, CHOICE_REQUEST), ...partsAfter(seen, /^selections unavailable/i)];
  // If the bag reports a problem with a dish's choices, "Modify" can help. If the dish itself is unavailable, only
  // "Remove" helps.
  return unfinished.length > 0 ? findControls(unfinished, REMEDIES) : findControls(partsAfter(seen, NOTICE), [REMOVE]);
}

/** Finds the controls that can bring the customer closer to placing the order. The most promising one comes first. */
async function suggestions(app: CustomerApp, seen: ScreenPart[]): Promise<Control[]> {
  const remedies = remediesIn(app, seen);
  const close = isCurrentScreen(app, 'CHECKOUT', 'BAG_SCREEN') ? [] : findControls(seen, [CLOSE]);
  let isWarningWrong = false;
  if (remedies.length > 0 && close.length > 0) {
    const isListed = ({ name }: Wish) => seen.some(({ text }) => text === name);
    // The page warns that dishes or choices are unavailable. The warning could be a bug, so check whether the sandbox
    // accepts these dishes.
    for (const wish of app.wishes.filter(isListed))
      isWarningWrong ||= await isOrderable(app, [wish], { keepsSoldOutChoices: true });
  }
  const isSoonerThanWished = ({ name }: Control) => Boolean(app.wishedTime) && SOON.test(name);
  const waysOn = findControls(seen, WAYS_ON);
  return [
    ...waysOn.filter((control) => !isSoonerThanWished(control)),
    // If the page wrongly calls a dish unavailable, put "Close" before the remedies. Pressing "Remove" would change the
    // order without need.
    ...(isWarningWrong ? [...close, ...remedies] : [...remedies, ...close]),
    // If the customer has chosen a later time, put "ASAP" last. Pressing "ASAP" would replace the chosen time.
    ...waysOn.filter(isSoonerThanWished),
  ];
}

/** True if a button that would continue the order is disabled. */
const isBlocked = (seen: ScreenPart[]) =>
  seen.some(({ control }) => control && !control.isEnabled && WAYS_ON.some((name) => name.test(control.name)));

const dealRemoval = (seen: ScreenPart[]) => findControls(partsAfter(seen, DEAL), [REMOVE]).slice(0, 1);

/** Removes the applied deal or promo code from the bag. */
export async function removeDeal(app: CustomerApp) {
  const [control] = dealRemoval(readScreen());
  if (control) await press(app, control);
}

/** Finds the buttons that the customer presses if no other button leads to an order. */
const lastResorts = (app: CustomerApp, seen: ScreenPart[]) =>
  isCurrentScreen(app, 'BAG_SCREEN') ? dealRemoval(seen) : findControls(seen, [CLOSE]);

const GUEST = { 'First name': 'Kim', 'Last name': 'Lee', 'Mobile number': '3125550199', Email: 'kim@example.com' };

async function fillInCheckout(app: CustomerApp) {
  for (const [field, text] of Object.entries(GUEST)) {
    if (screen.queryByLabelText(field)?.props.value === '') await app.fill(field, text);
  }
  const seen = readScreen();
  if (seen.some(({ text }) => /^Choose a pick up option/.test(text))) await pressIfShown(app, /^Drive-Thru/);
}

/**
 * Confirms all open dialogs of the phone, such as the dialog of Google Pay. Resolves with false if no dialog is open.
 */
async function confirmAlerts(log: VisitLog) {
  const alerts = phone.alerts.splice(0);
  if (alerts.length === 0) return false;
  log.add(
    'The phone asks',
    alerts.map(({ title, message }) => `${title} ${message}`),
  );
  await act(async () => {
    for (const { buttons } of alerts) buttons.at(-1)?.onPress?.();
  });
  return true;
}

/**
 * Presses buttons that lead to an order, such as "Checkout". Stops when the customer has reached the goal
 * (`hasReachedGoal`) or gives up.
 */
async function followSuggestions(app: CustomerApp, log: VisitLog, hasReachedGoal: () => boolean) {
  const tried = new Map<string, number>();
  const seenPages = new Set<string>();
  for (let presses = 0; presses < MOST_PRESSES && !hasReachedGoal(); presses++) {
    if (isCurrentScreen(app, 'CHECKOUT')) await fillInCheckout(app);
    const seen = readScreen();
    const page = `${app.currentRoute()?.name} ${seen.map(({ text }) => text).join()}`;
    if (mayBeOnDishPage(app) && asksForChoice(seen) && !seenPages.has(page)) {
      log.look(app, 'On the way');
      seenPages.add(page);
      await selectChoicesAndSave(app, hasReachedGoal);
      continue;
    }
    const triesOf = ({ name }: Control) => tried.get(`${page} ${name}`) ?? 0;
    const untried = (controls: Control[]) =>
      controls
        .filter((control) => triesOf(control) < MOST_ATTEMPTS)
        .sort((one, other) => triesOf(one) - triesOf(other))[0];
    const next = untried(await suggestions(app, seen)) ?? untried(lastResorts(app, seen));
    const hasRemedy = remediesIn(app, seen).some((control) => triesOf(control) === 0);
    if (next && CLOSE.test(next.name) && isCurrentScreen(app, 'BAG_CHANGES') && isBlocked(seen) && !hasRemedy) {
      logDeadEnd(app, log, 'a page asks for more, though all is done');
    }
    if (!next) return log.look(app, 'Nothing leads on');

    if (!seenPages.has(page)) log.look(app, PAY.test(next.name) ? 'Before the press on Pay' : 'On the way');
    seenPages.add(page);
    tried.set(`${page} ${next.name}`, triesOf(next) + 1);
    await press(app, next);
    if (await confirmAlerts(log)) await app.idle();
  }
}

/** Goes to checkout. Adds the bag's dishes to `app.wishes`, so that `checkOrder` notices if the order lacks a dish. */
export async function goToCheckout(app: CustomerApp, log: VisitLog) {
  const known = [...app.orderedIds, ...app.wishes.map(({ productId }) => productId)];
  const isNew = ({ productId }: Wish) => !known.includes(productId);
  app.wishes.push(...wishesInBag(app).filter(isNew));
  await followSuggestions(app, log, () => isCurrentScreen(app, 'CHECKOUT'));
}

/**
 * Places the order, and pays with Google Pay if a payment is needed. Accepts new prices and changes in the bag. Then
 * logs an error if a wanted dish wasn't ordered, although it is available.
 */
export async function placeAndCheckOrder(app: CustomerApp, log: VisitLog, before = countPlacedOrders(app)) {
  await followSuggestions(app, log, () => countPlacedOrders(app) > before);
  log.look(app, 'After the payment');
  await checkOrder(app, log, before);
}

/** Pays with a new card, or with Google Pay if checkout shows no card form. */
export async function payByNewCard(app: CustomerApp, log: VisitLog) {
  const before = countPlacedOrders(app);
  if (isCurrentScreen(app, 'CHECKOUT')) {
    await fillInCheckout(app);
    if (!(await pressIfShown(app, NEW_CARD)) && (await pressIfShown(app, MORE_PAYMENTS))) {
      await pressIfShown(app, NEW_CARD);
    }
  }
  // Send the app to the background: the customer looks up the card's number in another app.
  await act(async () => phone.setAppState('background'));
  // Remove the fault that `lateWallet` (disturbances.ts) may have added. The saved cards then load late, and must not
  // replace the new card.
  app.sandbox.faults.clear();
  await act(async () => phone.setAppState('active'));
  await app.idle();
  if (isCurrentScreen(app, 'PAYMENT_MODAL')) {
    log.look(app, 'Before the press on Pay');
    await hostedForm(app).submit(AMEX);
  }
  await placeAndCheckOrder(app, log, before);
}

/**
 * Adds a $5 gift card to the order, if checkout offers this. A later step, such as `placeAndCheckOrder`, pays the rest.
 */
export async function addGiftCard(app: CustomerApp) {
  if (!isCurrentScreen(app, 'CHECKOUT')) return;
  await fillInCheckout(app);
  if (!(await pressIfShown(app, /^more options$/i)) || !(await pressIfShown(app, /^pay with gift card$/i))) return;
  await hostedForm(app).submit(FIVE_DOLLARS, { pin: '12341234' });
  await pressIfShown(app, /^add another payment method$/i);
}

/**
 * Selects "Pay In Store" or the saved card "Work" in checkout. `number` is the option's index, and wraps around after
 * the last option.
 */
export async function choosePayment(app: CustomerApp, number: number) {
  if (!isCurrentScreen(app, 'CHECKOUT')) return;
  await pressIfShown(app, MORE_PAYMENTS);
  await pressNth(app, /^(work \*|pay in store$)/i, number);
  if (!isCurrentScreen(app, 'CHECKOUT')) await app.goBack();
}

/** Writes instructions for the delivery, if checkout asks for them. */
export async function writeNote(app: CustomerApp) {
  const label = /instructions \(optional\)/i;
  if (screen.queryByLabelText(label)) await app.fill(label, 'Gate 12');
}

/**
 * Submits the order. The servers place it, but the app gets no response, not even when it asks whether the order was
 * placed.
 */
export async function payWithoutResponse(app: CustomerApp, log: VisitLog) {
  const { faults, requests } = app.sandbox;
  faults.add(SUBMIT, { breakOff: 'after' });
  faults.add(STATUS, { breakOff: 'before', times: 99 });
  // Another page may cover checkout, such as the list of gift cards. If that page has no pay button, return to
  // checkout.
  if (findControls(readScreen(), [PAY]).length === 0) await goToCheckout(app, log);
  await fillInCheckout(app);
  const [submit] = findControls(readScreen(), [SUBMIT_FREE_ORDER]);
  // Use `app.user.press`, because `press` would also wait for the order's requests. They only end after
  // `runStatusTimers` below.
  if (submit) await app.user.press(submit.element);
  // Press on Google Pay. `pressIfShown` is fine here, because the app sends the order later, after `confirmAlerts`.
  else await pressIfShown(app, PAY);
  const isPaying = !!submit || (await confirmAlerts(log));
  for (let waited = 0; isPaying && requests(STATUS).length === 0 && waited < LONGEST_PAYMENT_MS; waited += 50) {
    await act(() => pause(50));
  }
  await act(async () => runStatusTimers());
  await app.idle();
  faults.clear();
  resetWishes(app);
  app.orderedIds.push(...productIdsOfOrder(app.sandbox.orders.placed().at(-1)));
}
