import { randomUuid } from '../crypto/randomUuid';
import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('fraudSession');

/** Simulates a fraud prevention service. Creates random session ids, which the app sends with payments, for example. */
export const fraudSession = {
  initialize: (merchantId: number, environment: 'test' | 'prod') => record('initialize', merchantId, environment),
  async getSessionId(): Promise<string> {
    record('getSessionId');
    return randomUuid();
  },
};
