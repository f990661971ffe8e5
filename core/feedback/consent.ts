import { keyValueStorage } from '@corvane/platform';
import { fieldAt } from '../rules/values/isRecord';
import { quietly } from './quietly';

export const KETCH_OPTIONS = {
  BEHAVIORAL_ADVERTISING: 'behavioral_advertising',
  ANALYTICS: 'analytics',
  ESSENTIAL_SERVICES: 'essential_services',
  PERSONALIZATION: 'personalization',
} as const;

export type ConsentPurpose = (typeof KETCH_OPTIONS)[keyof typeof KETCH_OPTIONS];
export type ConsentRecord = { purposes?: Partial<Record<string, boolean | null>> };

/** Where the device keeps the `ConsentRecord`, as JSON. */
export const CONSENT_KEY = 'consent';

/** Read afresh every time. Only a stored `false` refuses; rejects when the record cannot be read. */
export async function readConsent(purpose: ConsentPurpose): Promise<boolean> {
  const text = await keyValueStorage.getItem(CONSENT_KEY);
  return !text || fieldAt(JSON.parse(text), 'purposes', purpose) !== false;
}

/** A record that cannot be read counts as an answer: a refusal. */
export const hasAnsweredConsent = (): Promise<boolean> =>
  keyValueStorage.getItem(CONSENT_KEY).then(Boolean, () => true);

/** Never rejects: a record that cannot be read counts as a refusal. */
export const getConsent = (purpose: ConsentPurpose): Promise<boolean> => readConsent(purpose).catch(() => false);

/** Calls a service only when the customer allows the purpose, and drops its failure. */
export const withConsent = (purpose: ConsentPurpose, call: () => unknown): Promise<void> =>
  quietly(async () => {
    if (await getConsent(purpose)) await call();
  });
