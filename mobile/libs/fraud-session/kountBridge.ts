import { fraudSession } from '@corvane/platform';

export enum Environment {
  test = 'test',
  prod = 'prod',
}

/** The fraud prevention's device session. */
export const kountBridge = {
  initializeKount: (merchantId: number, environment: Environment): void =>
    void fraudSession.initialize(merchantId, environment),

  /** Null when the service fails: a payment goes ahead without it. */
  getSessionId: (): Promise<string | null> => fraudSession.getSessionId().catch(() => null),
};
