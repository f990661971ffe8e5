import { readCheckout } from './approvedOrder';
import { pressOn } from './pressOn';
import { textFor } from './typing';
import type { Seen, Visit } from './visit';

/** What leads to an order is pressed more often, and what undoes it less. The first that matches counts. */
const WEIGHTS: [name: RegExp, weight: number][] = [
  // After a few calls, Chromium gives the page no presses any more.
  [/\d{3}\W*\d{3}\W*\d{4}/, 0],
  [/sign out|delete|remove|decrease|directions|favorite|faq|feedback|legal|nutrition|policy|share|skip to/i, 0.2],
  [/accept all|not now|got it|keep/i, 10],
  [/\bpay\b|submit order|new card/i, 60],
  [/checkout|the loop/i, 30],
  [/carry-out|drive-thru/i, 3],
  [/confirm|continue|save|apply|reorder|^tab "bag/i, 6],
  [/add to bag|order now|^tab "menu|^button "pickup/i, 2],
  [/^tab|back|close|cancel|change/i, 0.6],
];
const weightOf = (name: string) => WEIGHTS.find(([kind]) => kind.test(name))?.[1] ?? 1;

const LEADS_TO_PAYMENT = /\bpay\b|submit order|new card|more options/i;
const WANTS_ENTER = /search|city|postal|promo/i;

export async function pressSomething(visit: Visit, seen: Seen) {
  const { page, chance, steps, approvals } = visit;
  const name = chance.weighted(seen.names, weightOf);
  const control = await seen.elementAt('controls', seen.names.indexOf(name));
  const shown = LEADS_TO_PAYMENT.test(name) && (await readCheckout(page));
  if (shown) approvals.splice(0, 2, shown, ...approvals.slice(0, 1));

  const isPressed = await pressOn(page, control);
  steps.push(`${seen.screen}: ${isPressed ? 'press' : 'cannot press'} ${name}`);
  if (isPressed && chance.happens(0.05)) await pressOn(page, control);
}

export async function fillInFields({ page, chance, steps }: Visit, seen: Seen) {
  for (const [index, label] of seen.labels.entries()) {
    const text = textFor(label, chance);
    const field = await seen.elementAt('fields', index);
    // The field can go while the others are filled in.
    const isTyped = await field.fill(text, { timeout: 500 }).then(
      () => true,
      () => false,
    );
    if (!isTyped) continue;
    steps.push(`${seen.screen}: type ${JSON.stringify(text)} into "${label.trim()}"`);
    if (WANTS_ENTER.test(label) && chance.happens(0.7)) await page.keyboard.press('Enter');
  }
}

/** Presses the phone's back button. From a tab's first screen that leaves the app. */
export async function goBack({ page, steps }: Visit) {
  steps.push('go back');
  // Right after a start, back leaves the page, and with it goes the answer of a script that is still running.
  await page.evaluate(() => void setTimeout(() => history.back()));
  await new Promise((resolve) => setTimeout(resolve, 500));
}
