import { writeFileSync } from 'node:fs';
import path from 'node:path';
import { phone } from '@corvane/platform/testing';
import { chanceFrom } from '../../testing/chance';
import type { Brand } from '../../testing/setBuild';
import { takeCrashReports } from '../testing/crashReports';
import { openScreen } from '../testing/openScreen';
import { holdAppTimers, moveClock } from './appTimers';
import { describeOrder } from './describeOrder';
import { disturb } from './disturbances';
import { ALEX, planStart, planVisit, RESTAURANTS } from './planVisit';
import { addRequests, createProtocol } from './protocol';
import type { Step } from './step';
import type { Visitor } from './visitor';
import { BRAND_IDS } from './wishes';

const MINUTE = 60_000;

type IdSpelling = Parameters<Awaited<ReturnType<typeof startSandbox>>['answers']['setOther']>[1];

/** Places this brand's random orders, and writes a protocol of each into the folder that compare.mjs names. */
export function placeOrders(brand: Brand) {
  const {
    COMPARE_FOLDER = '.',
    COMPARE_SEED = '1',
    COMPARE_ORDERS = '1',
    COMPARE_ONLY,
    COMPARE_OTHER,
    COMPARE_CUSTOMER,
  } = process.env;
  const numbers = COMPARE_ONLY
    ? [Number(COMPARE_ONLY)]
    : Array.from({ length: Number(COMPARE_ORDERS) }, (_, index) => index + 1);

  holdAppTimers();

  test.each(numbers)(`${brand} %i`, async (number) => {
    const chance = chanceFrom(Number(COMPARE_SEED) * 1000 + number);
    const start = planStart(chance);
    const protocol = createProtocol();
    let steps: Step[] = [];
    const opened = await openScreen('BAG_SCREEN', undefined, {
      brand,
      now: `2026-06-10T${start.time}:00-05:00`,
      signedIn: start.signedIn,
      restaurant: true,
      before(sandbox) {
        if (COMPARE_OTHER) sandbox.answers.setOther(true, COMPARE_OTHER as IdSpelling);
        sandbox.flags.setRemoteConfig({ showVisaAnimation: false, showMasterCardAnimation: false });
        // A full wallet leaves no way to pay with a new card.
        sandbox.wallets.change(BRAND_IDS[brand], ALEX, 'card-declined', null);
        // Otherwise no notification is heard.
        sandbox.flags.setExperiments({ moengage_flag: { enabled: true, variables: { moengage_enabled: true } } });
        steps = planVisit(sandbox, brand, start, chance);
        if (COMPARE_CUSTOMER) steps = disturb(steps, RESTAURANTS[brand], chance, COMPARE_CUSTOMER === 'calm');
      },
    });
    const app: Visitor = { ...opened, wishes: [], presses: [], orderedIds: [] };
    // The app asks for it at each start.
    phone.keyValues.set('consentService.answered', 'true');
    phone.alerts.length = 0;
    phone.toasts.length = 0;
    const opening = `${start.signedIn ? 'A member' : 'A guest'} opens the bag on a Wednesday at ${start.time}`;
    protocol.add(
      opening,
      steps.map(({ words }) => words),
    );

    for (const { words, run } of steps) {
      // Steps start at full minutes, however long the last one took.
      await moveClock(app, Math.ceil(Date.now() / MINUTE) * MINUTE);
      try {
        await run(app, protocol);
      } catch (error) {
        protocol.addRecord('This failed', error);
      }
      await app.idle();
      protocol.look(app, words);
    }

    await app.open('ORDERS_SUMMARY', undefined);
    protocol.look(app, 'Looks at the orders');
    if (COMPARE_CUSTOMER) {
      for (const order of app.sandbox.orders.placed()) protocol.add('An order', describeOrder(app, order));
    }
    addRequests(app, protocol);
    protocol.add('Crashes', takeCrashReports());
    writeFileSync(path.join(COMPARE_FOLDER, `${brand} ${number}.txt`), protocol.text());
  });
}
