import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('feedback');

/** The stand-in for a service that shows surveys and rating prompts. It only records the calls. */
export const feedback = {
  register: async (credentials: { key: string; signature: string }) => record('register', credentials),
  engage: async (event: string) => record('engage', event),
  addPersonData: async (name: string, value: unknown) => record('addPersonData', name, value),
  presentMessageCenter: async () => record('presentMessageCenter'),
};
