import { inspect } from 'node:util';
import { phone } from '@corvane/platform/testing';
import { readTexts } from './readScreen';
import type { Visitor } from './visitor';
import { ASKING } from './wishes';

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
      // The card that says "Added to your order" has no text1. It comes late, and only if no other page has opened by then.
      const written = phone.toasts.splice(0).filter(({ text1 }) => text1);
      const toasts = written.map(({ text1, text2 = '' }) => `Toast: ${text1} ${text2}`);
      const alerts = phone.alerts.splice(0).map(({ title, message }) => `Alert: ${title} ${message}`);
      const texts = readTexts();
      add(heading, [`(${app.currentRoute()?.name})`, ...texts, ...toasts, ...alerts]);
    },
  };
}

export type Protocol = ReturnType<typeof createProtocol>;

const SUBMIT = 'POST /order/submit';

/** What the servers received. */
export function addRequests({ sandbox }: Visitor, protocol: Protocol) {
  const isOwn = ({ headers }: { headers: Record<string, unknown> }) => headers['session-id'] !== ASKING;
  // The app has the ids as the answers have written them.
  const received = (route: string) =>
    sandbox
      .requests(route)
      .filter(isOwn)
      .map(({ status, body }) => ({ status, body: sandbox.answers.idInSandbox(body) }));
  protocol.addRecord('The last pricing request', received('POST /bag/tally').at(-1));
  for (const request of received(SUBMIT)) protocol.addRecord('An order request', request);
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
