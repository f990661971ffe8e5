/*
 * Puts interruptions between a customer's steps, such as a restart, a link or a late response, and
 * takes back what they changed. `addDisturbances` draws the whole plan before a step runs, and
 * draws the same way with or without `isCalm`, so equal random sequences give equal plans and
 * pauses. At run time, a disturbance acts on the shared `app` object. The wrapper around it then
 * brings the customer back to the bag or checkout and moves the clock on.
 */
import { phone } from '@corvane/platform/testing';
import { act, screen } from '@testing-library/react-native';
import type { Random } from '../../testing/random';
import { BURGER, confirmAddress, SIDE } from '../testing/checkout';
import { killApp } from '../testing/killApp';
import { TALLY } from '../testing/openCheckout';
import { renderForCustomer } from '../testing/openScreen';
import { clearHeldTimers, moveClock } from './appTimers';
import {
  addGiftCard,
  goToCheckout,
  payByNewCard,
  payWithoutResponse,
  placeAndCheckOrder,
  removeDeal,
} from './customer';
import { type CustomerApp, isCurrentScreen } from './customerApp';
import { CONFIRM_TIME, changeAndUndo, chooseTime } from './menuSteps';
import { findControls, pressIfShown } from './press';
import { readScreen } from './readScreen';
import type { Step } from './step';
import type { VisitLog } from './visitLog';

const MINUTE = 60_000;

/** Must not change the order. `until` is the time at which the customer continues. */
type Disturbance = { description: string; run: (app: CustomerApp, until: number, log: VisitLog) => unknown };

/** The system kills the app in the background, after the app has saved its state. */
async function endAndStart(app: CustomerApp, until: number) {
  await act(async () => phone.setAppState('background'));
  await app.save();
  await killApp(app);
  clearHeldTimers();
  // The clock jumps while no app is running, so the restarted app begins at the later time.
  app.setNow(until);
  // Copies the new app into the same object, because the steps keep their reference to `app`.
  // Fields that the new result lacks, such as the wishes, stay as they were.
  Object.assign(app, await renderForCustomer(await app.restart()));
}

const appRestart: Disturbance = { description: 'The app ends, and starts again', run: endAndStart };

async function rest(app: CustomerApp, until: number) {
  await act(async () => phone.setAppState('background'));
  // Set while the app is in the background, so that the whole pause has passed when it becomes
  // active.
  app.setNow(until);
  await act(async () => phone.setAppState('active'));
}

const appRest: Disturbance = { description: 'The app rests', run: rest };

/** Leaves a page that a link or a notification has opened. */
async function goBack(app: CustomerApp) {
  await app.idle();
  // Logged before going back, because the current route is then another one.
  app.presses.push(`${app.currentRoute()?.name}: Back`);
  await app.goBack();
}

const linkTo = (path: string): Disturbance => ({
  description: `A link opens "${path}", and the customer goes back`,
  async run(app) {
    await act(async () => phone.openLink(`app://open/${path}`));
    await goBack(app);
  },
});

const notification: Disturbance = {
  description: 'A notification opens a dish, and the customer goes back',
  async run(app) {
    // Gets the real module even where Jest mocks the package, so that the event is emitted on the
    // real `campaignPresses`.
    const { campaignPresses } = jest.requireActual<typeof import('@corvane/platform')>('@corvane/platform');
    const dish = app.sandbox.answers.idInApp(BURGER[app.brand]);
    await act(async () =>
      campaignPresses.customAction.emit({ product_category: 'single_product_details', product_id: dish }),
    );
    await goBack(app);
  },
};

/** `leave` selects another restaurant or delivery. Afterwards, the customer's earlier selection is restored. */
async function changePlaceAndReturn(app: CustomerApp, leave: () => Promise<unknown>) {
  // Both selections are read before `leave` runs, because it replaces them.
  const restaurant = app.read(app.select.user.storeId);
  const isDelivery = app.read(app.select.user.isDelivery);
  await act(leave);
  await app.idle();
  if (!restaurant) return;
  await act(() => app.pickRestaurant(restaurant));
  if (isDelivery) await act(() => confirmAddress(app));
}

const otherRestaurant = (other: string): Disturbance => ({
  description: `Changes to restaurant ${other}, and back`,
  run: (app) => changePlaceAndReturn(app, () => app.pickRestaurant(other)),
});

