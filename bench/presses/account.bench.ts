import { openApp, openAppMenu, signIn } from '../../browser-tests/steps';
import { benchmark } from '../benchmark';

benchmark('the account', async ({ page, timePress }) => {
  const button = (name: string) => page.getByRole('button', { name });
  await openApp(page);
  await signIn(page);
  await openAppMenu(page);
  await timePress('open the account', button('My Account'), 'Order History');
  await timePress('open the profile', button('Profile & Settings'), 'AccountInfo');
});
