import { openApp, signIn } from '../../browser-tests/steps';
import { benchmark } from '../benchmark';
import { placeOrder } from './placeOrder';

benchmark.use({ permissions: ['geolocation'] });

benchmark('an order', async ({ page, sandbox, timePress }) => {
  await openApp(page);
  await signIn(page);
  await placeOrder(page, sandbox, timePress);
});
