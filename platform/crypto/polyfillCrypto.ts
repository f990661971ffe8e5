import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex } from '@noble/hashes/utils.js';

function randomUUID(): string {
  const hex = bytesToHex(crypto.getRandomValues(new Uint8Array(16)));
  return `${hex.slice(0, 8)}-${hex.slice(8, 12)}-4${hex.slice(13, 16)}-a${hex.slice(17, 20)}-${hex.slice(20)}`;
}

/**
 * Adds `crypto.randomUUID` and `crypto.subtle.digest`, which browsers only offer in a secure context. In development,
 * they are missing if another device opens the app over plain http. Without `randomUUID`, the app couldn't start.
 * Without `digest`, nobody could sign in.
 */
export function polyfillCrypto(): void {
  if (globalThis.isSecureContext !== false) return;
  const digest = async (_algorithm: string, data: Uint8Array) => sha256(data).buffer;
  Object.defineProperties(crypto, { randomUUID: { value: randomUUID }, subtle: { value: { digest } } });
}
