import { keyValueStorage } from '@corvane/platform';
import { fieldAt } from '../rules/values/isRecord';
import { ignoreErrors } from './ignoreErrors';

/** The purposes of data use, as the consent service (Ketch) names them. */
export const KETCH_OPTIONS = {
  BEHAVIORAL_ADVERTISING: 'behavioral_advertising',
  ANALYTICS: 'analytics',
  ESSENTIAL_SERVICES: 'essential_services',
  PERSONALIZATION: 'personalization',
} as const;

export type ConsentPurpose = (typeof KETCH_OPTIONS)[keyof typeof KETCH_OPTIONS];
/** Only `false` is a refusal, not `null` or a missing purpose. */
export type ConsentRecord = { purposes?: Partial<Record<string, boolean | null>> };

const CONSENT_KEY = 'consent';

/** Used instead of the stored answer, because storing may have failed. */
let latestAnswer: ConsentRecord | undefined;
/** `undefined` until the app knows whether it must ask the customer. */
let asksForConsent: boolean | undefined;
const subscribers = new Set<() => void>();
let waitingCalls: (() => unknown)[] = [];

const notifySubscribers = () => {
  for (const notify of subscribers) notify();
};

/** Also retries the calls that `withConsent` has postponed. */
export function setAsksForConsent(value?: boolean): void {
  asksForConsent = value;
  notifySubscribers();
  const calls = waitingCalls;
  waitingCalls = [];
  for (const call of calls) void call();
}

/** Throws if the device can't store the answer, which then counts until the next start. */
export async function saveConsent(answer: ConsentRecord): Promise<void> {
  latestAnswer = answer;
  notifySubscribers();
  await keyValueStorage.setItem(CONSENT_KEY, JSON.stringify(answer));
}

/** Resolves with `undefined` if the app doesn't know yet whether the purpose is allowed. */
export async function getConsent(purpose: ConsentPurpose): Promise<boolean | undefined> {
  try {
    const stored = await keyValueStorage.getItem(CONSENT_KEY);
    const answer = latestAnswer ?? (stored ? JSON.parse(stored) : undefined);
    if (answer) return fieldAt(answer, 'purposes', purpose) !== false;
    // Without an answer, return true only if the app needs no consent, because the customer may still refuse.
    return asksForConsent === false ? true : undefined;
  } catch {
    // If the stored answer can't be read, the customer may have refused.
    return false;
  }
}

/** Calls `onChange` as soon as the answer is known, and after each change. Returns a function that unsubscribes. */
export function subscribeToConsent(purpose: ConsentPurpose, onChange: (isAllowed?: boolean) => void): () => void {
  let wasAllowed: boolean | undefined;
  async function notify() {
    const isAllowed = await getConsent(purpose);
    if (isAllowed === wasAllowed || !subscribers.has(notify)) return;
    wasAllowed = isAllowed;
    onChange(isAllowed);
  }
  subscribers.add(notify);
  void notify();
  return () => void subscribers.delete(notify);
}

/** Calls `start` again if the customer refuses and then agrees. Returns a function that unsubscribes. */
export const startWithConsent = (purpose: ConsentPurpose, start: () => unknown): (() => void) =>
  subscribeToConsent(purpose, (isAllowed) => void (isAllowed && ignoreErrors(start)));

/** Runs `call` if `purpose` is allowed, and ignores errors. */
export const withConsent = (purpose: ConsentPurpose, call: () => unknown): Promise<void> =>
  ignoreErrors(async () => {
    const isAllowed = await getConsent(purpose);
    if (isAllowed) await call();
    // Postpone `call` only until the app knows whether it needs consent. A later consent covers only later calls.
    else if (isAllowed === undefined && asksForConsent === undefined)
      waitingCalls.push(() => withConsent(purpose, call));
  });
