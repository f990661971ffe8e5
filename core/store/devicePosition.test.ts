import { callsTo, phone } from '@corvane/platform/testing';
import { createTestStore } from '../testing/createTestStore';
import { getUserCurrentGeolocationForMap, updateUserCurrentGeolocation } from './devicePosition';

const here = { latitude: 41.5, longitude: -87.5 };
const nowhere = { latitude: null, longitude: null };

beforeEach(() => {
  phone.permissions.location = 'granted';
  phone.position = here;
});

test("the map moves to the phone's position, and stays there if the position is denied later", async () => {
  const { dispatch, getState } = createTestStore();
  await dispatch(getUserCurrentGeolocationForMap());
  expect(getState().geolocation).toMatchObject({ geolocationOnMap: here, userCurrentGeolocation: here });

  phone.permissions.location = 'blocked';
  expect(await dispatch(getUserCurrentGeolocationForMap())).toEqual({ isStillWanted: true });
  expect(getState().geolocation).toMatchObject({ geolocationOnMap: here, userCurrentGeolocation: nowhere });
});

test('an update of the position reaches the feedback service, but does not move the map', async () => {
  const { dispatch, getState, settled } = createTestStore();
  await dispatch(updateUserCurrentGeolocation());
  await settled();

  expect(callsTo('feedback', 'addPersonData')).toEqual([['deviceLocation', '{"latitude":41.5,"longitude":-87.5}']]);
  expect(getState().geolocation).toMatchObject({ geolocationOnMap: nowhere, userCurrentGeolocation: here });
});
