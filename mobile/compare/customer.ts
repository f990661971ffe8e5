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
/** How often the simulated customer may press the same control while the page stays the same. */
const MOST_ATTEMPTS = 2;

const PAY = /^(pay with google pay|submit order)$/i;
/** The pay button's name if the order is free, or will be paid in the restaurant. */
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

/** Finds buttons that help if a dish or a choice isn't available, such as "Modify" or "Remove". */
function remediesIn(app: CustomerApp, seen: ScreenPart[]): Control[] {
  if (seen.some(({ text }) => NEEDS_CHANGE.test(text))) return findControls(seen, [/^modify\b/i]);
  if (!isCurrentScreen(app, 'BAG_SCREEN')) return findControls(partsAfter(seen, NOTICE), REMEDIES);
  const unfinished = [...partsAfter(seen, CHOICE_REQUEST), ...partsAfter(seen, /^selections unavailable/i)];
  // "Modify" can help if a dish lacks choices. If the dish itself is unavailable, only "Remove" helps.
  return unfinished.length > 0 ? findControls(unfinished, REMEDIES) : findControls(partsAfter(seen, NOTICE), [REMOVE]);
}

/** Finds controls that can bring the customer closer to placing the order, the most promising first. */
async function suggestions(app: CustomerApp, seen: ScreenPart[]): Promise<Control[]> {
  const remedies = remediesIn(app, seen);
  const close = isCurrentScreen(app, 'CHECKOUT', 'BAG_SCREEN') ? [] : findControls(seen, [CLOSE]);
  let isWarningWrong = false;
  if (remedies.length > 0 && close.length > 0) {
    const isListed = ({ name }: Wish) => seen.some(({ text }) => text === name);
    // The warning about unavailable dishes could be a bug, so check whether the sandbox accepts these dishes.
    for (const wish of app.wishes.filter(isListed))
      isWarningWrong ||= await isOrderable(app, [wish], { keepsSoldOutChoices: true });
  }
  const isSoonerThanWished = ({ name }: Control) => Boolean(app.wishedTime) && SOON.test(name);
  const waysOn = findControls(seen, WAYS_ON);
  return [
    ...waysOn.filter((control) => !isSoonerThanWished(control)),
    // If the page wrongly calls a dish unavailable, prefer "Close", because "Remove" would change the order.
    ...(isWarningWrong ? [...close, ...remedies] : [...remedies, ...close]),
    // Put "ASAP" last if the customer has chosen a later time, because "ASAP" would replace that time.
    ...waysOn.filter(isSoonerThanWished),
  ];
}

const isBlocked = (seen: ScreenPart[]) =>
  seen.some(({ control }) => control && !control.isEnabled && WAYS_ON.some((name) => name.test(control.name)));

const dealRemoval = (seen: ScreenPart[]) => findControls(partsAfter(seen, DEAL), [REMOVE]).slice(0, 1);

export async function removeDeal(app: CustomerApp) {
  const [control] = dealRemoval(readScreen());
  if (control) await press(app, control);
}

/** The customer presses these buttons if no other button leads to an order. */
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

/** Confirms the phone's open dialogs, such as Google Pay's. Resolves with false if none is open. */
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

/** Presses buttons such as "Checkout", until `hasReachedGoal` returns true or the customer gives up. */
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

/** Adds the bag's dishes to `app.wishes`, so that `checkOrder` notices if the order lacks a dish. */
export async function goToCheckout(app: CustomerApp, log: VisitLog) {
  const known = [...app.orderedIds, ...app.wishes.map(({ productId }) => productId)];
  const isNew = ({ productId }: Wish) => !known.includes(productId);
  app.wishes.push(...wishesInBag(app).filter(isNew));
  await followSuggestions(app, log, () => isCurrentScreen(app, 'CHECKOUT'));
}

/** Accepts new prices and changes in the bag. Logs an error if the order lacks a wanted dish that is available. */
export async function placeAndCheckOrder(app: CustomerApp, log: VisitLog, before = countPlacedOrders(app)) {
  await followSuggestions(app, log, () => countPlacedOrders(app) > before);
  log.look(app, 'After the payment');
  await checkOrder(app, log, before);
}

/** Pays with Google Pay if checkout shows no card form. */
export async function payByNewCard(app: CustomerApp, log: VisitLog) {
  const before = countPlacedOrders(app);
  if (isCurrentScreen(app, 'CHECKOUT')) {
    await fillInCheckout(app);
    if (!(await pressIfShown(app, NEW_CARD)) && (await pressIfShown(app, MORE_PAYMENTS))) {
      await pressIfShown(app, NEW_CARD);
    }
  }
  // The customer looks up the card's number in another app.
  await act(async () => phone.setAppState('background'));
  // Let the saved cards load now if `lateWallet` has delayed them. They must not replace the new card.
  app.sandbox.faults.clear();
  await act(async () => phone.setAppState('active'));
  await app.idle();
  if (isCurrentScreen(app, 'PAYMENT_MODAL')) {
    log.look(app, 'Before the press on Pay');
    await hostedForm(app).submit(AMEX);
  }
  await placeAndCheckOrder(app, log, before);
}

/** Adds a $5 gift card, if checkout offers this. A later step must pay the rest. */
export async function addGiftCard(app: CustomerApp) {
  if (!isCurrentScreen(app, 'CHECKOUT')) return;
  await fillInCheckout(app);
  if (!(await pressIfShown(app, /^more options$/i)) || !(await pressIfShown(app, /^pay with gift card$/i))) return;
  await hostedForm(app).submit(FIVE_DOLLARS, { pin: '12341234' });
  await pressIfShown(app, /^add another payment method$/i);
}

/** Selects "Pay In Store" or the saved card "Work". `number` is the option's index, and wraps around. */
export async function choosePayment(app: CustomerApp, number: number) {
  if (!isCurrentScreen(app, 'CHECKOUT')) return;
  await pressIfShown(app, MORE_PAYMENTS);
  await pressNth(app, /^(work \*|pay in store$)/i, number);
  if (!isCurrentScreen(app, 'CHECKOUT')) await app.goBack();
}

export async function writeNote(app: CustomerApp) {
  const label = /instructions \(optional\)/i;
  if (screen.queryByLabelText(label)) await app.fill(label, 'Gate 12');
}

/** The servers place the order, but the app gets no response, not even when it asks about the order. */
export async function payWithoutResponse(app: CustomerApp, log: VisitLog) {
  const { faults, requests } = app.sandbox;
  faults.add(SUBMIT, { breakOff: 'after' });
  faults.add(STATUS, { breakOff: 'before', times: 99 });
  // A page without a pay button can cover checkout, such as the list of gift cards.
  if (findControls(readScreen(), [PAY]).length === 0) await goToCheckout(app, log);
  await fillInCheckout(app);
  const [submit] = findControls(readScreen(), [SUBMIT_FREE_ORDER]);
  // `press` would also wait for the order's requests, which only end after `runStatusTimers` below.
  if (submit) await app.user.press(submit.element);
  // `pressIfShown` is fine here, because the app sends the order later, after `confirmAlerts`.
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
