import { createDecipheriv, createHash } from 'node:crypto';
import { Refusal } from '../http/Refusal';

/**
 * Must equal the app's build value `CRYPTO_KEY`. The app encrypts customers' names with this value before it sends them
 * to this check.
 */
const PASSPHRASE = 'sandbox';

const BARRED_WORDS = ['darn', 'heck'];

/**
 * Decrypts a name from the app. The first 16 bytes are OpenSSL's marker and the salt, and the encrypted name follows.
 */
function decrypt(base64: string): string {
  const bytes = Buffer.from(base64, 'base64');
  const secret = Buffer.concat([Buffer.from(PASSPHRASE), bytes.subarray(8, 16)]);
  let derived = Buffer.alloc(0);
  while (derived.length < 48) {
    derived = Buffer.concat([derived, createHash('md5').update(derived.subarray(-16)).update(secret).digest()]);
  }
  try {
    const decipher = createDecipheriv('aes-256-cbc', derived.subarray(0, 32), derived.subarray(32));
    return Buffer.concat([decipher.update(bytes.subarray(16)), decipher.final()]).toString();
  } catch {
    throw new Refusal(400, 'INVALID_REQUEST', 'The name is not encrypted with the key of the build');
  }
}

/** True if a customer's name contains no forbidden word. The app sends the name encrypted. */
export const isNameAllowed = (encryptedName: string): boolean =>
  decrypt(encryptedName)
    .split(' ')
    .every((word) => !BARRED_WORDS.includes(word));
