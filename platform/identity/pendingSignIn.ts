import { secureStorage } from '../storage/secureStorage';
import { canResumeSignIn, getInitialReturnUrl } from './browserSession';

/**
 * A sign-in whose page is open. `state` proves that the page's redirect belongs to this sign-in. `codeVerifier` is
 * needed to exchange the redirect's code for tokens. `purpose` is data that the app needs to continue after the
 * sign-in.
 */
type PendingSignIn = { state: string; codeVerifier: string; openedAt: number; purpose?: object };

const KEY = 'pendingSignIn';
const LIFETIME_MS = 10 * 60_000;

/**
 * On Android, stores a sign-in while its page is open, because the system can kill the app during this time. The page's
 * redirect then starts the app again, and the app needs this record to complete the sign-in.
 */
export const pendingSignIn = {
  async keep(signIn: PendingSignIn): Promise<void> {
    // Ignore an error, because the sign-in also works without this record if the app isn't killed.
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
 * Finds a sign-in that was interrupted because Android killed the app, and that can be completed now. Resolves with its
 * `purpose`, or with `undefined` if there is no such sign-in.
 */
export async function findInterruptedSignIn(): Promise<Pick<PendingSignIn, 'purpose'> | undefined> {
  const signIn = await pendingSignIn.read();
  const url = await getInitialReturnUrl();
  const state = new URLSearchParams(/\?([^#]*)/.exec(url ?? '')?.[1]).get('state');
  return signIn && signIn.state === state ? { purpose: signIn.purpose } : undefined;
}
