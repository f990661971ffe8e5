import { phone } from '@corvane/platform/testing';
import { relaunch, startApp } from '../../../../testing/startApp';

test('an app that is closed while it reloads a gift card says at its next start, once, that nothing was ordered', async () => {
  const { sandbox, dispatch, endpoints, slices, until } = await startApp({ brand: 'Nobix', signedIn: true });
  sandbox.faults.add('POST /gift-card/reload', { isHeld: true });
  dispatch(slices.payment.actions.setStage('paying'));
  const reload = { payments: [], giftCard: { number: '6006490000000025' }, shownBalance: 25 };
  void dispatch(endpoints.reloadGiftCard.initiate(reload));
  await until(() => sandbox.faults.heldCount());

  for (let start = 0; start < 2; start++) await relaunch('Nobix');
  expect(phone.alerts).toMatchObject([{ title: 'Your order was not placed' }]);
});
