/*
 * Passes each event, screen view and user property to a shared call recorder instead of a service.
 * The methods are async, so callers can await them.
 */
import { deviceInfo } from '../device/deviceInfo';
import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('analytics');

/** A stand-in, which sends nothing. Tests can check the calls. */
export const analytics = {
  logEvent: async (name: string, params?: object) => record('logEvent', name, params),
  logScreenView: async (screen: { screen_name?: string; screen_class?: string }) => record('logScreenView', screen),
  setUserProperties: async (properties: object) => record('setUserProperties', properties),
  setUserId: async (id: string | null) => record('setUserId', id),
  // Isn't recorded. The id is the device's unique id without hyphens.
  getAppInstanceId: async (): Promise<string | null> => deviceInfo.uniqueId().replaceAll('-', ''),
};
