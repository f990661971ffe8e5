import { expect } from '@playwright/test';
import { burgerOf, openFilledBag } from '../../browser-tests/steps';
import { walk } from '../timePress';

const SANDBOX_BRANDS = { Mervos: 'MERVOS', ZAQ: 'ZAQ', Nobix: 'NOBIX' } as const;

walk('the bag', async ({ page, sandbox, timePress }, { project }) => {
  const burger = burgerOf(project.name);
  const { products } = sandbox.catalog.menuOf(SANDBOX_BRANDS[project.name as keyof typeof SANDBOX_BRANDS]);
  const others = Object.values(products)
    .filter(
      ({ id, categoryIds, childProducts }) => id !== burger.productId && categoryIds?.length && !childProducts?.length,
    )
    .slice(0, 29)
    .map(({ id, defaultPrice = 0 }) => ({ productId: id, price: defaultPrice }));
  const discountCalls = () => sandbox.requests('POST /guest/discount').length;

  await openFilledBag(page, project.name, others);
  await expect(page.getByTestId('bagItemContainer')).toHaveCount(30);
  const plus = page.getByRole('button', { name: `Increase ${burger.name}`, exact: true });
  await plus.click({ trial: true });
  const callsBefore = discountCalls();

  await timePress('add one in a bag of 30 lines', plus, `${burger.name} - itemMinus, isDisabled: false`);
  expect(discountCalls() - callsBefore).toBe(project.name === 'Nobix' ? 1 : 0);
});
