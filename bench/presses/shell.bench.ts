import { openApp, tab } from '../../browser-tests/steps';
import { walk } from '../walk';

walk('the tabs', async ({ page, timePress }) => {
  await openApp(page);
  await timePress('open the menu tab', tab(page, 'menu'), /^(Slow Roasts|Wings|Burgers)$/i);
});
