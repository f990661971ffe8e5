import { fraudSession } from '@corvane/platform';

export enum Environment {
  test = 'test',
  prod = 'prod',
}

/** Kount detects fraud. The app sends Kount's session id with orders and payments. */
export const kountBridge = {
  initializeKount: (merchantId: number, environment: Environment): void =>
    void fraudSession.initialize(merchantId, environment),

  /** Resolves with null if the service fails, so that the payment is sent anyway. */
  getSessionId: (): Promise<string | null> => fraudSession.getSessionId().catch(() => null),
};
