import { appHooks, renderHookOnScreen } from '../../../testing/renderOnScreen';
import { startApp } from '../../../testing/startApp';
import { MENU_TYPES } from '../../config/constants/menu';

test.each([
  ['in its own colours', true, '', { displayText: 'New', backgroundColor: '#1B7F4B' }],
  ['in an experiment’s colour', true, '#123456', { displayText: 'New', backgroundColor: '#123456' }],
  ['nowhere while badges are off', false, '#123456', undefined],
])('the badge of a new product shows %s', async (_, enableBadges, badge_color, badge) => {
  const app = await startApp({
    restaurant: true,
    before({ appVersion, flags }) {
      appVersion.setConfig({ enableBadges });
      flags.setExperiments({ plp_badge_color: { enabled: true, variables: { badge_color } } });
    },
  });
  const newId = app.read(app.select.menu.badges(MENU_TYPES.PRODUCTS))[0]?.itemIds[0];
  const { useForBadge } = appHooks();
  const { result } = await renderHookOnScreen(app, () => [
    useForBadge(MENU_TYPES.PRODUCTS, newId),
    useForBadge(MENU_TYPES.PRODUCTS, 'hearth-classic'),
    useForBadge(MENU_TYPES.CATEGORIES, newId),
  ]);

  const none = { isBadgeValid: false, badge: undefined };
  expect(result.current).toMatchObject([{ isBadgeValid: !!badge, badge }, none, none]);
});

test('the general menu replaces a store’s prices', async () => {
  const app = await startApp({
    restaurant: true,
    before: ({ catalog }) => catalog.setPrice('hearth-classic', 99, '1001'),
  });
  const price = () => app.read(app.select.menu.products)['hearth-classic']?.defaultPrice;
  const { result, perform } = await renderHookOnScreen(app, appHooks().useGlobalMenuData);
  expect(price()).toBe(99);

  await perform(() => app.dispatch(app.core.resetSelectedStore()));
  await perform(() => result.current.fetchGlobalMenuData());
  expect(price()).toBeLessThan(99);
});
