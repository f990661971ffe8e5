import { expect } from '@playwright/test';
import { test } from './fixtures';
import { expectAccessible } from './screenChecks';
import { burgerOf, openFilledBag, tab } from './steps';
import { translate } from './translate';

test.use({ expectedInConsole: /status of 400 .*\/bag\/tally/ });

test('a guest changes the bag, and learns at checkout that its dish has sold out', async ({ page, sandbox }, {
  project,
}) => {
  const { name, productId, price } = burgerOf(project.name);
  await openFilledBag(page, project.name);
  const line = page.getByRole('group', { name, exact: true });
  const total = page.getByTestId('totalAmount');
  await expect(total).toHaveText(`$${price}`);

  await line.getByRole('button', { name: `Increase ${name}` }).click();
  await expect(total).toHaveText(`$${(2 * price).toFixed(2)}`);
  await expectAccessible(page);

  const usualSize = page.viewportSize();
  await page.setViewportSize({ width: 320, height: 568 });
  for (const button of await line.getByRole('button').all()) await expect(button).toBeInViewport({ ratio: 0.99 });
  if (usualSize) await page.setViewportSize(usualSize);

  await line.getByRole('button', { name: /^remove$/i }).click();
  await expect(total).toHaveText('$0.00');
  await page.getByRole('button', { name: /add this item back/i }).click();
  await expect(tab(page, 'bag')).toContainText('2');

  sandbox.catalog.setUnavailable(productId);
  await page.getByRole('button', { name: 'Checkout Now' }).click();
  const proceed = page.getByRole('button', { name: 'Proceed to Checkout' });
  await expect(proceed).toBeDisabled();
  await expectAccessible(page);

  await page.getByRole('button', { name: /^remove$/i }).click();
  await proceed.click();
  await expect(page.getByTestId('emptyBagHeading')).toBeVisible();
});

test('a customer whose browser translates the page sees each new price', async ({ page }, { project }) => {
  const { name, price } = burgerOf(project.name);
  await openFilledBag(page, project.name);
  await translate(page);
  const line = page.getByRole('group', { name, exact: true });

  await line.getByRole('button', { name: `Increase ${name}` }).click();
  await expect(line.getByText('2', { exact: true })).toBeVisible();
  await expect(page.getByTestId('totalAmount')).toHaveText(`$${(2 * price).toFixed(2)}`);
  await line.getByRole('button', { name: /^remove$/i }).click();
  await expect(page.getByTestId('totalAmount')).toHaveText('$0.00');
});

test('a double click that closes a page does not press the page below it', async ({ page }, { project }) => {
  const { name } = burgerOf(project.name);
  await openFilledBag(page, project.name);
  const line = page.getByRole('group', { name, exact: true });
  await line.getByTestId(`${name} - modify`).click();
  await page.getByRole('button', { name: /^(Update Bag|PDP .+ - \$)/i }).dblclick();
  await expect(line).toBeVisible();
  await expect(tab(page, 'bag')).toHaveAttribute('aria-selected', 'true');
});
