import { inspect } from 'node:util';
import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';
import { pause } from '../testing/clock';
import type { openScreen } from '../testing/openScreen';

export type Visitor = Awaited<ReturnType<typeof openScreen<'BAG_SCREEN'>>>;

type Drawn = ReturnType<typeof screen.toJSON> | string;

const SUBMIT = 'POST /order/submit';
const STATUS = 'POST /order/status';
const TRIES = 3;
const LONGEST_PAYMENT_MS = 60_000;

type Written = string | { children: Written[] | null };

const textOf = (node: Written): string =>
  typeof node === 'string' ? node : (node.children ?? []).map(textOf).join('');

const isHidden = ({ style, ...props }: Record<string, unknown>) =>
  props['aria-hidden'] === true ||
  props.accessibilityElementsHidden === true ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  // Toasts leave after some seconds. `look` adds those that were opened.
  props.testID === 'toastAnimatedContainer' ||
  StyleSheet.flatten(style as ViewStyle)?.display === 'none';

/** What can be read on the screen, top to bottom. Asking the testing library for it would take most of an order's time. */
function textsOf(node: Drawn): string[] {
  if (Array.isArray(node)) return node.flatMap(textsOf);
  if (!node || typeof node === 'string' || isHidden(node.props)) return [];
  return node.type === 'Text' ? [textOf(node)] : (node.children ?? []).flatMap(textsOf);
}

const shown = (name: RegExp) => screen.queryAllByText(name, { includeHiddenElements: false });

const MINUTE = 60_000;

/** The app asks for a lost order for half a minute, and again later. */
const patience = new Map<unknown, () => void>();
/** The app looks at the clock just after each full minute. */
const minuteTimers = new Map<unknown, () => void>();

function heldAmong(delay = 0) {
  if (delay > 15_000 && delay <= 30_000) return patience;
  const afterFullMinute = (Date.now() + delay) % MINUTE;
  return delay > 30_000 && afterFullMinute >= 100 && afterFullMinute < 110 ? minuteTimers : undefined;
}

/** Steps move the clock on, and timers don't follow it. These run only by `endPatience` and `moveClock`. */
export function holdAppTimers() {
  const { setTimeout: start, clearTimeout: stop } = globalThis;
  Object.assign(globalThis, {
    setTimeout(run: () => void, delay?: number, ...args: []) {
      const timer = start(run, delay, ...args);
      const held = heldAmong(delay);
      if (held) stop(timer);
      held?.set(timer, run);
      return timer;
    },
    clearTimeout(timer: Parameters<typeof stop>[0]) {
      patience.delete(timer);
      minuteTimers.delete(timer);
      stop(timer);
    },
  });
}

function runAll(timers: Map<unknown, () => void>) {
  // One that runs may stop another, or start itself again.
  for (const [timer, run] of [...timers]) if (timers.delete(timer)) run();
}

export const endPatience = () => runAll(patience);

/** Sets the clock, and lets the app notice. */
export async function moveClock(app: Visitor, instant: number) {
  app.setNow(instant);
  await act(async () => runAll(minuteTimers));
  await app.idle();
}

/** What differs from run to run by its nature. */
const WITHOUT_CHANCE: [RegExp, string][] = [
  [/\b[0-9a-f]{8}-?([0-9a-f]{4}-?){3}[0-9a-f]{12}\b/g, 'ID'],
  [/localhost:\d+/g, 'localhost'],
  // The clock runs on during a step.
  [/(T\d\d:\d\d):\d\d(\.\d+)?/g, '$1'],
];

const normalized = (text: string) =>
  WITHOUT_CHANCE.reduce((result, [chance, name]) => result.replace(chance, name), text);

const recordLines = (record: unknown) =>
  inspect(record, { depth: null, compact: 3, breakLength: 110, sorted: true, maxArrayLength: null }).split('\n');

/** Writes down what a customer does, sees, sends and pays. Each heading starts a line, and all else is indented. */
export function createProtocol() {
  const lines: string[] = [];
  const add = (heading: string, content: string[]) =>
    void lines.push(heading, ...content.map((line) => `  ${normalized(line)}`));

  return {
    text: () => `${lines.join('\n')}\n`,
    addRecord: (heading: string, record: unknown) => add(heading, recordLines(record)),
    add,

    /** The screen in front, with what the phone has shown over it since the last look. */
    look(app: Visitor, heading: string) {
      const toasts = phone.toasts.splice(0).map(({ text1, text2 = '' }) => `Toast: ${text1} ${text2}`);
      const alerts = phone.alerts.splice(0).map(({ title, message }) => `Alert: ${title} ${message}`);
      const texts = textsOf(screen.toJSON()).filter((text) => text.trim());
      add(heading, [`(${app.currentRoute()?.name})`, ...texts, ...toasts, ...alerts]);
    },
  };
}

export type Protocol = ReturnType<typeof createProtocol>;