const delivery: Disturbance = {
  description: 'Changes to delivery, and back',
  run: (app) => changePlaceAndReturn(app, () => confirmAddress(app)),
};

const extraDish: Disturbance = {
  description: 'Adds another dish, and removes it',
  async run(app) {
    const inBag = app.read(app.select.bag.items).map(({ productId }) => app.sandbox.answers.idInSandbox(productId));
    // Prefers the side dish, and takes the burger if the side is in the bag already. A dish that
    // the customer has ordered is not used, because removing it again could hit the customer's own
    // line. With both in the bag, nothing happens.
    const id = [SIDE, BURGER].map((dishes) => dishes[app.brand]).find((dish) => !inBag.includes(dish));
    const product = app.read(app.select.menu.products)[app.sandbox.answers.idInApp(id ?? '')];
    if (!id || !product) return;
    await act(async () => app.add(id));
    await app.idle();
    const button = screen.queryAllByTestId(`${product.displayName}-remove`).at(-1);
    if (button) await app.user.press(button);
  },
};

const changedDish = (number: number): Disturbance => ({
  description: `Changes a dish (${number}), and takes that back`,
  run: (app) => changeAndUndo(app, number),
});

const promoCode: Disturbance = {
  description: 'A link brings the promo code SAVE10, and the customer removes it',
  async run(app) {
    await act(async () => phone.openLink('app://open/promo-code?code=SAVE10'));
    await app.idle();
    await app.open('BAG_SCREEN', undefined);
    await removeDeal(app);
  },
};

const deal: Disturbance = {
  description: 'Redeems a deal, unless there is one, and removes it',
  async run(app) {
    // An offer that is already applied belongs to the customer's order, and `removeDeal` below
    // would take it away.
    if (!app.read(app.select.user.isLoggedIn) || app.read(app.select.bag.hasAppliedOffer)) return;
    await act(async () => app.redeem('set-price'));
    await app.idle();
    await removeDeal(app);
  },
};

const bagVisit: Disturbance = {
  description: 'Closes checkout for a look at the bag',
  // Going back is enough here, because the wrapper in `addDisturbances` returns to checkout
  // afterwards.
  run: (app) => app.goBack(),
};

const laterTime: Disturbance = {
  description: 'Chooses a later time, and as soon as possible again',
  async run(app, _until, log) {
    // Going back to ASAP at the end would lose a time that the customer wants.
    if (app.wishedTime) return;
    await chooseTime(app, '9:00 PM');
    await goToCheckout(app, log);
    await pressIfShown(app, /^asap\b/i);
  },
};

/**
 * Builds a disturbance that confirms a time while a response is still outstanding. `delayResponse`
 * runs after the time is selected and before it is confirmed, so it holds back what the app
 * requests from then on.
 */
const confirmTimeBeforeResponse = (
  description: string,
  delayResponse: (app: CustomerApp, until: number) => unknown,
): Disturbance => ({
  description,
  async run(app, until) {
    if (!(await pressIfShown(app, /^schedule for later\b/i))) return;
    // With a wished time, the selection stays as it is and is just confirmed again.
    if (!app.wishedTime) await pressIfShown(app, /^9:00 PM - /);
    await delayResponse(app, until);
    // If this function has selected 9:00 PM, also press "ASAP", to undo the change.
    for (const name of app.wishedTime ? [CONFIRM_TIME] : [CONFIRM_TIME, /^asap\b/i]) {
      // Reads the screen anew for each control, because the press before may have changed it.
      const [control] = findControls(readScreen(), [name]);
      if (!control) continue;
      app.presses.push(`CHECKOUT: ${control.name}`);
      await app.user.press(control.element);
    }
    // The held responses arrive after the presses, which is the order of events that this
    // disturbance is about.
    app.sandbox.faults.release();
  },
});

const latePrice = confirmTimeBeforeResponse('Confirms a time, and its price comes late', ({ sandbox }) =>
  sandbox.faults.add(TALLY, { isHeld: true }),
);

const lateTimes = confirmTimeBeforeResponse('Confirms a time, and the list of times comes late', (app, until) => {
  // Must be in place before `rest`, because the return from the background sends the request that
  // it holds.
  app.sandbox.faults.add(`GET /order/${app.read(app.select.user.orderOption)}/timeslots`, { isHeld: true });
  // When the app returns from the background, it requests the time slots again.
  return rest(app, until);
});

