import { createTestStore } from '../../testing/createTestStore';
import { sandboxPerTest } from '../../testing/sandboxPerTest';
import { logoutSuccess } from '../actions/auth';
import { initialState } from '../initialState';

const server = sandboxPerTest();

test('the points history keeps amounts that come as texts, and an entry without a date', async () => {
  const { dispatch, endpoints, getState } = createTestStore();
  const transaction = { total: '11.50', tax: 1 };
  server.answer('GET /customer/account/loyalty/pointsactivity', [{ points: 12, transaction }]);
  await dispatch(endpoints.getUserRewardsPointsActivity.initiate({ fromDate: '2026-01-01' }));
  expect(getState().userData.userRewards.pointsActivity).toEqual([
    { points: 12, transaction: { total: 11.5, tax: 1 } },
  ]);
});

test('the rewards to buy outlast a 404', async () => {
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

  // For the next customer, who may have none, these would be somebody else's.
  dispatch(logoutSuccess());
  expect((await load()).error).toBeUndefined();
  expect(getState().rewardsCatalog.rewardsCategories).toEqual([]);
});

test('a modal shown again moves to the end of a history, old or new, and gathers its variables', () => {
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
