import { deviceInfo, os } from '@corvane/platform';
import type { CoreConfig } from '../../CoreConfig';
import { createBaseQuery } from './createBaseQuery';

/** Keep this short, because the customer may be waiting. */
const TIMEOUT_MS = 3000;

/** A higher status, such as 502, usually comes from a gateway instead of the back end. */
const HIGHEST_BACK_END_STATUS = 500;

/** A connected phone doesn't prove that the back end can be reached: a public Wi-Fi may demand a login. */
export function createBackEndCheck(config: CoreConfig): () => Promise<boolean> {
  const send = createBaseQuery({ ...config, isRemoteV3Enabled: false }, undefined, { timeout: TIMEOUT_MS });
  const smallRequest = { url: '/appVersion', params: { platform: os, version: deviceInfo.version() } };
  let running: Promise<boolean> | undefined;

  async function check(): Promise<boolean> {
    const { error } = await send(smallRequest, new AbortController().signal);
    running = undefined;
    // An error such as 404 also shows that the back end responds.
    return !error || (typeof error.status === 'number' && error.status <= HIGHEST_BACK_END_STATUS);
  }
  return () => {
    // Simultaneous checks share one request.
    running ??= check();
    return running;
  };
}
