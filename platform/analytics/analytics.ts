import { deviceInfo } from '../device/deviceInfo';
import { recorderFor } from '../standIn/serviceCalls';

const record = recorderFor('analytics');

export const analytics = {
  logEvent: async (name: string, params?: object) => record('logEvent', name, params),
  logScreenView: async (screen: { screen_name?: string; screen_class?: string }) => record('logScreenView', screen),
  setUserProperties: async (properties: object) => record('setUserProperties', properties),
  setUserId: async (id: string | null) => record('setUserId', id),
  getAppInstanceId: async (): Promise<string | null> => deviceInfo.uniqueId().replaceAll('-', ''),
};
