import { brokenTexts, callsTo } from '../steps';
import { goBack } from './actions';
import { differences } from './approvedOrder';
import { pressOn } from './pressOn';
import { endTroubles, letTimePass, look, type Seen, type Visit } from './visit';

const TRIES = 60;

/** Gives the app two minutes and every answer that it waits for. */
export async function expectSoon(visit: Visit, problem: string, isFine: (seen: Seen) => boolean): Promise<Seen> {
  for (let tries = 0; tries < TRIES; tries++) {
    const seen = await look(visit);
    if (isFine(seen)) return seen;
    if (tries === TRIES / 4) await endTroubles(visit);
    if (tries === TRIES / 2 || tries === TRIES * 0.75) await letTimePass(visit, 1);
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
  throw new Error(problem);
}

export async function expectNoFault({ page }: Visit, errors: string[]) {
  const reports = (await callsTo(page, 'crashReports', 'recordError')).map(String);
  const crashes = reports.filter((report) => /render_failure|listener_failure/.test(report));
  const found = [...errors, ...(await brokenTexts(page)), ...crashes];
  if (found.length > 0) throw new Error(found.join('\n'));
}

/** Gives the function that compares each new order with what checkout showed at the press on the pay button. */
export function orderCheck({ sandbox, steps, approvals }: Visit) {
  let checked = 0;
  return function expectApprovedOrders(): number {
    const placed = sandbox.orders.placed();
    if (placed.length > checked + 1) throw new Error('One press placed two orders.');
    for (const order of placed.slice(checked)) {
      steps.push(`    the sandbox got an order for $${order.total}`);
      // The last press may have come after the order had gone out.
      const found = approvals.map((shown) => differences(shown, order));
      if (!found.some((list) => list.length === 0))
        throw new Error(
          `${found[0] ?? 'Nobody approved the order'}, and checkout showed ${JSON.stringify(approvals[0])}`,
        );
    }
    checked = placed.length;
    return checked;
  };
}

const hasTabs = ({ names }: Seen) => names.some((name) => name.startsWith('tab '));

/** Wherever the customer is, going back leads to a screen with tabs. */
export async function expectWayBack(visit: Visit) {
  for (let times = 0; times < 12; times++) {
    const seen = await expectSoon(visit, 'Nothing can be pressed', ({ names }) => names.length > 0);
    if (hasTabs(seen)) return;
    await goBack(visit);
    // Some dialogs want an answer, and stay when the back button is pressed.
    const answer = visit.page.locator('[role=alertdialog], [role=dialog]').last().getByRole('button').last();
    if (times % 2 && (await answer.isVisible())) await pressOn(visit.page, await answer.elementHandle());
  }
  throw new Error('There is no way back.');
}
