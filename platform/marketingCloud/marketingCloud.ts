import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('marketingCloud');

export const marketingCloud = {
  setContactKey: async (contactKey: string) => record('setContactKey', contactKey),
};
