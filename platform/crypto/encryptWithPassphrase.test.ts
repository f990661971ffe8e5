import { encryptWithPassphrase } from './encryptWithPassphrase';

jest.mock('expo-crypto', () => ({ getRandomBytes: () => Uint8Array.of(1, 2, 3, 4, 5, 6, 7, 8) }));

test('encrypts like `openssl enc -aes-256-cbc -md md5`', () => {
  expect(encryptWithPassphrase('Zoë Müller', 'open sesame')).toBe('U2FsdGVkX18BAgMEBQYHCPV1nlgIwYPU9j6/bHdUcSI=');
});