/** The next step must be `payByNewCard`, which removes the fault in the requests for the saved cards. */
const lateWallet: Disturbance = {
  description: 'The app ends, and starts without the saved cards, which come late',
  run(app, until) {
    // Added before the restart, so that the new app already meets the fault when it first asks for
    // the cards.
    app.sandbox.faults.add('GET /wallet/cards', { status: 400, times: 99 });
    return endAndStart(app, until);
  },
};

/**
 * Compared by identity with `step.run`, so a step must hold these functions themselves. A wrapper
 * around one wouldn't be recognized as a payment.
 */
const PAYMENTS: Step['run'][] = [placeAndCheckOrder, payByNewCard, payWithoutResponse];

/** Adds random interruptions between the steps, or only pauses if `isCalm`. Both must lead to the same orders. */
export function addDisturbances(steps: Step[], restaurants: string[], random: Random, isCalm: boolean): Step[] {
  // Draws a restaurant, a number and a path even if the chosen disturbance needs none of them.
  // Repeated entries raise the odds: outside checkout, a restart is 3 of 13 entries, and in
  // checkout 3 of 11.
  const planDisturbance = (isInCheckout: boolean) => {
    // Leaves out the first restaurant of the list.
    const elsewhere = random.oneOf(restaurants.slice(1));
    const number = random.oneOf([0, 1, 2, 3, 4]);
    const onThisPage = isInCheckout
      ? [bagVisit, bagVisit, laterTime, latePrice, lateTimes]
      : [otherRestaurant(elsewhere), delivery, extraDish, promoCode, deal, changedDish(number), changedDish(number)];
    const path = random.oneOf(['menu', 'locations', 'orders', 'rewards', 'account', 'bag']);
    return random.oneOf([appRestart, appRestart, appRestart, appRest, linkTo(path), notification, ...onThisPage]);
  };

  // Tracks where the customer will be after a step, while the plan is made and nothing has run
  // yet. A payment resets both flags.
  let isInCheckout = false;
  let hasGiftCard = false;
  return steps.flatMap((step, index) => {
    if (PAYMENTS.includes(step.run)) isInCheckout = hasGiftCard = false;
    if (step.run === goToCheckout) isInCheckout = true;
    // After a gift card, don't interrupt before the payment. If checkout closes, the order loses the card.
    if (step.run === addGiftCard) hasGiftCard = true;
    // About 4 in 10 of the remaining gaps get a disturbance. The last step gets none, because no
    // step follows it.
    if (hasGiftCard || index === steps.length - 1 || !random.happens(0.4)) return [step];
    const planned = planDisturbance(isInCheckout);
    // `planned` is drawn even if `lateWallet` replaces it, so the replacement doesn't shift the
    // later draws.
    const { description, run } = steps[index + 1]?.run === payByNewCard ? lateWallet : planned;
    const minutes = random.oneOf([2, 2, 10]);
    const disturbance: Step = {
      description: `(${description}: ${minutes} minutes)`,
      async run(app, log) {
        // Computed when the step runs, not when it is planned. For 2 minutes, it is 120,000 ms
        // after the current time.
        const until = Date.now() + minutes * MINUTE;
        // An interruption would close the page "Changes in Your Bag", which could change the order.
        if (!isCalm && !isCurrentScreen(app, 'BAG_CHANGES')) {
          // Marks the end of the log so far, so that just the presses of this disturbance are
          // reported below.
          const earlierPresses = app.presses.length;
          // Asks the app itself, unlike the planned `isInCheckout`, because the customer may not
          // have reached checkout.
          const wasInCheckout = isCurrentScreen(app, 'CHECKOUT');
          if (!wasInCheckout) await app.open('BAG_SCREEN', undefined);
          await run(app, until, log);
          await app.idle();
          // If another page lies on top of the tabs, it stays open.
          const isAmongTabs = app.rootRoutes()?.at(-1) === 'APP_TABS';
          if (isAmongTabs && !isCurrentScreen(app, 'BAG_SCREEN')) await app.open('BAG_SCREEN', undefined);
          if (wasInCheckout) await goToCheckout(app, log);
          log.add('Pressed in between', app.presses.slice(earlierPresses));
        }
        // Runs in calm mode too, so both modes pause. If the disturbance has already passed
        // `until`, for example by taking 3 minutes of a 2-minute pause, the clock stays where it
        // is instead of going back.
        await moveClock(app, Math.max(until, Date.now()));
      },
    };
    return [step, disturbance];
  });
}
