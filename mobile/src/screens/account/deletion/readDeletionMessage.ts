import { identityProviderUrl, originOf, type WebViewMessage } from '@corvane/platform';
import { z } from 'zod';
import { isTrusted } from '../../../components/webPage/isTrusted';
import { BuildConfig } from '../../../config/BuildConfig';

/** The codes by which the web page that deletes the account tells the app what has happened. */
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

// For a URL without a host, such as an empty one, `originOf` returns the string "null", which must not count as
// trusted.
const TRUSTED_ORIGINS = [BuildConfig.DELETE_ACCOUNT_URL, identityProviderUrl(BuildConfig.AUTH0_DOMAIN)]
  .map(originOf)
  .filter((origin) => origin !== 'null');

/**
 * Reads a message of the web page that deletes the account. Returns an empty object if the message is malformed or
 * comes from a site that isn't trusted.
 */
export function readDeletionMessage(message: WebViewMessage): DeleteAccountPageMessage {
  if (!isTrusted(message, TRUSTED_ORIGINS)) return {};
  try {
    return messageSchema.parse(JSON.parse(message.data));
  } catch {
    return {};
  }
}
