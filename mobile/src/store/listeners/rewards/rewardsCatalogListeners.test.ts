import { ERewardsScreen } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { eventsNamed } from '../../../../testing/checkout';
import { type App, startApp } from '../../../../testing/startApp';

const brownie = (rewardCode = 'free-fudge-brownie') => ({
  payload: { rewardCode, rewardName: 'Brownie' },
  meta: ERewardsScreen.LIST,
});

async function buyBrownie({ dispatch, endpoints }: App) {
  await dispatch(endpoints.getRewardsCatalog.initiate(undefined));
  const { rewardsCertificates } = await dispatch(endpoints.purchaseCertificate.initiate(brownie())).unwrap();
  const bought = rewardsCertificates
    .flatMap(({ certificates }) => certificates)
    .find(({ code }) => code === 'free-fudge-brownie');
  return bought?.certificateNumber;
}

it('reports the purchase and the return of a certificate, and shows a toast only for the return', async () => {
  const app = await startApp({ brand: 'ZAQ', signedIn: true });
  const { dispatch, endpoints } = app;
  const bought = await buyBrownie(app);
  expect(eventsNamed('redeem_reward')).toMatchObject([{ label: 'Brownie', location: 'List' }]);
  expect(phone.toasts).toEqual([]);

  await dispatch(endpoints.returnCertificateForRewards.initiate(brownie(bought))).unwrap();
  expect(eventsNamed('refund_points')).toMatchObject([{ label: 'Brownie', location: 'List' }]);
  expect(phone.toasts).toMatchObject([{ type: 'success' }]);
});

it("shows rejections as errors, and for a purchase with the back end's text", async () => {
  const app = await startApp({ brand: 'ZAQ', signedIn: true });
  const { dispatch, endpoints, sandbox } = app;
  sandbox.faults.add('POST /customer', { status: 400, body: { message: 'Too few points' } });
  await dispatch(endpoints.purchaseCertificate.initiate(brownie()));
  const bought = await buyBrownie(app);
  sandbox.faults.add('DELETE /customer', { status: 400 });
  await dispatch(endpoints.returnCertificateForRewards.initiate(brownie(bought)));

  expect(phone.toasts).toMatchObject([{ type: 'error', text1: 'Too few points' }, { type: 'error' }]);
  expect(eventsNamed('errors')).toMatchObject([
    { error_category: 'Rewards Error', error_description_vendor: '{"status":400,"data":{"message":"Too few points"}}' },
  ]);
});
