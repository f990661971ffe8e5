import { inspect } from 'node:util';
import { phone } from '@corvane/platform/testing';
import type { CustomerApp } from './customerApp';
import { readTexts } from './readScreen';
import { PROBE_SESSION } from './wishes';

/** What differs from run to run by its nature. */
const RANDOM_PARTS: [RegExp, string][] = [
  [/\b[0-9a-f]{8}-?([0-9a-f]{4}-?){3}[0-9a-f]{12}\b/g, 'ID'],
  [/localhost:\d+/g, 'localhost'],
  // The clock runs on during a step.
  [/(T\d\d:\d\d):\d\d(\.\d+)?/g, '$1'],
];

const normalized = (text: string) =>
  RANDOM_PARTS.reduce((result, [pattern, replacement]) => result.replace(pattern, replacement), text);

const recordLines = (record: unknown) =>
  inspect(record, { depth: null, compact: 3, breakLength: 110, sorted: true, maxArrayLength: null }).split('\n');

/** Writes down what a customer does, sees, sends and pays. Each heading starts a line, and all else is indented. */
export function createVisitLog() {
  const lines: string[] = [];
  const add = (heading: string, content: string[]) =>
    void lines.push(heading, ...content.map((line) => `  ${normalized(line)}`));

  return {
    text: () => `${lines.join('\n')}\n`,
    addRecord: (heading: string, record: unknown) => add(heading, recordLines(record)),
    add,

    /** The screen in front, with what the phone has shown over it since the last look. */
    look(app: CustomerApp, heading: string) {
      // The card that says "Added to your order" has no text1. It comes late, and only if no other page has opened by then.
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

/** What the servers received. */
export function addRequests({ sandbox }: CustomerApp, log: VisitLog) {
  const isOwn = ({ headers }: { headers: Record<string, unknown> }) => headers['session-id'] !== PROBE_SESSION;
  const pricing = sandbox.requests('POST /bag/tally').filter(isOwn).at(-1);
  log.addRecord('The last pricing request', pricing && { status: pricing.status, body: pricing.body });
  for (const { status, body } of sandbox.requests(SUBMIT)) log.addRecord('An order request', { status, body });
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
