import { expect, type Page } from '@playwright/test';
import { brand } from './checkoutSteps';
import { press, pressWhenVisible, type } from './pressing';
import { expectSlidIn } from './screenChecks';
import { burgerOf, locationTitle, tab, textInFront } from './steps';

/** If several screens contain such a button, the last one is on the screen in front. */
export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

/** The Loop is a restaurant that never closes. */
export const theLoopButton = (page: Page) => button(page, /^(Pickup|Pickup Order|Order Now), .*The Loop/);

export const burgerCategory = (page: Page) => page.getByRole('button', { name: /^(Slow Roasts|Burgers)$/ }).first();

export const burgerTile = (page: Page) => textInFront(page, new RegExp(`^${burgerOf(brand()).name}$`)).last();

export const orderDetailsButton = (page: Page) => page.getByRole('button', { name: /^View All Details\b/ }).first();

/** Replaces a past order's "Reorder" button, for example if no restaurant is selected. */
export const selectLocationButton = (page: Page) => page.getByRole('button', { name: /^Select a location\b/i }).first();

export async function openStoreList(page: Page) {
  await press(tab(page, 'menu'));
  await press(locationTitle(page));
}

/** Stops at the page that asks for the apartment. */
export async function findDeliveryAddress(page: Page) {
  await openStoreList(page);
  await expectSlidIn(page.getByTestId('locationScreenContainer'));
  await press(page.getByTestId(/^tabButton - .*delivery/i));
  // Nobix first shows a notice about delivery fees.
  if (brand() === 'Nobix') await pressWhenVisible(button(page, 'Continue'));
  await type(page.getByTestId('searchBar'), '77 W Madison');
  await press(page.getByText('77 West Madison Street').last());
}

/** Selects The Loop. The store list must be open. */
export async function findRestaurant(page: Page) {
  const field = page.getByRole('textbox', { name: 'Search city, state or zip code' });
  await expectSlidIn(page.getByTestId('locationScreenContainer'));
  await type(field, 'Chicago');
  await field.press('Enter');
  await expect(page.getByTitle(/West Madison|The Loop/).last()).toBeInViewport();
  await press(theLoopButton(page));
  await expect(field).toBeHidden();
}

/** The menu's categories must be open. */
export async function openBurger(page: Page) {
  await press(burgerCategory(page));
  await press(burgerTile(page));
}

export async function addBacon(page: Page) {
  if (brand() === 'ZAQ') return press(page.getByRole('checkbox', { name: /^Bacon/ }));
  if (brand() === 'Nobix') return press(page.getByTestId('title - Bacon'));
  await press(button(page, 'Modify Sandwich'));
  await press(page.getByTestId('Bacon-modifierProductContainer'));
  await press(button(page, /^Save/));
}

/** The heading of the page that opens after an order was placed. */
export const confirmation = (page: Page) => page.getByRole('heading', { name: /Today at/ });
