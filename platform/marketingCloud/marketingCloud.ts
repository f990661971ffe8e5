import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('marketingCloud');

/**
 * Simulates a marketing service, which the app tells who the customer is. Sends nothing, but tests can check the calls.
 */
export const marketingCloud = {
  setContactKey: async (contactKey: string) => record('setContactKey', contactKey),
};