export async function pressIfShown(app: Visitor, name: RegExp): Promise<boolean> {
  const control = shown(name).at(-1);
  if (control) await app.user.press(control);
  if (control) await app.idle();
  return Boolean(control);
}

const isIn = (app: Visitor, ...routes: string[]) => routes.includes(app.currentRoute()?.name ?? '');

/** The first button to remove something that follows the notice about a dish that can't be ordered. */
async function removeUnavailable(app: Visitor): Promise<boolean> {
  const texts = shown(/^(Item|Selections) Unavailable|no longer available|^remove( all)?$/i);
  const notice = texts.findIndex((text) => /available/i.test(textOf(text)));
  const button = notice < 0 ? undefined : texts.slice(notice).find((text) => /^remove/i.test(textOf(text)));
  if (button) await app.user.press(button);
  if (button) await app.idle();
  return Boolean(button);
}

/** From wherever the customer is, without what has become unavailable. */
export async function goToCheckout(app: Visitor, protocol: Protocol) {
  for (let tries = 0; tries < 2 * TRIES && !isIn(app, 'CHECKOUT'); tries++) {
    if (await removeUnavailable(app)) continue;
    if (await pressIfShown(app, /^(proceed to )?checkout( now)?$/i)) continue;
    protocol.look(app, 'Instead of checkout');
    if (isIn(app, 'BAG_SCREEN')) return;
    await app.open('BAG_SCREEN', undefined);
  }
}

const GUEST = { 'First name': 'Kim', 'Last name': 'Lee', 'Mobile number': '3125550199', Email: 'kim@example.com' };

async function answerCheckout(app: Visitor) {
  for (const [field, text] of Object.entries(GUEST)) {
    if (screen.queryByLabelText(field)?.props.value === '') await app.fill(field, text);
  }
  if (shown(/^Choose a pick up option/).length > 0) await pressIfShown(app, /^Drive-Thru$/);
}

const placed = ({ sandbox }: Visitor) => sandbox.orders.placed().length;

async function agreeToSheets(protocol: Protocol) {
  const sheets = phone.alerts.splice(0);
  protocol.add(
    'The wallet',
    sheets.map(({ message }) => String(message)),
  );
  await act(async () => {
    for (const { buttons } of sheets) buttons.at(-1)?.onPress?.();
  });
  return sheets.length > 0;
}

/** Ends with the wallet's sheet agreed to, or with nothing where checkout offers no payment. */
async function startPayment(app: Visitor, protocol: Protocol) {
  await goToCheckout(app, protocol);
  await answerCheckout(app);
  protocol.look(app, 'Before the press on Pay');
  const button = screen.queryAllByLabelText(/^Pay with Google Pay$/).at(-1) ?? shown(/^Submit Order$/).at(-1);
  if (button) await app.user.press(button);
  await app.idle();
  return agreeToSheets(protocol);
}

/** Pays with the phone's wallet, and accepts a new price or the bag's changes as a hungry customer does. */
export async function payByWallet(app: Visitor, protocol: Protocol) {
  const before = placed(app);
  for (let tries = 0; tries < TRIES && placed(app) === before; tries++) {
    await startPayment(app, protocol);
    await app.idle();
    protocol.look(app, 'After the payment');
    if (placed(app) === before && !isIn(app, 'CHECKOUT', 'BAG_SCREEN', 'BAG_CHANGES')) await app.goBack();
  }
}

/** The order arrives, but neither its answer nor any to the question for it comes back. */
export async function payWithoutAnswer(app: Visitor, protocol: Protocol) {
  const { faults, requests } = app.sandbox;
  faults.add(SUBMIT, { breakOff: 'after' });
  faults.add(STATUS, { breakOff: 'before', times: 99 });
  const isPaying = await startPayment(app, protocol);
  // The payment goes on until its patience ends, so waiting for all calls comes after that.
  for (let waited = 0; isPaying && requests(STATUS).length === 0 && waited < LONGEST_PAYMENT_MS; waited += 50) {
    await act(() => pause(50));
  }
  await act(async () => endPatience());
  await app.idle();
  faults.clear();
}

/** What the servers received. */
export function addRequests({ sandbox }: Visitor, protocol: Protocol) {
  const pricing = sandbox.requests('POST /bag/tally').at(-1);
  protocol.addRecord('The last pricing request', pricing && { status: pricing.status, body: pricing.body });
  for (const { status, body } of sandbox.requests(SUBMIT)) protocol.addRecord('An order request', { status, body });
  for (const {
    items,
    subTotal,
    discounts,
    fees,
    tax,
    appliedTips,
    total,
    multiplePayments,
  } of sandbox.orders.placed()) {
    const charge = { items, subTotal, discounts, fees, tax, appliedTips, total, multiplePayments };
    protocol.addRecord('A placed order and its charge', charge);
  }
}
