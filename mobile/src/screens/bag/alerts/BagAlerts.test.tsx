import { openScreen } from '../../../../testing/openScreen';

test('the delivery partner’s page opens from its warning, and not from a refusal', async () => {
  const app = await openScreen('DELIVERY_ALERT_MODAL', { storeId: '1001' });
  await app.press('Continue');
  expect(app.rootRoutes()).toEqual(['APP_TABS', 'DELIVERY_STACK']);

  await app.open('DELIVERY_ALERT_MODAL', { storeId: '1001' });
  await app.press('No, Thanks');
  expect(app.rootRoutes()).toEqual(['APP_TABS', 'DELIVERY_STACK']);
});
