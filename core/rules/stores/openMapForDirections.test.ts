import { phone } from '@corvane/platform/testing';
import { Linking } from 'react-native';
import { loadAs } from '../../../testing/loadAs';

const PLACE = 'Main%20St%20%235,%20A%26B';

test.each([
  ['android', true, [`geo:41.5,-87.5?q=${PLACE}`]],
  ['ios', true, [`maps:0,0?q=${PLACE}@41.5,-87.5`]],
  ['android', false, [`https://www.google.com/maps/place/${PLACE}/@41.5,-87.5`]],
  ['ios', false, []],
])('directions on %s (has a maps app: %p)', async (PLATFORM_OS, hasMapsApp, opened) => {
  const { openMapForDirections } = loadAs<typeof import('./openMapForDirections')>(
    'Mervos',
    () => require('./openMapForDirections'),
    { PLATFORM_OS },
  );
  if (!hasMapsApp) jest.spyOn(Linking, 'openURL').mockRejectedValueOnce(new Error('No app takes the link'));

  await openMapForDirections(41.5, -87.5, 'Main St #5, A&B');

  expect(phone.openedUrls).toEqual(opened);
});
