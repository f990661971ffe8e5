import type { CoreConfig } from '../../CoreConfig';
import type { AppVersion } from '../../domain/records/applicationConfig';
import { asFamily } from '../client/asFamily';
import type { RootApi } from '../client/createRootApi';

export function createApplicationConfigApi(api: RootApi, config: CoreConfig) {
  const injected = api.injectEndpoints({
    endpoints: (build) => ({
      getAppVersion: build.query<AppVersion, { version: string; platform: 'android' | 'ios' }>({
        query: ({ version, platform }) => ({ url: '/appVersion', params: { version, platform } }),
        extraOptions: { canUseV3: config.use_V3 },
      }),
    }),
  });
  return asFamily(injected);
}
