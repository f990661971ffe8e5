import type { CoreConfig } from '../../CoreConfig';
import type { AppVersion } from '../../domain/records/applicationConfig';
import type { RootApi } from '../client/createRootApi';
import { injectFamily } from '../client/injectFamily';

export function createApplicationConfigApi(api: RootApi, config: CoreConfig) {
  return injectFamily(api, (build) => ({
    getAppVersion: build.query<AppVersion, { version: string; platform: 'android' | 'ios' }>({
      query: ({ version, platform }) => ({ url: '/appVersion', params: { version, platform } }),
      extraOptions: { canUseV3: config.use_V3 },
    }),
  }));
}
