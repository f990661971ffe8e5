import { cbc } from '@noble/ciphers/aes.js';
import { md5 } from '@noble/hashes/legacy.js';
import { concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { getRandomBytes } from 'expo-crypto';

/** AES-256-CBC in OpenSSL's salted format, as Base64. The key is derived with MD5, because the back end requires it. */
export function encryptWithPassphrase(text: string, passphrase: string): string {
  const salt = getRandomBytes(8);
  const secret = concatBytes(utf8ToBytes(passphrase), salt);
  const keyStart = md5(secret);
  const keyEnd = md5(concatBytes(keyStart, secret));
  const iv = md5(concatBytes(keyEnd, secret));
  const cipherText = cbc(concatBytes(keyStart, keyEnd), iv).encrypt(utf8ToBytes(text));
  return btoa(String.fromCharCode(...concatBytes(utf8ToBytes('Salted__'), salt, cipherText)));
}
