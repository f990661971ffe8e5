import { feedback } from '@corvane/platform';
import { callsTo } from '@corvane/platform/testing';
import { apptentiveAddToBag } from './engagements';
import { initApptentive } from './initApptentive';
import { apptentiveCustomerGeolocation, apptentiveOAPersonData, apptentiveStorePersonData } from './personData';

const outOfOrder = new Error('The service is out of order');

test('the registration is retried after a failure, but not after a success', async () => {
  const register = jest.spyOn(feedback, 'register').mockRejectedValueOnce(outOfOrder);
  for (let attempt = 0; attempt < 3; attempt++) await initApptentive({ key: 'key', signature: 'signature' });
  expect(register).toHaveBeenCalledTimes(2);
});

test('a failure of the service never reaches the caller', async () => {
  jest.spyOn(feedback, 'engage').mockRejectedValueOnce(outOfOrder);
  await expect(apptentiveAddToBag()).resolves.toBeUndefined();
});

test('missing person data is sent as its default', async () => {
  await Promise.all([apptentiveStorePersonData(''), apptentiveOAPersonData(), apptentiveCustomerGeolocation()]);
  expect(callsTo('feedback', 'addPersonData')).toEqual([
    ['selected_store', '0000000'],
    ['oa_available', false],
    ['deviceLocation', ''],
  ]);
});
