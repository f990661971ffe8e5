import { keyValueStorage } from '@corvane/platform';
import { fieldAt } from '../rules/values/isRecord';
import { ignoreErrors } from './ignoreErrors';

export const KETCH_OPTIONS = {
  BEHAVIORAL_ADVERTISING: 'behavioral_advertising',
  ANALYTICS: 'analytics',
  ESSENTIAL_SERVICES: 'essential_services',
  PERSONALIZATION: 'personalization',
} as const;

export type ConsentPurpose = (typeof KETCH_OPTIONS)[keyof typeof KETCH_OPTIONS];
export type ConsentRecord = { purposes?: Partial<Record<string, boolean | null>> };

/** Where the device keeps the `ConsentRecord`, as JSON. */
const CONSENT_KEY = 'consent';

/** The answer given in this run, which counts also when the device could not store it. */
let latest: ConsentRecord | undefined;
/** Not every region and brand asks. The app learns some time after its start whether this one does. */
let isAsked: boolean | undefined;
const followers = new Set<() => void>();
let waitingCalls: (() => unknown)[] = [];

const tellFollowers = () => {
  for (const follow of followers) follow();
};

export function setAsksForConsent(isAskedHere?: boolean): void {
  isAsked = isAskedHere;
  tellFollowers();
  const calls = waitingCalls;
  waitingCalls = [];
  for (const call of calls) void call();
}

/** Rejects when the device cannot store the answer, which holds all the same until the next start. */
export async function saveConsent(answer: ConsentRecord): Promise<void> {
  latest = answer;
  tellFollowers();
  await keyValueStorage.setItem(CONSENT_KEY, JSON.stringify(answer));
}

/** Whether the customer allows the purpose. It is absent while they are still to be asked, or may be. */
export async function getConsent(purpose: ConsentPurpose): Promise<boolean | undefined> {
  try {
    const text = await keyValueStorage.getItem(CONSENT_KEY);
    const answer = latest ?? (text ? JSON.parse(text) : undefined);
    if (answer) return fieldAt(answer, 'purposes', purpose) !== false;
    return isAsked === false ? true : undefined;
  } catch {
    // A record that cannot be read may hold a refusal.
    return false;
  }
}

/** Tells whether the customer allows the purpose, as it changes, until the returned function is called. */
export function subscribeToConsent(purpose: ConsentPurpose, tell: (isAllowed?: boolean) => void): () => void {
  let known: boolean | undefined;
  async function follow() {
    const isAllowed = await getConsent(purpose);
    if (isAllowed === known || !followers.has(follow)) return;
    known = isAllowed;
    tell(isAllowed);
  }
  followers.add(follow);
  void follow();
  return () => void followers.delete(follow);
}

/** Starts a service as soon as the customer allows the purpose, which may be long after the start. */
export const startWithConsent = (purpose: ConsentPurpose, start: () => unknown): (() => void) =>
  subscribeToConsent(purpose, (isAllowed) => void (isAllowed && ignoreErrors(start)));

/**
 * Calls a service only when the customer allows the purpose, and drops its failure. A call that comes before it is
 * known whether the customer will be asked waits for that, without holding the caller up.
 */
export const withConsent = (purpose: ConsentPurpose, call: () => unknown): Promise<void> =>
  ignoreErrors(async () => {
    const isAllowed = await getConsent(purpose);
    if (isAllowed) await call();
    else if (isAllowed === undefined && isAsked === undefined) waitingCalls.push(() => withConsent(purpose, call));
  });
