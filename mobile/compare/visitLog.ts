import { inspect } from 'node:util';
import { phone } from '@corvane/platform/testing';
import type { CustomerApp } from './customerApp';
import { readTexts } from './readScreen';
import { PROBE_SESSION } from './wishes';

/** Parts of the log that differ in each run, with their replacements. */
const RANDOM_PARTS: [RegExp, string][] = [
  [/\b[0-9a-f]{8}-?([0-9a-f]{4}-?){3}[0-9a-f]{12}\b/g, 'ID'],
  [/localhost:\d+/g, 'localhost'],
  // Remove the seconds from times, because they depend on the machine's speed. Equal visits must have equal logs.
  [/(T\d\d:\d\d):\d\d(\.\d+)?/g, '$1'],
];

const normalized = (text: string) =>
  RANDOM_PARTS.reduce((result, [pattern, replacement]) => result.replace(pattern, replacement), text);

const recordLines = (record: unknown) =>
  inspect(record, { depth: null, compact: 3, breakLength: 110, sorted: true, maxArrayLength: null }).split('\n');

/**
 * Creates the log of a visit: what the customer does, sees, sends and pays. Entries are indented below their heading.
 */
export function createVisitLog() {
  const lines: string[] = [];
  const add = (heading: string, content: string[]) =>
    void lines.push(heading, ...content.map((line) => `  ${normalized(line)}`));

  return {
    text: () => `${lines.join('\n')}\n`,
    addRecord: (heading: string, record: unknown) => add(heading, recordLines(record)),
    add,

    /** Logs what the customer sees: the texts of the screen in front, and new toasts and alerts. */
    look(app: CustomerApp, heading: string) {
      // Leave out custom toasts, such as "Added to your order", which have no `text1`. Their timing can vary between
      // runs, so `npm run compare` could report false differences.
      const written = phone.toasts.splice(0).filter(({ text1 }) => text1);
      const toasts = written.map(({ text1, text2 = '' }) => `Toast: ${text1} ${text2}`);
      const alerts = phone.alerts.splice(0).map(({ title, message }) => `Alert: ${title} ${message}`);
      const texts = readTexts();
      add(heading, [`(${app.currentRoute()?.name})`, ...texts, ...toasts, ...alerts]);
    },
  };
}

/** The log of what a simulated customer does, sees, sends and pays. */
export type VisitLog = ReturnType<typeof createVisitLog>;

const SUBMIT = 'POST /order/submit';

/** Logs the last pricing request, all order requests, and the placed orders with their prices. */
export function logOrders({ sandbox }: CustomerApp, log: VisitLog) {
  const isOwn = ({ headers }: { headers: Record<string, unknown> }) => headers['session-id'] !== PROBE_SESSION;
  // With `npm run compare -- --other`, the sandbox replaces the ids in its responses. Log the original ids, so that
  // visits can be compared.
  const received = (route: string) =>
    sandbox
      .requests(route)
      .filter(isOwn)
      .map(({ status, body }) => ({ status, body: sandbox.answers.idInSandbox(body) }));
  log.addRecord('The last pricing request', received('POST /bag/tally').at(-1));
  for (const request of received(SUBMIT)) log.addRecord('An order request', request);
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
    log.addRecord('A placed order and its charge', charge);
  }
}
