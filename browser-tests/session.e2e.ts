import { expect, type Page } from '@playwright/test';
import { test } from './fixtures';
import { pauseBeforePress, press, pressWhenVisible } from './pressing';
import { burgerOf, callsTo, openFilledBag, setVisibility, signIn, submitSignInForm, tab } from './steps';

const HOUR = 3_600_000;

async function comeBackAfter(page: Page, hours: number) {
  await setVisibility(page, 'hidden');
  await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + hours * HOUR);
  await setVisibility(page, 'visible');
}

test('the session survives short absences, but after four hours the store and the bag are cleared', async ({ page }, {
  project,
}) => {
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
  await pressWhenVisible(page.getByRole('button', { name: 'Got It' }));
  await expect(tab(page, 'bag')).not.toContainText('2');
  await expect(noStore.first()).toBeVisible();
});

test.describe('a session that the back end has ended', () => {
  test.use({ expectedInConsole: /Failed to load resource/ });

  test('makes a customer in checkout sign in again, and keeps the order', async ({ page, sandbox }, { project }) => {
    const brand = project.name;
    await openFilledBag(page, brand);
    await signIn(page);
    await press(tab(page, 'bag'));
    await press(page.getByTestId('CheckoutButton'));
    if (brand === 'Nobix') await press(page.getByRole('radio', { name: /^Carry-Out/ }));
    const later = page.getByRole('radio', { name: /Schedule for later/i });
    await press(later);
    await press(page.getByTestId('ScheduleForLater').getByRole('radio', { name: /^12:45 PM/ }));
    await press(page.getByTestId('ScheduleForLater').getByRole('button', { name: 'Confirm' }));
    await expect(later).toContainText('12:45 PM');
    await pauseBeforePress();

    const payButton = page.getByRole('button', { name: /^Pay with Everyday/i });
    await expect(payButton).toBeEnabled();

    sandbox.accounts.endSessions(brand.toUpperCase() as 'ZAQ', 'alex@example.com');
    // The sign-out window opens first. The app closes that window, so `waitForURL` fails for it.
    const isForSigningIn = (popup: Page) =>
      popup.waitForURL('**/sign-in/**').then(
        () => true,
        () => false,
      );
    const opening = page.waitForEvent('popup', isForSigningIn);
    await press(payButton);
    await (await opening).close();
    const question = page.getByRole('alertdialog', { name: 'You have been signed out' });
    const openingAgain = page.waitForEvent('popup');
    await press(question.getByRole('button', { name: 'Continue' }));
    await submitSignInForm(await openingAgain);
    if (brand === 'Nobix') await pressWhenVisible(page.getByRole('button', { name: 'Got It' }));
    await expect(payButton).toBeEnabled();
    await expect(later).toContainText('12:45 PM');
    expect(sandbox.orders.placed()).toEqual([]);
  });
});
