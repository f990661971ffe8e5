import { secureStorage } from '../storage/secureStorage';
import { canResumeSignIn, getInitialReturnUrl } from './browserSession';

/**
 * A sign-in that isn't completed yet. `purpose` is data that the app needs afterwards, such as whether the customer
 * wanted to sign up.
 */
type PendingSignIn = { state: string; codeVerifier: string; openedAt: number; purpose?: object };

const KEY = 'pendingSignIn';
const LIFETIME_MS = 10 * 60_000;

/**
 * Stores a sign-in while its page is open. If Android kills the app during this time, the app can still complete the
 * sign-in.
 */
export const pendingSignIn = {
  async keep(signIn: PendingSignIn): Promise<void> {
    // Ignore a failed write. The app needs this record only if Android kills the app during the sign-in.
    if (canResumeSignIn) await secureStorage.setItem(KEY, JSON.stringify(signIn)).catch(() => undefined);
  },

  async read(): Promise<PendingSignIn | undefined> {
    const text = canResumeSignIn && (await secureStorage.getItem(KEY));
    const signIn: PendingSignIn | undefined = text ? JSON.parse(text) : undefined;
    if (!signIn || Math.abs(Date.now() - signIn.openedAt) < LIFETIME_MS) return signIn;
    await pendingSignIn.forget();
    return undefined;
  },

  async forget(): Promise<void> {
    if (canResumeSignIn) await secureStorage.removeItem(KEY);
  },
};

/**
 * Finds the sign-in during which Android killed the app. Resolves with its `purpose` (see `PendingSignIn`), or with
 * `undefined` if there is no sign-in to complete.
 */
export async function findInterruptedSignIn(): Promise<Pick<PendingSignIn, 'purpose'> | undefined> {
  const signIn = await pendingSignIn.read();
  const url = await getInitialReturnUrl();
  const state = new URLSearchParams(/\?([^#]*)/.exec(url ?? '')?.[1]).get('state');
  // Check that the URL contains this sign-in's random `state`. Android can return an earlier sign-in's URL again.
  return signIn && signIn.state === state ? { purpose: signIn.purpose } : undefined;
}
