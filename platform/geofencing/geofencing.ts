import { permissions } from '../permissions/permissions';
import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('geofencing');

/** The stand-in for a service that notices customers near a restaurant. It only asks for the location permission. */
export const geofencing = {
  start: async (publishableKey: string) => record('start', { publishableKey }),
  stop: async () => record('stop'),
  setUserId: async (id: string | null) => record('setUserId', id),
  setMetadata: async (metadata: object) => record('setMetadata', metadata),
  updateLocationOnce: async () => record('updateLocationOnce'),
  logConversion: async (conversion: { name: string; revenue?: number; metadata?: object }) =>
    record('logConversion', conversion),
  requestForegroundPermission() {
    record('requestForegroundPermission');
    return permissions.request('location');
  },
};
