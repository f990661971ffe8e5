import { createTestStore } from '../../testing/createTestStore';
import { sandboxPerTest } from '../../testing/sandboxPerTest';
import { refreshApplicationConfig } from '../actions/configuration';
import { initialState } from '../initialState';

const server = sandboxPerTest();

afterEach(() => jest.useRealTimers());

test('the configuration is fetched again when it is too old, and loses the keys that are no longer sent', async () => {
  jest.useFakeTimers({ now: 0, advanceTimers: true });
  const { dispatch, getState, settled } = createTestStore();
  async function refreshAt(minutes: number) {
    jest.setSystemTime(minutes * 60_000);
    dispatch(refreshApplicationConfig({ platform: 'android', version: '1.0.0' }));
    await settled();
    return getState().applicationConfig;
  }
  server.answer('GET /appVersion', { UPDATE_REQUIRED: true, appLink: 'store', config: { enableOA: false } });
  server.answer('GET /appVersion', { UPDATE_REQUIRED: false });
  const defaults = initialState.applicationConfig.config;

  expect(await refreshAt(0)).toMatchObject({
    UPDATE_REQUIRED: true,
    appLink: 'store',
    config: { ...defaults, enableOA: false },
  });
  expect(await refreshAt(29.9)).toMatchObject({ UPDATE_REQUIRED: true });
  expect(await refreshAt(30.5)).toMatchObject({ UPDATE_REQUIRED: false, config: defaults });
});
