import { expect, type Locator, type Page } from '@playwright/test';
import { locationTitle, openApp } from './steps';

/**
 * Returns the last visible element. Earlier elements can belong to screens behind the current screen, which stay in the
 * page.
 */
export const lastVisible = (controls: Locator) => controls.locator('visible=true').last();

/** The title of a dish's or an ingredient's tile, on the screen in front. */
export const tileTitle = (page: Page, name: string) => lastVisible(page.getByTestId(`title - ${name}`));

/**
 * The name "Cruiser Burger" in the list of dishes on the screen in front. A press on the name opens the dish's page.
 */
export const cruiserBurger = (page: Page) =>
  lastVisible(page.getByTestId(/^productContainer - /).getByText('Cruiser Burger', { exact: true }));

/** Opens a restaurant's menu by a link, and then the category "Burgers". */
export async function openBurgerCategory(page: Page) {
  await openApp(page, '/#link=https://order.example/?$locationId=3001');
  // Wait until the restaurant is selected. Until then, the app shows a general menu instead of the restaurant's own.
  await expect(locationTitle(page)).toContainText('Madison');
  await page.getByRole('button', { name: 'Burgers', exact: true }).first().click();
}
