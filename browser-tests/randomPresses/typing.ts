/*
 * Does the simulated customer's typing: in the app's fields, in the gateway's card form and in the
 * identity provider's popups. `textFor` picks a text by a field's label. `useCardForm` searches
 * the page's frames for an open form and leaves it to `sendCard`, whose failures it turns into
 * `undefined`. The choices come from the given `chance`, and the results of `useCardForm` and
 * `answerPopup` go into the log of steps.
 */
import type { Frame, Page } from '@playwright/test';
import type { Chance } from '../../testing/chance';
import { pressOn } from './pressOn';

/** What customers type, by what the field says about itself. The first that matches counts. */
const ENTRIES: [about: RegExp, texts: string[]][] = [
  [/given-name|first name/i, ['Kim', 'José']],
  [/family-name|last name/i, ['Lee', 'Müller-St. James']],
  [/email/i, ['kim@example.com', 'kim@example.com', 'kim@']],
  [/tel|phone|mobile/i, ['3125550199', '3125550199', '312']],
  [/promo/i, ['SAVE10', 'FIVEOFF', 'ONTHEHOUSE', 'EXPIRED', 'LOCAL', 'OUTAGE']],
  [/gift.*pin|\bpin\b/i, ['1234', '12341234']],
  [/gift|card number/i, ['6006490000000100', '6006490000000010']],
  [/address|street|delivery/i, ['77 W Madison', 'Lakefront Trail']],
  [/search|city/i, ['Chicago', 'Denver', '60602', 'burger']],
  [/postal|zip/i, ['60614']],
  [/tip|amount|other/i, ['2', '3.50', '50']],
  [/stall/i, ['7', '13']],
  [/birth|date/i, ['0512']],
  [/(?:)/, ['No onions, please', '😀']],
];

/**
 * "Gift Card PIN" matches `gift.*pin` before it can reach `gift`, so it gets a PIN and not a card
 * number. The last pattern matches any label, so there are always texts to choose from.
 */
export function textFor(label: string, chance: Chance): string {
  const [, texts = []] = ENTRIES.find(([about]) => about.test(label)) ?? [];
  return chance.oneOf(texts);
}

/** Fills in and sends the gateway's card form, if one is open. Gives the card that was chosen. */
export async function useCardForm(page: Page, chance: Chance): Promise<string | undefined> {
  const isOpen = (await page.getByTestId('hostedForm').count()) > 0;
  // Without a form this ends at once. With one, it gives the frame's content ten tries, 300 ms
  // apart, to appear.
  for (let tries = 0; isOpen && tries < 10; tries++) {
    for (const frame of page.frames()) {
      const button = frame.locator('form[data-settings]:not([hidden]) > button');
      // The form can close at any moment.
      if ((await button.count().catch(() => 0)) > 0) return sendCard(frame, chance).catch(() => undefined);
    }
    // This timer runs in Node, so it doesn't depend on the page's clock, which the tests move.
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
  return undefined;
}

async function sendCard(frame: Frame, chance: Chance): Promise<string> {
  const samples = await frame.locator('#sample option:not([value=""])').allTextContents();
  // Without samples to choose from, the form only needs the digits that are filled in below.
  const card = samples.length > 0 ? chance.oneOf(samples) : 'a saved card';
  if (samples.length > 0) await frame.locator('#sample').selectOption({ label: card });
  else await frame.locator('input[pattern]').first().fill('123');
  // The short limit makes a form that has just closed fail quickly. `useCardForm` catches the
  // error.
  await pressOn(frame.page(), await frame.locator('form > button').elementHandle({ timeout: 500 }));
  return card;
}

/** Signs in or up on the identity provider's page, and closes any other. Tells what it did. */
export async function answerPopup(popup: Page, chance: Chance): Promise<string> {
  const hasLoaded = await popup.waitForLoadState().then(
    () => true,
    () => false,
  );
  if (!hasLoaded) return 'it closed by itself, as after a sign-out';
  const address = popup.url().replace(/\?.*/, '');
  // One sign-in in ten is given up, like a customer who changes their mind.
  if (!address.includes('/sign-in/') || chance.happens(0.1)) {
    await popup.close();
    return `close ${address}`;
  }
  const isNew = (await popup.getByLabel('First name').count()) > 0;
  const known = chance.oneOf(['alex', 'alex', 'sam', 'jo']);
  // New customers share three addresses, so a later sign-up can meet one that is already taken.
  const email = `${isNew ? `kim-${chance.oneOf([1, 2, 3])}` : known}@example.com`;
  if (isNew) await popup.getByLabel('First name').fill('Kim');
  if (isNew) await popup.getByLabel('Last name').fill('Lee');
  await popup.getByLabel('Email').fill(email);
  await popup.getByLabel('Password').fill('sandbox');
  // The wait must begin before the click, or a popup that closes quickly would be missed.
  const closing = popup.waitForEvent('close', { timeout: 5000 });
  await popup.getByRole('button').click();
  // A refused customer stays on the page.
  await closing.catch(() => popup.close());
  return `${isNew ? 'sign up' : 'sign in'} as ${email}`;
}
