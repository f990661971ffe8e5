import { identityProviderUrl, originOf, type WebViewMessage } from '@corvane/platform';
import { z } from 'zod';
import { isTrusted } from '../../../components/webPage/isTrusted';
import { BuildConfig } from '../../../config/BuildConfig';

/** Only `SUCCESS` signs the customer out, not `PROCESSED`. */
export enum EDeleteAccountMessageCode {
  CANCELED = 'account_deletion_cancelled',
  SUCCESS = 'account_deletion_success',
  PROCESSED = 'account_deletion_processed',
}

// A malformed field becomes `undefined`, so the other field can still be used.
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
  // `originOf` returns "null" for a missing URL. Untrusted pages with `data:` URLs have the same origin.
  .filter((origin) => origin !== 'null');

export function readDeletionMessage(message: WebViewMessage): DeleteAccountPageMessage {
  if (!isTrusted(message, TRUSTED_ORIGINS)) return {};
  try {
    return messageSchema.parse(JSON.parse(message.data));
  } catch {
    return {};
  }
}
