import { inspect } from 'node:util';
import { phone } from '@corvane/platform/testing';
import type { CustomerApp } from './customerApp';
import { readTexts } from './readScreen';
import { PROBE_SESSION } from './wishes';

/** Parts that differ in each run, with their replacements. */
const RANDOM_PARTS: [RegExp, string][] = [
  [/\b[0-9a-f]{8}-?([0-9a-f]{4}-?){3}[0-9a-f]{12}\b/g, 'ID'],
  [/localhost:\d+/g, 'localhost'],
  // Seconds depend on the machine's speed, but equal visits must have equal logs.
  [/(T\d\d:\d\d):\d\d(\.\d+)?/g, '$1'],
];

const normalized = (text: string) =>
  RANDOM_PARTS.reduce((result, [pattern, replacement]) => result.replace(pattern, replacement), text);

const recordLines = (record: unknown) =>
  inspect(record, { depth: null, compact: 3, breakLength: 110, sorted: true, maxArrayLength: null }).split('\n');

/** What the customer does, sees, sends and pays. Entries are indented below their heading. */
export function createVisitLog() {
  const lines: string[] = [];
  const add = (heading: string, content: string[]) =>
    void lines.push(heading, ...content.map((line) => `  ${normalized(line)}`));

  return {
    text: () => `${lines.join('\n')}\n`,
    addRecord: (heading: string, record: unknown) => add(heading, recordLines(record)),
    add,

    /** Logs the texts of the screen in front, and new toasts and alerts. */
    look(app: CustomerApp, heading: string) {
      // Leave out custom toasts, which have no `text1`. Their timing varies, so equal visits would seem different.
      const written = phone.toasts.splice(0).filter(({ text1 }) => text1);
      const toasts = written.map(({ text1, text2 = '' }) => `Toast: ${text1} ${text2}`);
      const alerts = phone.alerts.splice(0).map(({ title, message }) => `Alert: ${title} ${message}`);
      const texts = readTexts();
      add(heading, [`(${app.currentRoute()?.name})`, ...texts, ...toasts, ...alerts]);
    },
  };
}

export type VisitLog = ReturnType<typeof createVisitLog>;

const SUBMIT = 'POST /order/submit';

/** Logs the last pricing request, all order requests, and the placed orders with their prices. */
export function logOrders({ sandbox }: CustomerApp, log: VisitLog) {
  const isOwn = ({ headers }: { headers: Record<string, unknown> }) => headers['session-id'] !== PROBE_SESSION;
  // `npm run compare -- --other` replaces the ids in responses. Log the original ones, to compare the visits.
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
