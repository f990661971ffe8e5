import { expect, type Page } from '@playwright/test';
import { brand } from './checkoutSteps';
import { burgerOf, expectSlidIn, tab, textInFront } from './steps';

/** The button of that name on the screen in front. */
export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

export async function openStoreList(page: Page) {
  await tab(page, 'menu').click();
  await page.getByTestId('Location Title').last().click();
}

/** In the store list, searches for the city and picks the restaurant that never closes. */
export async function findRestaurant(page: Page) {
  const field = page.getByRole('textbox', { name: 'Search city, state or zip code' });
  await expectSlidIn(page.getByTestId('locationScreenContainer'));
  await field.fill('Chicago');
  await field.press('Enter');
  await expect(page.getByTitle(/West Madison|The Loop/).last()).toBeInViewport();
  await button(page, /^(Pickup|Pickup Order|Order Now), .*The Loop/).click();
  await expect(field).toBeHidden();
}

/** Goes from the menu's categories to the page of the brand's burger. */
export async function openBurger(page: Page) {
  await page
    .getByRole('button', { name: /^(Slow Roasts|Burgers)$/ })
    .first()
    .click();
  await textInFront(page, new RegExp(`^${burgerOf(brand()).name}$`))
    .last()
    .click();
}

/** Each brand's page has its own way to change a dish. */
export async function addBacon(page: Page) {
  if (brand() === 'ZAQ') return page.getByRole('checkbox', { name: /^Bacon/ }).click();
  if (brand() === 'Nobix') return page.getByTestId('title - Bacon').click();
  await button(page, 'Modify Sandwich').click();
  await page.getByTestId('Bacon-modifierProductContainer').click();
  await button(page, /^Save/).click();
}

export const confirmation = (page: Page) => page.getByRole('heading', { name: /Today at/ });
