import { openScreen } from '../../../../testing/openScreen';

test('the delivery partner’s page opens if the customer confirms the warning, and only then', async () => {
  const app = await openScreen('DELIVERY_ALERT_MODAL', { storeId: '1001' });
  await app.press('Continue');
  expect(app.rootRoutes()).toEqual(['APP_TABS', 'DELIVERY_STACK']);

  await app.open('DELIVERY_ALERT_MODAL', { storeId: '1001' });
  await app.press('No, Thanks');
  expect(app.rootRoutes()).toEqual(['APP_TABS', 'DELIVERY_STACK']);
});
