import { randomUuid } from '../crypto/randomUuid';
import { recorderFor } from '../standIn/serviceCalls';

const record = recorderFor('fraudSession');

export const fraudSession = {
  initialize: (merchantId: number, environment: 'test' | 'prod') => record('initialize', merchantId, environment),
  async getSessionId(): Promise<string> {
    record('getSessionId');
    return randomUuid();
  },
};
