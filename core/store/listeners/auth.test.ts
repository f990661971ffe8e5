import { createTestStore } from '../../testing/createTestStore';
import { sandboxPerTest } from '../../testing/sandboxPerTest';
import { authInit } from '../actions/auth';

sandboxPerTest();

test('`authInit` signs the customer in, and the next start of the app loads the profile', async () => {
  const first = createTestStore();
  first.dispatch(authInit());
  await first.settled();

  const { dispatch, endpoints, getState, settled } = createTestStore();
  dispatch(endpoints.checkAuth.initiate());
  await settled();

  expect(getState().userData).toMatchObject({ isLoggedIn: true, userDetails: { email: 'alex@example.com' } });
});
