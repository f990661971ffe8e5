import { ERewardsScreen } from '@corvane/core';
import { phone } from '@corvane/platform/testing';
import { eventsNamed } from '../../../../testing/checkout';
import { startApp } from '../../../../testing/startApp';

const brownie = (rewardCode = 'free-fudge-brownie') => ({
  payload: { rewardCode, rewardName: 'Brownie' },
  meta: ERewardsScreen.LIST,
});

it('reports a certificate that is bought and returned, and announces only the return', async () => {
  const { dispatch, endpoints } = await startApp({ brand: 'ZAQ', signedIn: true });
  await dispatch(endpoints.getRewardsCatalog.initiate(undefined));

  const { rewardsCertificates } = await dispatch(endpoints.purchaseCertificate.initiate(brownie())).unwrap();
  expect(eventsNamed('redeem_reward')).toMatchObject([{ label: 'Brownie', location: 'List' }]);
  expect(phone.toasts).toEqual([]);

  const bought = rewardsCertificates
    .flatMap(({ certificates }) => certificates)
    .find(({ code }) => code === 'free-fudge-brownie');
  await dispatch(endpoints.returnCertificateForRewards.initiate(brownie(bought?.certificateNumber))).unwrap();
  expect(eventsNamed('refund_points')).toMatchObject([{ label: 'Brownie', location: 'List' }]);
  expect(phone.toasts).toMatchObject([{ type: 'success' }]);
});

it("shows refusals as errors, a purchase's in the back end's words", async () => {
  const { dispatch, endpoints, sandbox } = await startApp({ brand: 'ZAQ', signedIn: true });
  sandbox.faults.add('POST /customer', { status: 400, body: { message: 'Too few points' } });
  await dispatch(endpoints.purchaseCertificate.initiate(brownie()));
  await dispatch(endpoints.returnCertificateForRewards.initiate(brownie('unknown')));

  expect(phone.toasts).toMatchObject([{ type: 'error', text1: 'Too few points' }, { type: 'error' }]);
  expect(eventsNamed('errors')).toMatchObject([
    { error_category: 'Rewards Error', error_description_vendor: '{"status":400,"data":{"message":"Too few points"}}' },
  ]);
});
