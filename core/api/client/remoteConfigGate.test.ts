import { createTestStore } from '../../testing/createTestStore';
import { visitSandbox } from '../../testing/visitSandbox';
import { pause } from './pause';
import { callFirebaseResolver } from './remoteConfigGate';

test('requests wait for the remote config, and only its first values decide the API version', async () => {
  const { sandbox, dispatch, endpoints } = await visitSandbox({ waitsForRemoteConfig: true });
  const version = { platform: 'android', version: '5.0.0' } as const;

  const waiting = dispatch(endpoints.getAppVersion.initiate(version));
  await pause(100);
  expect(sandbox.requests()).toEqual([]);

  callFirebaseResolver({ useV3: { _value: 'true' } });
  callFirebaseResolver({ useV3: { _value: 'false' } });
  await waiting.unwrap();
  await dispatch(endpoints.getAlertBanner.initiate()).unwrap();
  const withoutV3 = createTestStore({ config: { use_V3: false } });
  await withoutV3.dispatch(withoutV3.endpoints.getAppVersion.initiate(version)).unwrap();

  expect(sandbox.requests().map(({ url }) => url.split('/')[1])).toEqual(['api-v3', 'api', 'api']);
});
