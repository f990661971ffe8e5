import { keyValueStorage } from '@corvane/platform';
import { fieldAt } from '../rules/values/isRecord';
import { ignoreErrors } from './ignoreErrors';

/** The purposes for which the app uses the customer's data, as the consent service (Ketch) names them. */
export const KETCH_OPTIONS = {
  BEHAVIORAL_ADVERTISING: 'behavioral_advertising',
  ANALYTICS: 'analytics',
  ESSENTIAL_SERVICES: 'essential_services',
  PERSONALIZATION: 'personalization',
} as const;

/** A use of the customer's data for which the app may need consent, such as "analytics". */
export type ConsentPurpose = (typeof KETCH_OPTIONS)[keyof typeof KETCH_OPTIONS];
/**
 * The customer's answers about consent, by purpose. `getConsent` treats only `false` as a refusal, not `null` or a
 * missing purpose.
 */
export type ConsentRecord = { purposes?: Partial<Record<string, boolean | null>> };

/** The storage key of the `ConsentRecord`, which is stored as JSON. */
const CONSENT_KEY = 'consent';

/**
 * The customer's latest answer about consent since the app started. Used instead of the stored answer, because storing
 * may have failed.
 */
let latestAnswer: ConsentRecord | undefined;
/**
 * True if the app must ask the customer before it uses their data, for example for analytics. `undefined` until the app
 * knows this.
 */
let asksForConsent: boolean | undefined;
const subscribers = new Set<() => void>();
let waitingCalls: (() => unknown)[] = [];

const notifySubscribers = () => {
  for (const notify of subscribers) notify();
};

/** Sets whether the app must ask for consent. Then retries the calls that `withConsent` has postponed. */
export function setAsksForConsent(value?: boolean): void {
  asksForConsent = value;
  notifySubscribers();
  const calls = waitingCalls;
  waitingCalls = [];
  for (const call of calls) void call();
}

/**
 * Saves the customer's answer. If the device can't store it, the function throws, but the answer counts until the next
 * start.
 */
export async function saveConsent(answer: ConsentRecord): Promise<void> {
  latestAnswer = answer;
  notifySubscribers();
  await keyValueStorage.setItem(CONSENT_KEY, JSON.stringify(answer));
}

/**
 * Returns whether the app may use the customer's data for `purpose`, such as analytics. Returns `undefined` if the app
 * doesn't know yet.
 */
export async function getConsent(purpose: ConsentPurpose): Promise<boolean | undefined> {
  try {
    const stored = await keyValueStorage.getItem(CONSENT_KEY);
    const answer = latestAnswer ?? (stored ? JSON.parse(stored) : undefined);
    if (answer) return fieldAt(answer, 'purposes', purpose) !== false;
    // The customer hasn't answered. Return true only if the app needs no consent. Otherwise, return `undefined`,
    // because the customer may still refuse.
    return asksForConsent === false ? true : undefined;
  } catch {
    // If the stored answer can't be read, return false, because the customer may have refused.
    return false;
  }
}

/**
 * Tells `onChange` whether the app may use the customer's data for `purpose`: as soon as this is known, and after each
 * change. Returns a function that unsubscribes.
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
 * Calls `start` as soon as `purpose` is allowed, and again if the customer refuses and then agrees. Returns a function
 * that unsubscribes.
 */
export const startWithConsent = (purpose: ConsentPurpose, start: () => unknown): (() => void) =>
  subscribeToConsent(purpose, (isAllowed) => void (isAllowed && ignoreErrors(start)));

/** Runs `call` if `purpose` is allowed, and ignores errors. */
export const withConsent = (purpose: ConsentPurpose, call: () => unknown): Promise<void> =>
  ignoreErrors(async () => {
    const isAllowed = await getConsent(purpose);
    if (isAllowed) await call();
    // Postpone `call` until the app knows whether it needs consent. If consent is needed but missing, drop `call`,
    // because a later consent covers only later calls.
    else if (isAllowed === undefined && asksForConsent === undefined)
      waitingCalls.push(() => withConsent(purpose, call));
  });
