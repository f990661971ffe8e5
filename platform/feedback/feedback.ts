import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('feedback');

/** In-app surveys and rating prompts. */
export const feedback = {
  register: async (credentials: { key: string; signature: string }) => record('register', credentials),
  engage: async (event: string) => record('engage', event),
  addPersonData: async (name: string, value: unknown) => record('addPersonData', name, value),
  presentMessageCenter: async () => record('presentMessageCenter'),
};
