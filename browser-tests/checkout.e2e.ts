import { expect } from '@playwright/test';
import { brand, checkOutAsGuest, TOTALS } from './checkoutSteps';
import { test } from './fixtures';
import { press } from './pressing';
import { expectAccessible, expectSlidIn } from './screenChecks';

test('a guest opens the list of times, drags it closed, and then schedules an order', async ({ page }) => {
  await checkOutAsGuest(page);
  await expectAccessible(page);
  const scheduleCard = page.getByRole('radio', { name: /Schedule for later/i });
  const sheet = page.getByTestId('ScheduleForLater');

  await page.evaluate(() => {
    const noteScroll = ({ target }: Event) => {
      if (target instanceof Element && target.querySelector('[data-testid=storeListSwipableArea]'))
        document.body.classList.add('pulled-up');
    };
    document.addEventListener('scroll', noteScroll, true);
  });
  await scheduleCard.click();
  const handle = sheet.getByRole('button', { name: 'Close' });
  await expectSlidIn(handle);
  await expect(
    page.locator('body'),
    'focusing the sheet does not scroll it into view before it has slid in',
  ).not.toHaveClass(/pulled-up/);
  await expectAccessible(page);
  await handle.hover();
  await page.mouse.down();
  await page.mouse.move(100, 600, { steps: 5 });
  await page.mouse.up();
  await expect(sheet).toBeHidden();
  await expect(page.getByRole('radio', { name: /ASAP/ })).toBeChecked();

  // The browser's back button must close the sheet, and not the checkout under it.
  await scheduleCard.click();
  await expect(sheet).toBeVisible();
  await page.evaluate(() => history.back());
  await expect(sheet).toBeHidden();

  await scheduleCard.click();
  await press(sheet.getByRole('radio', { name: /^12:45 PM/ }));
  await press(sheet.getByRole('button', { name: 'Confirm' }));
  await expect(scheduleCard).toBeChecked();
  await expect(scheduleCard).toContainText('at 12:45 PM');
});

test('a pickup time can be chosen in a low window, such as a small phone or a laptop at 200 % zoom', async ({
  page,
}) => {
  await checkOutAsGuest(page);
  await page.getByRole('radio', { name: /Schedule for later/i }).click();
  const slot = page.getByTestId('ScheduleForLater').getByRole('radio', { name: /^12:45 PM/ });

  for (const size of [
    { width: 640, height: 400 },
    { width: 320, height: 568 },
  ]) {
    await page.setViewportSize(size);
    await slot.scrollIntoViewIfNeeded();
    await expect(slot).toBeInViewport({ ratio: 0.9 });
  }
});

test('in high-contrast mode, a customer sees the pay buttons and which time is chosen', async ({ page }) => {
  await page.emulateMedia({ forcedColors: 'active' });
  await checkOutAsGuest(page);
  for (const name of [/^Pay with Google Pay/, /^Pay with Credit/i]) {
    await expect(page.getByRole('button', { name })).toHaveCSS('outline-style', 'solid');
  }
  await page.getByRole('radio', { name: /Schedule for later/i }).click();
  const slot = page.getByTestId('ScheduleForLater').getByRole('radio', { name: /^12:45 PM/ });
  await expectSlidIn(slot);
  const before = await slot.screenshot();
  await slot.click();
  await expect(slot).toBeChecked();
  expect((await slot.screenshot()).equals(before)).toBe(false);
});

test('a tip is added to the total while the customer types it', async ({ page }) => {
  test.skip(brand() !== 'Nobix', 'One brand with tips is enough. Nobix has the smallest text in this field.');
  await checkOutAsGuest(page);

  await page.getByRole('radio', { name: 'Other' }).click();
  const field = page.getByRole('textbox', { name: 'Other' });
  await field.fill('15');

  await expect(page.getByTestId('reviewOrderTotalPrice')).toHaveText(`$${(TOTALS.Nobix + 15).toFixed(2)}`);
  // If the text is smaller, Safari on iPhones zooms into the field.
  await expect(field).toHaveCSS('font-size', '16px');
});

test('the explanation of the mobile number covers no field, and closes by the button that opened it', async ({
  page,
}) => {
  await checkOutAsGuest(page);
  const question = page.getByRole('button', { name: 'How we use your mobile number' });
  const bubble = page.getByRole('note');

  await question.click();
  await expect(bubble).toBeVisible();
  for (const kind of ['given-name', 'family-name', 'tel', 'email']) {
    const field = page.locator(`input[autocomplete="${kind}"]`);
    await field.click();
    await expect(field).toBeFocused();
  }
  await question.click();
  await expect(bubble).toBeHidden();
});
