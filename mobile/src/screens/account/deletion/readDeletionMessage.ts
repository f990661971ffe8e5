import { identityProviderUrl, originOf, type WebViewMessage } from '@corvane/platform';
import { z } from 'zod';
import { isTrusted } from '../../../components/webPage/isTrusted';
import { BuildConfig } from '../../../config/BuildConfig';

export enum EDeleteAccountMessageCode {
  CANCELED = 'account_deletion_cancelled',
  SUCCESS = 'account_deletion_success',
  PROCESSED = 'account_deletion_processed',
}

// A malformed half is dropped and the other half still counts.
const messageSchema = z.object({
  messageCode: z.enum(EDeleteAccountMessageCode).optional().catch(undefined),
  analytics: z
    .object({ event_name: z.string(), payload: z.record(z.string(), z.unknown()).optional() })
    .optional()
    .catch(undefined),
});

type DeleteAccountPageMessage = z.output<typeof messageSchema>;

// "null" is the origin of every page without a host, and also what a missing URL gives.
const TRUSTED_ORIGINS = [BuildConfig.DELETE_ACCOUNT_URL, identityProviderUrl(BuildConfig.AUTH0_DOMAIN)]
  .map(originOf)
  .filter((origin) => origin !== 'null');

/** Only the deletion page and the identity provider are listened to. */
export function readDeletionMessage(message: WebViewMessage): DeleteAccountPageMessage {
  if (!isTrusted(message, TRUSTED_ORIGINS)) return {};
  try {
    return messageSchema.parse(JSON.parse(message.data));
  } catch {
    return {};
  }
}
