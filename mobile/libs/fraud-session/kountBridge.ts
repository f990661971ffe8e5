import { fraudSession } from '@corvane/platform';

export enum Environment {
  test = 'test',
  prod = 'prod',
}

/** The client of a fraud prevention service. The app sends the service's session id with orders and payments. */
export const kountBridge = {
  initializeKount: (merchantId: number, environment: Environment): void =>
    void fraudSession.initialize(merchantId, environment),

  /** Resolves with null if the service fails. A payment is then sent without a session id. */
  getSessionId: (): Promise<string | null> => fraudSession.getSessionId().catch(() => null),
};
