import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('marketingCloud');

/** The stand-in for a marketing service. It sends nothing, but tests can check the calls. */
export const marketingCloud = {
  setContactKey: async (contactKey: string) => record('setContactKey', contactKey),
};
