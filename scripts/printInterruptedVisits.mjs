// For `npm run compare -- --disturbed`.
import path from 'node:path';

/** The order of the lines doesn't matter. */
function linesMissingIn(others = [], lines = []) {
  const left = [...others];
  return lines.filter((line) => {
    const index = left.indexOf(line);
    if (index >= 0) left.splice(index, 1);
    return index < 0;
  });
}

/** Such as a toast. It can disappear at any time, so pages are compared without messages. */
const isMessage = (line) => /^ {2}(Toast|Alert):| no longer available\b/.test(line);
/** Such as "ASAP 12:15 PM". The earliest pickup time can change during a visit. */
const isTimeLine = (line) => /^ {2}(ASAP )?\d+:\d\d [AP]M$/.test(line);

function outcomeOf(log) {
  const parts = log.split(/\n(?=\S)/).map((part) => part.split('\n'));
  const named = (name) => parts.flatMap(([heading, ...lines]) => (heading === name ? [lines] : []));
  const pages = [];
  let lastPage = [];
  for (const [heading, ...lines] of parts) {
    // The customer may press Pay several times for one order. Keep the page before the last press.
    if (heading === 'Before the press on Pay') lastPage = lines;
    if (heading === 'After the payment') pages.push(lastPage.filter((line) => !isMessage(line) && !isTimeLine(line)));
  }
  return {
    orders: named('An order'),
    pages,
    messages: parts.flat().filter(isMessage),
    // These presses can explain why an order or page differs.
    presses: named('Pressed in between').flat(),
  };
}

/** Marks missing lines with "-" and new lines with "+". */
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

/** `calm` has the logs without interruptions, and `disturbed` those with them. */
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
