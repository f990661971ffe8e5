import { expect, type Locator, type Page } from '@playwright/test';
import { locationTitle, openApp } from './steps';

/** The screens behind the current one stay in the page, and their elements come first. */
export const lastVisible = (controls: Locator) => controls.locator('visible=true').last();

export const tileTitle = (page: Page, name: string) => lastVisible(page.getByTestId(`title - ${name}`));

export const cruiserBurger = (page: Page) =>
  lastVisible(page.getByTestId(/^productContainer - /).getByText('Cruiser Burger', { exact: true }));

export async function openBurgerCategory(page: Page) {
  await openApp(page, '/#link=https://order.example/?$locationId=3001');
  // Until the restaurant is selected, the app shows a general menu instead of the restaurant's own.
  await expect(locationTitle(page)).toContainText('Madison');
  await page.getByRole('button', { name: 'Burgers', exact: true }).first().click();
}
