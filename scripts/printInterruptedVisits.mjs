// Prints how interruptions, such as a restart of the app, changed the orders of simulated customers. Used by `npm run
// compare -- --disturbed`.
import path from 'node:path';

/** Returns those of `lines` that `others` lacks. The order of the lines doesn't matter. */
function linesMissingIn(others = [], lines = []) {
  const left = [...others];
  return lines.filter((line) => {
    const index = left.indexOf(line);
    if (index >= 0) left.splice(index, 1);
    return index < 0;
  });
}

/**
 * True for a line of the customer's log that shows a message, such as a toast. Pages are compared without messages,
 * because a message can disappear at any time.
 */
const isMessage = (line) => /^ {2}(Toast|Alert):| no longer available\b/.test(line);
/**
 * True for a line that shows only a time, such as "ASAP 12:15 PM". Pages are compared without these lines, because the
 * earliest pickup time can change during a visit.
 */
const isTimeLine = (line) => /^ {2}(ASAP )?\d+:\d\d [AP]M$/.test(line);

function outcomeOf(log) {
  const parts = log.split(/\n(?=\S)/).map((part) => part.split('\n'));
  const named = (name) => parts.flatMap(([heading, ...lines]) => (heading === name ? [lines] : []));
  const pages = [];
  let lastPage = [];
  for (const [heading, ...lines] of parts) {
    // The customer may press Pay several times for one order, for example after a price change. Of the pages logged
    // before these presses, keep the last one.
    if (heading === 'Before the press on Pay') lastPage = lines;
    if (heading === 'After the payment') pages.push(lastPage.filter((line) => !isMessage(line) && !isTimeLine(line)));
  }
  return {
    orders: named('An order'),
    pages,
    messages: parts.flat().filter(isMessage),
    // What the customer pressed during the interruptions. These presses can explain why an order or page differs, so
    // they are printed, too.
    presses: named('Pressed in between').flat(),
  };
}

/**
 * Compares a visit without interruptions (`before`) with the interrupted one (`after`). Marks missing lines with "-"
 * and new lines with "+", like a diff.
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
 * Prints how interruptions, such as a restart of the app, changed the visits of simulated customers. `calm` has the
 * logs without interruptions, `disturbed` those with interruptions.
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
