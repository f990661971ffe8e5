import { keyValueStorage } from '@corvane/platform';
import { fieldAt } from '../rules/values/isRecord';
import { ignoreErrors } from './ignoreErrors';

/** The purposes for which the app uses the customer's data, by the names that the consent service (Ketch) uses. */
export const KETCH_OPTIONS = {
  BEHAVIORAL_ADVERTISING: 'behavioral_advertising',
  ANALYTICS: 'analytics',
  ESSENTIAL_SERVICES: 'essential_services',
  PERSONALIZATION: 'personalization',
} as const;

export type ConsentPurpose = (typeof KETCH_OPTIONS)[keyof typeof KETCH_OPTIONS];
/**
 * The customer's answers about consent, by purpose. For `getConsent`, only `false` is a refusal: a purpose that is
 * missing or `null` is allowed.
 */
export type ConsentRecord = { purposes?: Partial<Record<string, boolean | null>> };

/** The storage key of the `ConsentRecord`, which is stored as JSON. */
const CONSENT_KEY = 'consent';

/**
 * The consent that the customer has given or refused since the app's start. It counts even if the device couldn't store
 * it.
 */
let latestAnswer: ConsentRecord | undefined;
/**
 * True if the app must ask the customer for consent. `undefined` until the app knows this, some time after its start.
 */
let asksForConsent: boolean | undefined;
const subscribers = new Set<() => void>();
let waitingCalls: (() => unknown)[] = [];

const notifySubscribers = () => {
  for (const notify of subscribers) notify();
};

/**
 * Call this as soon as the app knows whether it must ask for consent. Runs the calls that `withConsent` has postponed.
 */
export function setAsksForConsent(value?: boolean): void {
  asksForConsent = value;
  notifySubscribers();
  const calls = waitingCalls;
  waitingCalls = [];
  for (const call of calls) void call();
}

/**
 * Saves the customer's answer. Rejects if the device can't store it. Even then, the answer counts until the next start.
 */
export async function saveConsent(answer: ConsentRecord): Promise<void> {
  latestAnswer = answer;
  notifySubscribers();
  await keyValueStorage.setItem(CONSENT_KEY, JSON.stringify(answer));
}

/**
 * Returns whether the customer allows the purpose.
 *
 * - `true`: the customer hasn't refused it, or hasn't answered and needn't be asked.
 * - `false`: the customer has refused it, or the stored answer can't be read.
 * - `undefined`: the customer hasn't answered yet, and the app must ask or doesn't know yet whether it must.
 */
export async function getConsent(purpose: ConsentPurpose): Promise<boolean | undefined> {
  try {
    const stored = await keyValueStorage.getItem(CONSENT_KEY);
    const answer = latestAnswer ?? (stored ? JSON.parse(stored) : undefined);
    if (answer) return fieldAt(answer, 'purposes', purpose) !== false;
    return asksForConsent === false ? true : undefined;
  } catch {
    // Return false if the record can't be read, because the customer may have refused.
    return false;
  }
}

/**
 * Calls `onChange` with the result of `getConsent`, as soon as it is known and after each change. Returns a function
 * that unsubscribes.
 */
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

/**
 * Calls `start` as soon as the customer allows the purpose, which may be long after the app's start. If the customer
 * refuses later and then agrees again, calls it again. Returns a function that unsubscribes.
 */
export const startWithConsent = (purpose: ConsentPurpose, start: () => unknown): (() => void) =>
  subscribeToConsent(purpose, (isAllowed) => void (isAllowed && ignoreErrors(start)));

/**
 * Runs `call` if the customer allows the purpose, and ignores its errors. If the customer hasn't answered yet, there
 * are two cases:
 *
 * - `call` is dropped if the app must ask for consent.
 * - `call` is postponed if the app doesn't know yet whether it must ask. The promise then resolves before `call` runs.
 */
export const withConsent = (purpose: ConsentPurpose, call: () => unknown): Promise<void> =>
  ignoreErrors(async () => {
    const isAllowed = await getConsent(purpose);
    if (isAllowed) await call();
    else if (isAllowed === undefined && asksForConsent === undefined)
      waitingCalls.push(() => withConsent(purpose, call));
  });
