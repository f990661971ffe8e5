import { deviceInfo, os } from '@corvane/platform';
import type { CoreConfig } from '../../CoreConfig';
import { createBaseQuery } from './createBaseQuery';

/**
 * The timeout of the check, in milliseconds. It is short, because the check runs only after the request for a token has
 * failed, and the customer has already waited for that.
 */
const TIMEOUT_MS = 3000;

/**
 * The highest status that the back end itself sends. Higher ones come from a gateway that can't reach the back end, or
 * from a public Wi-Fi that demands a login (511).
 */
const HIGHEST_BACK_END_STATUS = 500;

/**
 * Returns a function that resolves with true if the back end responds. The phone's connection state doesn't tell this:
 * the signal may be too weak, or a public Wi-Fi may respond with its login page. Simultaneous checks share one request.
 */
export function createBackEndCheck(config: CoreConfig): () => Promise<boolean> {
  const send = createBaseQuery({ ...config, isRemoteV3Enabled: false }, undefined, { timeout: TIMEOUT_MS });
  const smallRequest = { url: '/appVersion', params: { platform: os, version: deviceInfo.version() } };
  let running: Promise<boolean> | undefined;

  async function check(): Promise<boolean> {
    const { error } = await send(smallRequest, new AbortController().signal);
    running = undefined;
    // A 4xx or a 500 also proves that the back end is reachable.
    return !error || (typeof error.status === 'number' && error.status <= HIGHEST_BACK_END_STATUS);
  }
  return () => {
    running ??= check();
    return running;
  };
}
