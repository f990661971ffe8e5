import { phone } from '@corvane/platform/testing';
import { relaunch } from '../../testing/startApp';

it.each([
  ['asks at the first start', 2, 1],
  ['asks again while there is no answer', -1, 1],
  ['does not ask after a refusal', 0, -1],
])('%s', async (_, stored, status) => {
  const { dispatch, read, select, slices } = await relaunch();
  const { pushPermission } = jest.requireActual<typeof import('./pushPermission')>('./pushPermission');
  dispatch(slices.userData.actions.setPushPermissionStatus(stored));

  await pushPermission(dispatch, stored);

  expect(phone.pushStatus).toBe(status);
  expect(read(select.user.pushPermissionStatus)).toBe(status === 1 ? 1 : stored);
});
