import { expect, type Page } from '@playwright/test';
import { brand } from './checkoutSteps';
import { press, pressOnceSeen, type } from './pressing';
import { expectSlidIn } from './screenChecks';
import { burgerOf, locationTitle, tab, textInFront } from './steps';

/** The button of that name on the screen in front. */
export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

/** In the store list, the button of the restaurant that never closes. */
export const pickButton = (page: Page) => button(page, /^(Pickup|Pickup Order|Order Now), .*The Loop/);

/** Among the menu's categories, the one with the brand's burger. */
export const burgerCategory = (page: Page) => page.getByRole('button', { name: /^(Slow Roasts|Burgers)$/ }).first();

/** In the open category. */
export const burgerTile = (page: Page) => textInFront(page, new RegExp(`^${burgerOf(brand()).name}$`)).last();

/** Under the newest order. */
export const orderDetailsButton = (page: Page) => page.getByRole('button', { name: /^View All Details\b/ }).first();

/** Under a past order, once no restaurant is chosen any more. */
export const selectLocationButton = (page: Page) => page.getByRole('button', { name: /^Select a location\b/i }).first();

export async function openStoreList(page: Page) {
  await press(tab(page, 'menu'));
  await press(locationTitle(page));
}

/** Searches for an address, whose page then asks for the apartment. */
export async function findDeliveryAddress(page: Page) {
  await openStoreList(page);
  await expectSlidIn(page.getByTestId('locationScreenContainer'));
  await press(page.getByTestId(/^tabButton - .*delivery/i));
  // It tells of the delivery fees first.
  if (brand() === 'Nobix') await pressOnceSeen(button(page, 'Continue'));
  await type(page.getByTestId('searchBar'), '77 W Madison');
  await press(page.getByText('77 West Madison Street').last());
}

/** In the store list, searches for the city and picks the restaurant that never closes. */
export async function findRestaurant(page: Page) {
  const field = page.getByRole('textbox', { name: 'Search city, state or zip code' });
  await expectSlidIn(page.getByTestId('locationScreenContainer'));
  await type(field, 'Chicago');
  await field.press('Enter');
  await expect(page.getByTitle(/West Madison|The Loop/).last()).toBeInViewport();
  await press(pickButton(page));
  await expect(field).toBeHidden();
}

/** Goes from the menu's categories to the page of the brand's burger. */
export async function openBurger(page: Page) {
  await press(burgerCategory(page));
  await press(burgerTile(page));
}

/** Each brand's page has its own way to change a dish. */
export async function addBacon(page: Page) {
  if (brand() === 'ZAQ') return press(page.getByRole('checkbox', { name: /^Bacon/ }));
  if (brand() === 'Nobix') return press(page.getByTestId('title - Bacon'));
  await press(button(page, 'Modify Sandwich'));
  await press(page.getByTestId('Bacon-modifierProductContainer'));
  await press(button(page, /^Save/));
}

export const confirmation = (page: Page) => page.getByRole('heading', { name: /Today at/ });
