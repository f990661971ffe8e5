import { deviceInfo, os } from '@corvane/platform';
import type { CoreConfig } from '../../CoreConfig';
import { createBaseQuery } from './createBaseQuery';

/** How long to wait for a response from the back end. Keep this short, because the customer may be waiting, too. */
const TIMEOUT_MS = 3000;

/**
 * The highest HTTP status that counts as a response of the back end. A 502 or 503 usually comes from a gateway instead.
 */
const HIGHEST_BACK_END_STATUS = 500;

/**
 * Returns a function that resolves with true if the back end responds. A connected phone isn't enough: a public Wi-Fi
 * may demand a login.
 */
export function createBackEndCheck(config: CoreConfig): () => Promise<boolean> {
  const send = createBaseQuery({ ...config, isRemoteV3Enabled: false }, undefined, { timeout: TIMEOUT_MS });
  const smallRequest = { url: '/appVersion', params: { platform: os, version: deviceInfo.version() } };
  let running: Promise<boolean> | undefined;

  async function check(): Promise<boolean> {
    const { error } = await send(smallRequest, new AbortController().signal);
    running = undefined;
    // An error such as 404 also shows that the back end responds. But return false for a status above 500, because a
    // gateway may have sent it.
    return !error || (typeof error.status === 'number' && error.status <= HIGHEST_BACK_END_STATUS);
  }
  return () => {
    // Simultaneous checks share one request.
    running ??= check();
    return running;
  };
}
