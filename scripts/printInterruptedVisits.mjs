import path from 'node:path';

/** The lines that the others lack, wherever they stand. */
function linesMissingIn(others = [], lines = []) {
  const left = [...others];
  return lines.filter((line) => {
    const index = left.indexOf(line);
    if (index >= 0) left.splice(index, 1);
    return index < 0;
  });
}

/** Some stand on the page until the customer has chosen anew. */
const isMessage = (line) => /^ {2}(Toast|Alert):| no longer available\b/.test(line);
/** The earliest time is that of the last price, and so it differs. */
const isEarliestPickupTime = (line) => /^ {2}(ASAP )?\d+:\d\d [AP]M$/.test(line);

/** What the customer reads before paying, what the restaurant gets, and what the app says meanwhile. */
function outcomeOf(log) {
  const parts = log.split(/\n(?=\S)/).map((part) => part.split('\n'));
  const named = (name) => parts.flatMap(([heading, ...lines]) => (heading === name ? [lines] : []));
  const pages = [];
  let lastPage = [];
  for (const [heading, ...lines] of parts) {
    // Whoever is told of a new price presses again.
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

/** Each fact that only one of the two was told or charged, wherever it stands. */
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

/** Both are protocols by their names: of the visits as they are, and of those in which something came between the steps. */
export function printInterruptedVisits(calm, disturbed) {
  let count = 0;
  for (const [name, text] of disturbed) {
    const [before, after] = [calm.get(name) ?? '', text].map(outcomeOf);
    const changes = changesOf(before, after);
    if (changes.length === 0) continue;
    count++;
    const [plan] = text.split(/\n(?=\S)/, 1);
    console.log(`\n━━ ${path.parse(name).name}: ${plan}\n${changes.join('\n')}`);
    console.log(['\n── Pressed in between', ...after.presses].join('\n'));
    console.log(['\n── Told only then', ...new Set(linesMissingIn(before.messages, after.messages))].join('\n'));
  }
  console.log(`\n${count} visits end differently`);
}
