import { expect, type Page } from '@playwright/test';
import { test } from './fixtures';
import { pauseBeforePress, press, type } from './pressing';
import { expectAccessible, expectSlidIn } from './screenChecks';
import { openApp, openAppMenu, signIn } from './steps';

const button = (page: Page, name: string) => page.getByRole('button', { name });

async function openProfile(page: Page) {
  await openAppMenu(page);
  await button(page, 'My Account').click();
  // The next page has a button at the same place. The app would ignore a second press there that follows too quickly.
  await pauseBeforePress();
  await button(page, 'Profile & Settings').click();
}

test('a customer stays signed in after a reload, confirms a new phone number, and signs out completely', async ({
  page,
  context,
  sandbox,
}) => {
  await openApp(page);
  await signIn(page);
  await openApp(page);
  await openProfile(page);
  await expectAccessible(page);

  const phone = page.getByRole('textbox', { name: 'Phone number' });
  await phone.fill('3125550100');
  await button(page, 'Save').click();
  const code = page.getByRole('textbox', { name: '6 Digit Code' });
  await code.waitFor();
  await code.fill(sandbox.oneTimeCodes.sentTo('3125550100') ?? '');
  await pauseBeforePress();
  await button(page, 'Verify').click();
  await expect.poll(() => sandbox.requests('PUT /customerInfo').map(({ status }) => status)).toEqual([200]);
  await expect(phone).toHaveValue('(312) 555-0100');

  const cookies = () => context.cookies(`${sandbox.url}/oidc`);
  const hasProviderSession = async () => (await cookies()).some(({ name }) => name === '_session');
  expect(await hasProviderSession()).toBe(true);
  const stepsBack = await page.evaluate(() => history.length);
  await button(page, 'Sign Out').last().click();
  await expect.poll(hasProviderSession).toBe(false);
  await expect.poll(() => context.pages().length).toBe(1);
  expect(await page.evaluate(() => history.length), 'the sign-out adds no history entries').toBe(stepsBack);
});

test.describe('without a network', () => {
  test.use({ expectedInConsole: /ERR_INTERNET_DISCONNECTED/ });

  test('a customer can sign out', async ({ page, context }) => {
    await openApp(page);
    await signIn(page);
    await openProfile(page);
    await context.setOffline(true);
    await button(page, 'Sign Out').last().click();
    await expect(button(page, 'Sign in')).toBeVisible();
    expect(context.pages(), 'the sign-out page, which could not load, is not opened').toHaveLength(1);
  });
});

test('a sign-in page that is still open after a reload leads back to the app, and the next sign-in works', async ({
  page,
}) => {
  await openApp(page);
  await openAppMenu(page);
  const opening = page.waitForEvent('popup');
  await press(page.getByTestId('Sign In CTA').getByText('Sign in'));
  const form = await opening;
  await form.getByLabel('Email').waitFor();
  await page.reload();
  await type(form.getByLabel('Email'), 'alex@example.com');
  await type(form.getByLabel('Password'), 'sandbox');
  await press(form.getByRole('button', { name: 'Sign in' }));
  await expect(form.getByRole('link', { name: 'Open the app' })).toHaveAttribute('href', '/');

  await signIn(page);
});

test('if the sign-in page is still open, the next press on "Sign in" brings it to the front', async ({
  page,
  context,
}) => {
  const signInButton = page.getByTestId('Sign In CTA').getByText('Sign in');
  await openApp(page);
  await openAppMenu(page);
  const opening = page.waitForEvent('popup');
  await press(signInButton);
  const form = await opening;
  await form.getByLabel('Email').waitFor();
  // With Playwright's focus emulation, `isInFront` would return true even for a page in the background.
  const devTools = await context.newCDPSession(form);
  await devTools.send('Emulation.setFocusEmulationEnabled', { enabled: false });
  const isInFront = () => form.evaluate(() => document.hasFocus());

  await page.bringToFront();
  await expect.poll(isInFront).toBe(false);
  await press(signInButton);
  await expect.poll(isInFront).toBe(true);
  expect(context.pages()).toHaveLength(2);
});

test('closing the tab signs the customer out, and leaves no personal data in the browser', async ({
  page,
  context,
}) => {
  await openApp(page);
  await signIn(page);
  await page.waitForFunction(() => JSON.stringify(sessionStorage).includes('alex@example.com'));
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('alex@example.com');

  await page.close();
  const next = await context.newPage();
  await openApp(next);
  await openAppMenu(next);
  await expect(next.getByTestId('Sign In CTA')).toBeVisible();
});

test('in a tab that the browser restores hours later, the customer is signed out', async ({ page, setClock }) => {
  await openApp(page);
  await signIn(page);
  await page.goto('about:blank');
  await setClock('2026-06-10T16:30:00-05:00');
  await openApp(page);
  await openAppMenu(page);
  await expect(page.getByTestId('Sign In CTA')).toBeVisible();
});

test('a customer deletes the account on the hosted page', async ({ page }, { project }) => {
  await openApp(page);
  await signIn(page);
  await openProfile(page);
  await button(page, 'Delete Account').click();
  if (project.name === 'Nobix') await button(page, 'Yes').click();
  const hostedPage = page.locator('iframe[title="Delete Account"]');
  await expectSlidIn(hostedPage);
  await hostedPage.contentFrame().getByRole('button', { name: 'Delete' }).click();

  await openAppMenu(page);
  await expect(page.getByTestId('Sign In CTA')).toBeVisible();
});
