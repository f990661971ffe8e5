import { expect, type Locator, type Page } from '@playwright/test';
import { locationTitle, openApp } from './steps';

/** Screens that lie below the front one stay in the page. */
export const front = (controls: Locator) => controls.locator('visible=true').last();

export const tile = (page: Page, name: string) => front(page.getByTestId(`title - ${name}`));

export const cruiserBurger = (page: Page) =>
  front(page.getByTestId(/^productContainer - /).getByText('Cruiser Burger', { exact: true }));

/** A guest arrives at a restaurant's menu by a link, and opens its burgers. */
export async function openBurgers(page: Page) {
  await openApp(page, '/#link=https://order.example/?$locationId=3001');
  // Its menu replaces the general one.
  await expect(locationTitle(page)).toContainText('Madison');
  await page.getByRole('button', { name: 'Burgers', exact: true }).first().click();
}
