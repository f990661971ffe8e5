import { openApp, tab } from '../../browser-tests/steps';
import { benchmark } from '../benchmark';

benchmark('the tabs', async ({ page, timePress }) => {
  await openApp(page);
  await timePress('open the menu tab', tab(page, 'menu'), /^(Slow Roasts|Wings|Burgers)$/i);
});
