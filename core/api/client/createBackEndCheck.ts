import { deviceInfo, os } from '@corvane/platform';
import type { CoreConfig } from '../../CoreConfig';
import { createBaseQuery } from './createBaseQuery';

/** The customer has waited for a token before this begins. */
const PATIENCE_MS = 3000;

/** From here on, a gateway says that it can't reach the back end, or a hotel's network that nobody has logged in. */
const LOWEST_STATUS_OF_OTHERS = 501;

/**
 * Gives the function that finds out whether the back end answers just now. That the phone is connected doesn't tell: in a
 * dead spot nothing answers, and in a hotel only its login page. Calls that ask together share one answer.
 */
export function createBackEndCheck(config: CoreConfig): () => Promise<boolean> {
  const send = createBaseQuery({ ...config, isRemoteV3Enabled: false }, undefined, { timeout: PATIENCE_MS });
  const smallRequest = { url: '/appVersion', params: { platform: os, version: deviceInfo.version() } };
  let underWay: Promise<boolean> | undefined;

  async function check(): Promise<boolean> {
    const { error } = await send(smallRequest, new AbortController().signal);
    underWay = undefined;
    // Whoever refuses has answered.
    return !error || (typeof error.status === 'number' && error.status < LOWEST_STATUS_OF_OTHERS);
  }
  return () => {
    underWay ??= check();
    return underWay;
  };
}
