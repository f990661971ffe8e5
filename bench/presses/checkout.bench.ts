import { brand, checkOutAsGuest } from '../../browser-tests/checkoutSteps';
import { benchmark } from '../benchmark';

benchmark('checkout', async ({ page, timePress }) => {
  await checkOutAsGuest(page);
  if (brand() === 'ZAQ') await timePress('choose a tip', page.getByText('$2.20'), '$15.31');

  await timePress('open the schedule sheet', page.getByRole('radio', { name: /Schedule for later/i }), 'Confirm');
  // By default, Nobix's checkout only offers pickup times for today.
  if (brand() === 'Nobix') return;
  await timePress('change its day', page.getByRole('radio', { name: /Thursday/ }), '12:30 AM - 12:45 AM');
});
