import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('marketingCloud');

/**
 * Simulates a marketing service. The app tells this service who the customer is. Nothing is sent, but tests can check
 * the calls.
 */
export const marketingCloud = {
  setContactKey: async (contactKey: string) => record('setContactKey', contactKey),
};
