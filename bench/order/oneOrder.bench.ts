import { openApp, signIn } from '../../browser-tests/steps';
import { walk } from '../walk';
import { placeOrder } from './placeOrder';

walk.use({ permissions: ['geolocation'] });

walk('the road of an order', async ({ page, sandbox, timePress }) => {
  await openApp(page);
  await signIn(page);
  await placeOrder(page, sandbox, timePress);
});
