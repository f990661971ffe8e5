import { recorderFor } from '../standIn/serviceCalls';

const record = recorderFor('marketingCloud');

export const marketingCloud = {
  setContactKey: async (contactKey: string) => record('setContactKey', contactKey),
};
