/*
 * Lets a simulated customer use the app at random, in one test for each seed. `act` does one step
 * on the shared `Visit`: it answers popups, may end earlier troubles, and then sends a card,
 * triggers an event, goes back, types or presses. After each step, the loop looks for faults,
 * checks the orders and compares the screen with the previous one. `visit.steps` collects the
 * story for the error message and for `steps.txt`.
 */
import { writeFileSync } from 'node:fs';
import { chanceFrom } from '../../testing/chance';
import { test } from '../fixtures';
import { fillInFields, goBack, pressSomething } from './actions';
import { expectNoFault, expectSoon, expectWayBack, orderCheck } from './checks';
import { EVENTS } from './events';
import { answerPopup, useCardForm } from './typing';
import { endTroubles, type Seen, startApp, type Visit } from './visit';

/**
 * `SEED=7 RUNS=3` runs the seeds 7, 8 and 9.
 */
const FIRST_SEED = Number(process.env.SEED ?? 1);
const RUNS = Number(process.env.RUNS ?? 1);
const STEPS = Number(process.env.STEPS ?? 300);

const SHOWN_STEPS = 40;
const MOST_STEPS_WITHOUT_CHANGE = 40;

/** The browser says so of each request that a fault has hit. */
const OF_FAULTS = /^(Failed to load resource|Access to fetch)/;

test.use({ expectedInConsole: OF_FAULTS });

/** Does one thing. */
async function act(visit: Visit) {
  const { page, context, chance, steps } = visit;
  // The first page is the app's own. The others are popups, which are dealt with before the app is
  // looked at.
  for (const popup of context.pages().slice(1)) steps.push(`another page: ${await answerPopup(popup, chance)}`);
  if (chance.happens(0.1)) await endTroubles(visit);
  const seen = await expectSoon(visit, 'Nothing can be pressed.', ({ names }) => names.length > 0);

  const card = chance.happens(0.8) && (await useCardForm(page, chance));
  // The odds apply one after the other. Without a card, an event has 5 %, and going back has 4 %
  // of the remaining 95 %, which is 3.8 %.
  if (card) steps.push(`send the card form with ${card}`);
  else if (chance.happens(0.05)) {
    const event = chance.oneOf(Object.keys(EVENTS));
    // The asterisk at the start is what the count of events at the end looks for.
    steps.push(`* ${event}: ${await EVENTS[event]?.(visit)}`);
  } else if (chance.happens(0.04)) await goBack(visit);
  else if (chance.happens(0.01)) await expectWayBack(visit);
  else if (seen.labels.length > 0 && chance.happens(0.5)) await fillInFields(visit, seen);
  else await pressSomething(visit, seen);

  if (chance.happens(0.5)) await expectSoon(visit, 'It loads for ever.', ({ isLoading }) => !isLoading);
  // The toast about a lost time stays until another one is chosen.
  const isFine = ({ toast }: Seen) => !toast || /^That time was unavailable$/i.test(toast);
  if (chance.happens(0.03)) await expectSoon(visit, 'A toast stays for ever.', isFine);
  // This describes the screen before the action, so the effect of a press shows in the next step's
  // result.
  return seen.screen + seen.names.join();
}

for (let seed = FIRST_SEED; seed < FIRST_SEED + RUNS; seed++) {
  test(`random presses, SEED=${seed}`, async ({ page, context, sandbox }, info) => {
    const visit: Visit = { page, context, sandbox, chance: chanceFrom(seed), steps: [], approvals: [] };
    const expectApprovedOrders = orderCheck(visit);
    const errors: string[] = [];
    context.on('weberror', (thrown) => errors.push(String(thrown.error().stack)));
    let [orders, unchanged, lastScreen] = [0, 0, ''];

    await startApp(visit);
    try {
      for (let step = 0; step < STEPS; step++) {
        const screen = await act(visit);
        await expectNoFault(visit, errors);
        orders = expectApprovedOrders();
        unchanged = screen === lastScreen ? unchanged + 1 : 0;
        lastScreen = screen;
        // The counter starts again at 0 with each change, so this throws at the 41st repetition in
        // a row.
        if (unchanged > MOST_STEPS_WITHOUT_CHANGE) throw new Error('No press changes anything.');
      }
    } catch (problem) {
      throw new Error(`SEED=${seed}: ${problem}\nThe last steps:\n${visit.steps.slice(-SHOWN_STEPS).join('\n')}`);
    } finally {
      // Written after a success, too, and in full, while the error message has only the last 40
      // steps.
      writeFileSync(info.outputPath('steps.txt'), visit.steps.join('\n'));
      const count = (kind: RegExp) => visit.steps.filter((step) => kind.test(step)).length;
      console.log(`SEED=${seed}: ${count(/: press /)} presses, ${count(/^\*/)} events, ${orders} orders`);
    }
  });
}
