import { createTestStore } from '../../testing/createTestStore';
import { sandboxPerTest } from '../../testing/sandboxPerTest';
import { logoutSuccess } from '../actions/auth';
import { initialState } from '../initialState';

const server = sandboxPerTest();

test('the points history keeps amounts that are strings, and an entry without a date', async () => {
  const { dispatch, endpoints, getState } = createTestStore();
  const transaction = { total: '11.50', tax: 1 };
  server.answer('GET /customer/account/loyalty/pointsactivity', [{ points: 12, transaction }]);
  await dispatch(endpoints.getUserRewardsPointsActivity.initiate({ fromDate: '2026-01-01' }));
  expect(getState().userData.userRewards.pointsActivity).toEqual([
    { points: 12, transaction: { total: 11.5, tax: 1 } },
  ]);
});

test('the rewards catalog stays after a 404', async () => {
  const { dispatch, endpoints, getState } = createTestStore();
  const load = () =>
    dispatch(endpoints.getRewardsCatalog.initiate(undefined, { forceRefetch: true, subscribe: false }));
  const route = 'GET /customer/account/rewards/catalog';
  const food = { description: 'Food', certificates: [{ id: '1', code: 'brownie' }] };
  server.answer(route, { certificatesByCategory: { food } });
  await load();

  server.refuse(route, 404);
  expect((await load()).error).toMatchObject({ status: 404 });
  expect(getState().rewardsCatalog.rewardsCategories).toEqual([food]);

  // A sign-out deletes the rewards catalog. After that, a 404 means that the next customer's catalog is empty.
  dispatch(logoutSuccess());
  expect((await load()).error).toBeUndefined();
  expect(getState().rewardsCatalog.rewardsCategories).toEqual([]);
});

test('a modal that is shown again moves to the end of the history, in its old or new format, and keeps its variables', () => {
  const { reducer, actions } = createTestStore().slices.communicationModals;
  const stored = { ...initialState.communicationModals, customerModals: { alex: { shownModals: ['X', 'Y'] } } };

  const { customerModals } = [
    actions.setShownModal({ customerId: 'alex', modalType: 'X', variables: ['a'] }),
    actions.setShownModal({ customerId: 'sam', modalType: 'Y' }),
    actions.setShownModal({ customerId: 'alex', modalType: 'X', variables: ['b'] }),
  ].reduce(reducer, stored);

  expect(customerModals).toEqual({
    alex: {
      shownModals: [
        { type: 'Y', variables: [] },
        { type: 'X', variables: ['a', 'b'] },
      ],
    },
    sam: { shownModals: [{ type: 'Y', variables: [] }] },
  });
});
