import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';

function randomUUID(): string {
  const hex = bytesToHex(crypto.getRandomValues(new Uint8Array(16)));
  return `${hex.slice(0, 8)}-${hex.slice(8, 12)}-4${hex.slice(13, 16)}-a${hex.slice(17, 20)}-${hex.slice(20)}`;
}

/** Browsers offer these functions only to secure pages. In development, a phone may open the app over http. */
export function polyfillCrypto(): void {
  if (globalThis.isSecureContext !== false) return;
  const digest = async (_algorithm: string, data: Uint8Array) => sha256(data).buffer;
  // The app needs `randomUUID` to start, and `digest` for the sign-in.
  Object.defineProperties(crypto, { randomUUID: { value: randomUUID }, subtle: { value: { digest } } });
}
