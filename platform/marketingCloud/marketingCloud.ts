import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('marketingCloud');

/** The stand-in for a marketing service that is told who the customer is. It sends nothing. */
export const marketingCloud = {
  setContactKey: async (contactKey: string) => record('setContactKey', contactKey),
};
