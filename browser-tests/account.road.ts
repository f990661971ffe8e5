import { expect, type Page } from '@playwright/test';
import { test } from './fixtures';
import { openApp } from './steps';

const button = (page: Page, name: string) => page.getByRole('button', { name });

async function openAccount(page: Page) {
  await page.getByLabel('More Options Button').click();
  await button(page, 'My Account').click();
}

async function submitSignIn(form: Page, password: string) {
  await form.getByLabel('Email').fill('alex@example.com');
  await form.getByLabel('Password').fill(password);
  await button(form, 'Sign in').click();
}

test('a customer signs in, stays signed in over a reload, and signs out for good', async ({ page }) => {
  const ownAddress = page.getByText('alex@example.com');
  await openApp(page);
  await openAccount(page);

  const [form] = await Promise.all([page.waitForEvent('popup'), button(page, 'Sign in').click()]);
  await submitSignIn(form, 'wrong');
  await expect(form.getByRole('alert')).toBeVisible();
  await submitSignIn(form, 'sandbox');
  await expect(ownAddress).toBeVisible();

  await openApp(page);
  await openAccount(page);
  await expect(ownAddress).toBeVisible();

  await button(page, 'Sign Out').click();
  await expect(ownAddress).toBeHidden();

  // The provider has forgotten the customer too, so it asks for the password again.
  const [secondForm] = await Promise.all([page.waitForEvent('popup'), button(page, 'Sign in').click()]);
  await expect(secondForm.getByLabel('Password')).toBeVisible();
});
