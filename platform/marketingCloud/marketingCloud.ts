import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('marketingCloud');

/** The stand-in for a marketing service. It only records the calls, so that tests can check them. */
export const marketingCloud = {
  setContactKey: async (contactKey: string) => record('setContactKey', contactKey),
};
