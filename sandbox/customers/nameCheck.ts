import { createDecipheriv, createHash } from 'node:crypto';
import { Refusal } from '../http/Refusal';

/** Must equal the app's build value `CRYPTO_KEY`, with which the app encrypts customers' names. */
const PASSPHRASE = 'sandbox';

const BARRED_WORDS = ['darn', 'heck'];

/** The first 16 bytes are OpenSSL's marker and the salt, and the encrypted name follows. */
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

export const isNameAllowed = (encryptedName: string): boolean =>
  decrypt(encryptedName)
    .split(' ')
    .every((word) => !BARRED_WORDS.includes(word));
