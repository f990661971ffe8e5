// Prints the result of `npm run compare -- --disturbed`. A visit is one simulated customer who uses the app and places
// one or two orders.
import path from 'node:path';

/** Returns the lines that `others` lacks. Their order doesn't matter. */
function linesMissingIn(others = [], lines = []) {
  const left = [...others];
  return lines.filter((line) => {
    const index = left.indexOf(line);
    if (index >= 0) left.splice(index, 1);
    return index < 0;
  });
}

/**
 * True for a line with a message. Messages are compared separately from the page, because it depends on timing whether
 * the page still shows them.
 */
const isMessage = (line) => /^ {2}(Toast|Alert):| no longer available\b/.test(line);
/**
 * True for a line that has only a time, such as the earliest pickup time. Such lines are ignored, because the earliest
 * time depends on when the app last requested the price.
 */
const isEarliestPickupTime = (line) => /^ {2}(ASAP )?\d+:\d\d [AP]M$/.test(line);

/**
 * Extracts what matters from the log of a simulated visit: the orders, the page before each payment, the messages, and
 * the presses during interruptions.
 */
function outcomeOf(log) {
  const parts = log.split(/\n(?=\S)/).map((part) => part.split('\n'));
  const named = (name) => parts.flatMap(([heading, ...lines]) => (heading === name ? [lines] : []));
  const pages = [];
  let lastPage = [];
  for (const [heading, ...lines] of parts) {
    // If the price has changed, the customer presses Pay again, so only the last page before the payment counts.
    if (heading === 'Before the press on Pay') lastPage = lines;
    if (heading === 'After the payment')
      pages.push(lastPage.filter((line) => !isMessage(line) && !isEarliestPickupTime(line)));
  }
  return {
    orders: named('An order'),
    pages,
    messages: parts.flat().filter(isMessage),
    presses: named('Pressed in between').flat(),
  };
}

/**
 * Compares the orders and the pages before payment of two visits. Returns the lines that only one visit has, under a
 * heading for each order or page.
 */
function changesOf(before, after) {
  return Object.entries({ orders: 'Order', pages: 'Before paying order' }).flatMap(([kind, heading]) => {
    const longer = before[kind].length > after[kind].length ? before[kind] : after[kind];
    return longer.flatMap((_, index) => {
      const gone = linesMissingIn(after[kind][index], before[kind][index]).map((line) => `-${line}`);
      const added = linesMissingIn(before[kind][index], after[kind][index]).map((line) => `+${line}`);
      return gone.length + added.length > 0 ? [`\n── ${heading} ${index + 1}`, ...gone, ...added] : [];
    });
  });
}

/**
 * Prints the simulated visits in which interruptions have changed an order or a page before payment. `calm` has the
 * logs of the visits without interruptions, and `disturbed` those with interruptions, by file name.
 */
export function printInterruptedVisits(calm, disturbed) {
  let count = 0;
  for (const [name, text] of disturbed) {
    const [before, after] = [calm.get(name) ?? '', text].map(outcomeOf);
    const changes = changesOf(before, after);
    if (changes.length === 0) continue;
    count++;
    const [plan] = text.split(/\n(?=\S)/, 1);
    console.log(`\n━━ ${path.parse(name).name}: ${plan}\n${changes.join('\n')}`);
    console.log(['\n── Pressed during the interruptions', ...after.presses].join('\n'));
    console.log(
      ['\n── Messages only in the interrupted visit', ...new Set(linesMissingIn(before.messages, after.messages))].join(
        '\n',
      ),
    );
  }
  console.log(`\n${count} visits end differently`);
}
