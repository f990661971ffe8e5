import { expect } from '@playwright/test';
import { brand } from '../../browser-tests/checkoutSteps';
import { dealDetailsButton, openDeals } from '../../browser-tests/dealSteps';
import { benchmark } from '../benchmark';

benchmark('the deals', async ({ page, sandbox, timePress }) => {
  if (brand() !== 'Mervos') return;
  // Take only one size of each dish, because all its sizes share one tile.
  const eligibleIds = Object.values(sandbox.catalog.menuOf('MERVOS').products)
    .filter(
      ({ id, categoryIds, relatedProducts = [] }) => categoryIds?.length && relatedProducts.every((size) => size >= id),
    )
    .slice(0, 50)
    .map(({ id }) => ({ menuId: id }));
  expect(eligibleIds).toHaveLength(50);
  sandbox.offers.change('MERVOS', 'alex@example.com', 'amount-off', {
    applicability: { price: 2, buyCount: 1, maxRecurrence: 1, eligibleIds },
  });
  await openDeals(page);

  await timePress("open a deal's details", dealDetailsButton(page, '$2 Off a Smoked Sandwich'), 'dealName');
  await timePress('open a step with 50 tiles', page.getByRole('button', { name: 'Redeem online' }), 'Add to Bag');
});
