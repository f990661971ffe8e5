import { randomUuid } from '../crypto/randomUuid';
import { createCallRecorder } from '../standIn/serviceCalls';

const record = createCallRecorder('fraudSession');

/** The stand-in for the service that checks payments for fraud. */
export const fraudSession = {
  initialize: (merchantId: number, environment: 'test' | 'prod') => record('initialize', merchantId, environment),
  async getSessionId(): Promise<string> {
    record('getSessionId');
    return randomUuid();
  },
};
