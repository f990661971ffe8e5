import { randomUuid } from '../crypto/randomUuid';
import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('fraudSession');

/** Simulates a fraud prevention service. Creates the random session id that the app sends with a payment. */
export const fraudSession = {
  initialize: (merchantId: number, environment: 'test' | 'prod') => record('initialize', merchantId, environment),
  async getSessionId(): Promise<string> {
    record('getSessionId');
    return randomUuid();
  },
};
