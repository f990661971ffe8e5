import { createHash } from 'node:crypto';
import { polyfillCrypto } from './polyfillCrypto';

test('a page that was loaded over plain http can create ids and digests', async () => {
  jest.replaceProperty(globalThis, 'crypto', { getRandomValues: crypto.getRandomValues.bind(crypto) } as Crypto);
  Object.assign(globalThis, { isSecureContext: false });
  polyfillCrypto();

  expect(crypto.randomUUID()).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  const digest = await crypto.subtle.digest('SHA-256', new TextEncoder().encode('verifier'));
  expect(Buffer.from(digest)).toEqual(createHash('sha256').update('verifier').digest());
});
