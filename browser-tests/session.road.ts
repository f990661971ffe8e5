import { expect, type Page } from '@playwright/test';
import { test } from './fixtures';
import { callsTo, openApp, tab } from './steps';

const HOUR = 3_600_000;

const VISITS: Record<string, { storeId: string; productId: string }> = {
  Mervos: { storeId: '1001', productId: 'hearth-classic' },
  ZAQ: { storeId: '2001', productId: 'rookie-burger' },
  Nobix: { storeId: '3001', productId: 'cruiser-burger' },
};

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

/** No screen adds to the bag yet, so the next start finds a line in the stored state. */
const storeBagLine = (page: Page, productId: string) =>
  page.addInitScript((productId) => {
    const key = Object.keys(localStorage).find((name) => name.includes('release_'));
    if (!key) throw new Error('The app has stored nothing');
    const stored = JSON.parse(localStorage[key]);
    const items = [{ lineItemId: 101, productId, price: 5, quantity: 2 }];
    localStorage[key] = JSON.stringify({ ...stored, bag: JSON.stringify({ ...JSON.parse(stored.bag), items }) });
  }, productId);

test('the session outlasts short absences; after four hours store and bag are gone', async ({ page }, { project }) => {
  const { storeId = '', productId = '' } = VISITS[project.name] ?? {};
  const noStore = page.getByText(/select a location/i).filter({ visible: true });
  await openApp(page, `/#link=app://open?$locationId=${storeId}`);
  await expect(page.getByText(/\$\d/).first()).toBeVisible();
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).toContain(`${storeId}`);

  await storeBagLine(page, productId);
  await page.reload();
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
  await page.getByTestId('placeholder - SESSION_END_MODAL').getByRole('button', { name: 'Close' }).click();
  await expect(tab(page, 'bag')).not.toContainText('2');
  await expect(noStore.first()).toBeVisible();
});
