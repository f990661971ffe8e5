import { expect } from '@playwright/test';
import { test } from './fixtures';
import { press, pressWhenVisible } from './pressing';
import { expectAccessible } from './screenChecks';
import { locationTitle, openApp, tab } from './steps';

const AT_A_RESTAURANT = { Mervos: '1001', ZAQ: '2001', Nobix: '3001' };
const linkToRestaurant = () =>
  `/#link=https://order.example/?$locationId=${AT_A_RESTAURANT[test.info().project.name as keyof typeof AT_A_RESTAURANT]}`;

test('the tabs are accessible, and the back button leads back through them and out of the app', async ({ page }) => {
  await openApp(page, linkToRestaurant());
  await expect(tab(page, 'menu')).toHaveAttribute('aria-selected', 'true');
  await expectAccessible(page);

  await page.getByLabel('More options').last().click();
  await expect(tab(page, 'menu')).toHaveCount(0);
  await expectAccessible(page);

  await page.goBack();
  await expect(tab(page, 'menu')).toHaveAttribute('aria-selected', 'true');
  await page.goBack();
  await expect(tab(page, 'home')).toHaveAttribute('aria-selected', 'true');
  await expectAccessible(page);
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('a second press on the back button counts while the page still renders the result of the first', async ({
  page,
}) => {
  test.skip(test.info().project.name !== 'Mervos', 'The back button works in the same way in each brand.');
  await openApp(page, linkToRestaurant());
  await expect(tab(page, 'menu')).toHaveAttribute('aria-selected', 'true');
  await press(tab(page, 'bag'));
  await expect(tab(page, 'bag')).toHaveAttribute('aria-selected', 'true');
  await press(page.getByLabel('More options').last());
  await expect(tab(page, 'bag')).toHaveCount(0);
  await page.evaluate(() => {
    const calls = globalThis.serviceCalls ?? [];
    calls.push = (call) => {
      if (call.operation === 'logScreenView') {
        Reflect.deleteProperty(calls, 'push');
        history.back();
      }
      return Array.prototype.push.call(calls, call);
    };
    history.back();
  });
  await expect(tab(page, 'home')).toHaveAttribute('aria-selected', 'true');
});

test('the back button closes a picker and nothing else, and a link closes it, too', async ({ page }) => {
  test.skip(test.info().project.name !== 'ZAQ', 'Only ZAQ has pickers in its header.');
  await openApp(page, linkToRestaurant());
  await page.getByRole('combobox', { name: 'Pickup Time' }).click();
  await expect(page.getByRole('radiogroup')).toBeVisible();
  await expectAccessible(page);

  await page.goBack();
  await expect(page.getByRole('radiogroup')).toHaveCount(0);
  await expect(tab(page, 'menu')).toHaveAttribute('aria-selected', 'true');

  await page.getByRole('combobox', { name: 'Pickup Time' }).click();
  await expect(page.getByRole('radiogroup')).toBeVisible();
  await page.evaluate(() => location.assign('#link=https://order.example/bag'));
  await expect(tab(page, 'bag')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('radiogroup')).toHaveCount(0);
});

test('a slow press counts for the control on which it began, even if the control moves away', async ({ page }) => {
  await openApp(page);
  await tab(page, 'menu').hover();
  await page.mouse.down();
  await page.evaluate(() => document.getElementById('root')?.style.setProperty('translate', '0 -100px'));
  await page.waitForTimeout(600);
  await page.mouse.up();
  await expect(tab(page, 'menu')).toHaveAttribute('aria-selected', 'true');
});

test('a press does not reach a control that an alert covers before the button is released', async ({ page }) => {
  await openApp(page);
  await tab(page, 'menu').hover();
  await page.mouse.down();
  await page.evaluate(() => document.body.appendChild(document.createElement('dialog')).showModal());
  await page.mouse.up();
  await expect(tab(page, 'home')).toHaveAttribute('aria-selected', 'true');
});

test('a press leaves no text cursor on the page, and a selected text stays selected', async ({ page }) => {
  const selection = () => page.evaluate(() => getSelection()?.type);
  await openApp(page);
  await tab(page, 'menu').click();
  expect(await selection()).toBe('None');

  // When the menu has loaded, the app replaces the page's heading, and an earlier text selection would be lost.
  await expect(page.getByTestId(/^categoryName - /).first()).toBeVisible();
  await page.getByTestId('Menu Tab Heading').dblclick();
  expect(await selection()).toBe('Range');
});

test('a tap focuses the field on which it began, even if the field moves away', async ({ page, context }) => {
  await openApp(page);
  await tab(page, 'menu').click();
  await locationTitle(page).click();
  await pressWhenVisible(page.getByRole('button', { name: 'No Thanks' }));
  const field = page.getByRole('textbox', { name: 'Search city, state or zip code' });
  await field.click({ trial: true });
  const { x, y } = (await field.boundingBox()) ?? { x: 0, y: 0 };

  const finger = await context.newCDPSession(page);
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: x + 20, y: y + 10 }] });
  await page.evaluate(() => document.getElementById('root')?.style.setProperty('translate', '0 100px'));
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await expect(field).toBeFocused();
});
