import { expect, type Page } from '@playwright/test';
import { openApp, signIn, tab } from './steps';

/** Only for Mervos. Selects a restaurant, and signs in the sample customer Alex. */
export async function openDeals(page: Page) {
  await openApp(page, '/#link=https://order.example/?$locationId=1001');
  await expect(tab(page, 'menu')).toHaveAttribute('aria-selected', 'true');
  await signIn(page);
  await tab(page, 'deals').click();
}

export const dealDetailsButton = (page: Page, name: string) => page.getByTestId(`View Details Button - ${name}`);

export const openDeal = (page: Page, name: string) => dealDetailsButton(page, name).click();
