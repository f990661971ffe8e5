import { identityProviderUrl, originOf, type WebViewMessage } from '@corvane/platform';
import { z } from 'zod';
import { isTrusted } from '../../../components/webPage/isTrusted';
import { BuildConfig } from '../../../config/BuildConfig';

/** The account deletion page sends these codes to the app. Only `SUCCESS` signs the customer out, not `PROCESSED`. */
export enum EDeleteAccountMessageCode {
  CANCELED = 'account_deletion_cancelled',
  SUCCESS = 'account_deletion_success',
  PROCESSED = 'account_deletion_processed',
}

// The schema of the web page's messages. A malformed field becomes `undefined`, so that the other field can still be
// used.
const messageSchema = z.object({
  messageCode: z.enum(EDeleteAccountMessageCode).optional().catch(undefined),
  analytics: z
    .object({ event_name: z.string(), payload: z.record(z.string(), z.unknown()).optional() })
    .optional()
    .catch(undefined),
});

type DeleteAccountPageMessage = z.output<typeof messageSchema>;

const TRUSTED_ORIGINS = [BuildConfig.DELETE_ACCOUNT_URL, identityProviderUrl(BuildConfig.AUTH0_DOMAIN)]
  .map(originOf)
  // If a URL isn't configured, `originOf` returns the string "null". Leave this string out. Otherwise, the app would
  // also trust pages with `data:` URLs, because their origin is "null", too.
  .filter((origin) => origin !== 'null');

/**
 * Reads a message of the web page that deletes the account. Returns an empty object for a malformed or untrusted
 * message.
 */
export function readDeletionMessage(message: WebViewMessage): DeleteAccountPageMessage {
  if (!isTrusted(message, TRUSTED_ORIGINS)) return {};
  try {
    return messageSchema.parse(JSON.parse(message.data));
  } catch {
    return {};
  }
}
