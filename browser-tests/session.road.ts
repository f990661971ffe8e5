import { expect, type Page } from '@playwright/test';
import { test } from './fixtures';
import { burgerOf, callsTo, openFilledBag, tab } from './steps';

const HOUR = 3_600_000;

const setVisibility = (page: Page, state: DocumentVisibilityState) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

async function comeBackAfter(page: Page, hours: number) {
  await setVisibility(page, 'hidden');
  await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + hours * HOUR);
  await setVisibility(page, 'visible');
}

test('the session outlasts short absences; after four hours store and bag are gone', async ({ page }, { project }) => {
  const noStore = page.getByText(/select a location/i).filter({ visible: true });
  await openFilledBag(page, project.name);
  await page.getByRole('button', { name: `Increase ${burgerOf(project.name).name}` }).click();
  await expect(tab(page, 'bag')).toContainText('2');
  await expect.poll(() => callsTo(page, 'consent', 'start')).toHaveLength(1);

  for (const hours of [3, 3]) {
    const lastCheck = await page.evaluate(() => localStorage.session);
    await comeBackAfter(page, hours);
    await expect.poll(() => page.evaluate(() => localStorage.session)).not.toBe(lastCheck);
    await expect(tab(page, 'bag')).toContainText('2');
    await expect(noStore).toHaveCount(0);
  }

  await comeBackAfter(page, 4);
  await page.getByRole('button', { name: 'Got It' }).click();
  await expect(tab(page, 'bag')).not.toContainText('2');
  await expect(noStore.first()).toBeVisible();
});
