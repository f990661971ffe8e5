import { randomUuid } from '../crypto/randomUuid';
import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('fraudSession');

/** The stand-in for a fraud prevention service, whose session ids the app sends with payments. */
export const fraudSession = {
  initialize: (merchantId: number, environment: 'test' | 'prod') => record('initialize', merchantId, environment),
  async getSessionId(): Promise<string> {
    record('getSessionId');
    return randomUuid();
  },
};
