import { openApp } from '../../browser-tests/steps';
import { benchmark } from '../benchmark';

benchmark('home', async ({ page, timePress }) => {
  await openApp(page);
  const details = page.getByTestId('Explore More').getByRole('button', { name: 'View details' }).first();
  await details.click({ trial: true });
  await timePress('open a tile’s details', details, 'offer-details-CTA-primary');
});
