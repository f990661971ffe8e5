import { writeFileSync } from 'node:fs';
import path from 'node:path';
import { phone } from '@corvane/platform/testing';
import { createRandom } from '../../testing/random';
import type { Brand } from '../../testing/setBuild';
import { takeCrashReports } from '../testing/crashReports';
import { openScreen } from '../testing/openScreen';
import { holdAppTimers, moveClock } from './appTimers';
import type { CustomerApp } from './customerApp';
import { describeOrder } from './describeOrder';
import { addDisturbances } from './disturbances';
import { ALEX_EMAIL, planStart, planVisit, RESTAURANTS } from './planVisit';
import type { Step } from './step';
import { createVisitLog, logOrders } from './visitLog';
import { SANDBOX_BRAND_IDS } from './wishes';

const MINUTE = 60_000;

type IdSpelling = Parameters<Awaited<ReturnType<typeof startSandbox>>['answers']['setOther']>[1];

/** Simulates random customers. Writes a log of each visit for `npm run compare` (see README.md), or tests a visit. */
export function placeOrders(brand: Brand) {
  const {
    COMPARE_FOLDER,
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
    const random = createRandom(Number(COMPARE_SEED) * 1000 + number);
    const start = planStart(random);
    const log = createVisitLog();
    let steps: Step[] = [];
    const opened = await openScreen('BAG_SCREEN', undefined, {
      brand,
      now: `2026-06-10T${start.time}:00-05:00`,
      signedIn: start.signedIn,
      restaurant: true,
      before(sandbox) {
        if (COMPARE_OTHER) sandbox.answers.setOther(true, COMPARE_OTHER as IdSpelling);
        sandbox.flags.setRemoteConfig({ showVisaAnimation: false, showMasterCardAnimation: false });
        // With three saved cards, Mervos and ZAQ don't offer to pay with a new card, so remove one.
        sandbox.wallets.change(SANDBOX_BRAND_IDS[brand], ALEX_EMAIL, 'card-declined', null);
        // Without `moengage_flag`, the app ignores presses on notifications, which `--disturbed` simulates.
        sandbox.flags.setExperiments({ moengage_flag: { enabled: true, variables: { moengage_enabled: true } } });
        steps = planVisit(sandbox, brand, start, random);
        if (COMPARE_CUSTOMER) steps = addDisturbances(steps, RESTAURANTS[brand], random, COMPARE_CUSTOMER === 'calm');
      },
    });
    const app: CustomerApp = { ...opened, wishes: [], presses: [], orderedIds: [] };
    // Without this answer, the app would ask the privacy question after each restart.
    phone.keyValues.set('consentService.answered', 'true');
    phone.alerts.length = 0;
    phone.toasts.length = 0;
    const opening = `${start.signedIn ? 'A member' : 'A guest'} opens the bag on a Wednesday at ${start.time}`;
    log.add(
      opening,
      steps.map(({ description }) => description),
    );

    for (const { description, run } of steps) {
      // Start at a full minute, so that the times in the log don't depend on the machine's speed.
      await moveClock(app, Math.ceil(Date.now() / MINUTE) * MINUTE);
      try {
        await run(app, log);
      } catch (error) {
        log.addRecord('This failed', error);
      }
      await app.idle();
      log.look(app, description);
    }

    await app.open('ORDERS_SUMMARY', undefined);
    log.look(app, 'Looks at the orders');
    if (COMPARE_CUSTOMER) {
      for (const order of app.sandbox.orders.placed()) log.add('An order', describeOrder(app, order));
    }
    logOrders(app, log);
    log.add('Crashes', takeCrashReports());
    if (COMPARE_FOLDER) writeFileSync(path.join(COMPARE_FOLDER, `${brand} ${number}.txt`), log.text());
    else expect(log.text()).toContain('\nA placed order');
  });
}
