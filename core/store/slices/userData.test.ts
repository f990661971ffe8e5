import { phone } from '@corvane/platform/testing';
import { ECheckInReqStatus, ETierCodes } from '../../domain/enums/loyalty';
import { aStore } from '../../testing/builders';
import { createTestStore, type TestStore } from '../../testing/createTestStore';
import { sandboxPerTest } from '../../testing/sandboxPerTest';
import { pickStoreAction } from '../actions/userData';
import { initialState } from '../initialState';

const server = sandboxPerTest();
const AFRESH = { forceRefetch: true };

function loadTier({ dispatch, endpoints }: TestStore, code?: ETierCodes) {
  server.answer('GET /customer/account/rewards/loyaltyProfile', { tierInformation: { tierStatus: { code } } });
  return dispatch(endpoints.getUserRewardsLoyaltyProfile.initiate(undefined, AFRESH));
}

test('signing in without an avatar shows the default one', async () => {
  const { dispatch, endpoints, getState, signIn } = createTestStore();
  server.answer('GET /contentful/get-mobile-content-data', { defaultAvatarImage: 'default.png' });
  await dispatch(endpoints.getAssembledData.initiate({ isLoggedIn: false }));

  await signIn('sam@example.com');

  const { isLoggedIn, userDetails, loginTimeStamp = 0 } = getState().userData;
  expect(isLoggedIn).toBe(true);
  expect(userDetails).toMatchObject({ email: 'sam@example.com', profileAvatarUrl: 'default.png' });
  expect(Math.abs(loginTimeStamp - Date.now() / 1000)).toBeLessThan(5);
});

test.each([
  ['logout', { previousStatus: undefined, currentStatus: ETierCodes.LEGACY }],
  ['deleteAccount', undefined],
] as const)('after %s the next customer inherits only the restaurant', async (leave, keptTier) => {
  const app = createTestStore();
  const { dispatch, endpoints, getState, slices } = app;
  const { customerId } = (await app.signIn()).userData;
  dispatch(pickStoreAction(aStore()));
  dispatch(slices.userData.actions.setEmailSubscribed(true));
  dispatch(slices.favoriteLocation.actions.addFavoriteLocationItem({ id: '1' }));
  dispatch(slices.favoriteItem.actions.addFavoriteItem({ productId: 'burger', favHashCode: 'a', quantity: 1 }));
  server.answer('GET /customer/account/survey', { id: 'teams', replies: [{ id: 'a', questionId: 'q' }] });
  await dispatch(endpoints.getMyTeamsSurvey.initiate());
  await dispatch(endpoints.getUserPaymentCards.initiate());
  await loadTier(app);
  expect(getState().userData.userDetails.creditCards).not.toHaveLength(0);

  await dispatch(endpoints[leave].initiate());

  const { userRewards, ...userData } = getState().userData;
  expect(userData).toEqual({
    ...initialState.userData,
    userRewards: undefined,
    store: aStore(),
    authorizedUsers: leave === 'logout' ? [customerId] : [],
  });
  expect(userRewards).toEqual({ userTierStatuses: keptTier && { [customerId]: keptTier } });
  expect(getState()).toMatchObject({ favoriteLocations: { locations: [] }, favoriteItems: { favoriteItems: [] } });
});

test("an account that is deleted before its profile was loaded removes no other customer's id from this phone", async () => {
  const { dispatch, endpoints, getState, signIn } = createTestStore();
  const { customerId } = (await signIn('sam@example.com')).userData;
  await dispatch(endpoints.logout.initiate());
  server.refuse('GET /retrieveCustomerinfo', 404);
  await dispatch(endpoints.getAuth.initiate(undefined));
  await dispatch(endpoints.deleteAccount.initiate());
  expect(getState().userData.authorizedUsers).toEqual([customerId]);
});

test("a league whose teams can't be read is not offered", async () => {
  const { dispatch, endpoints, getState } = createTestStore();
  const league = { id: 'nba', text: 'NBA:', answers: [{ id: 'owls', text: 'Uptown Owls' }] };
  server.answer('GET /customer/account/survey', { questions: [{ id: 'mlb' }, { id: 'mls', answers: {} }, league] });
  await dispatch(endpoints.getMyTeamsSurvey.initiate());
  expect(getState().userData.myTeams.questions).toEqual([league]);
});

test('the tier history contains the tier before the last change', async () => {
  const app = createTestStore();
  const [first, second] = Object.values(ETierCodes);

  for (const code of [first, second, second]) await loadTier(app, code);

  expect(app.getState().userData.userRewards.userTierStatuses).toEqual({
    '': { previousStatus: first, currentStatus: second },
  });
});

test('a failed call clears the points, but not a skipped call whose response is cached', async () => {
  const { dispatch, endpoints, getState } = createTestStore();
  server.answer('GET /customer/account/loyalty', { pointsBalance: 120 });
  await dispatch(endpoints.getUserRewardsPoints.initiate());

  await dispatch(endpoints.getUserRewardsPoints.initiate());
  expect(getState().userData.userRewards.rewardsPoints).toEqual({ pointsBalance: 120 });

  server.refuse('GET /customer/account/loyalty', 404);
  await dispatch(endpoints.getUserRewardsPoints.initiate(undefined, AFRESH));
  expect(getState().userData.userRewards.rewardsPoints).toEqual({});
});

test('a check-in shows its toast once for each date, and a failure keeps this date', async () => {
  const { dispatch, endpoints, getState } = createTestStore();
  phone.permissions.location = 'granted';
  async function checkIn(checkInDate: string) {
    server.answer('POST /customer/account/checkin', { store: { storeId: '1', checkin: { message: 'Welcome' } } });
    await dispatch(endpoints.userCheckIn.initiate({ checkInDate, showGlobalToast: true }));
    return getState().userData.userRewards.checkInData;
  }

  expect(await checkIn('01/02')).toMatchObject({
    showGlobalCheckInToast: true,
    storeId: '1',
    checkInMessage: 'Welcome',
  });
  expect(await checkIn('01/02')).toMatchObject({ showGlobalCheckInToast: false });
  expect(await checkIn('01/03')).toMatchObject({ showGlobalCheckInToast: true });

  phone.position = undefined;
  expect(await checkIn('01/04')).toMatchObject({
    showGlobalCheckInToast: false,
    checkInStatus: ECheckInReqStatus.FAIL,
    lastCheckInDate: '01/03',
  });
});
