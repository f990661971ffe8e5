import { secureStorage } from '../storage/secureStorage';
import { canResumeSignIn, getInitialReturnUrl } from './browserSession';

/** `purpose` is what the app needs afterwards, such as whether the customer wanted to sign up. */
type PendingSignIn = { state: string; codeVerifier: string; openedAt: number; purpose?: object };

const KEY = 'pendingSignIn';
const LIFETIME_MS = 10 * 60_000;

/** Kept while the sign-in page is open, in case Android kills the app. */
export const pendingSignIn = {
  async keep(signIn: PendingSignIn): Promise<void> {
    // The app needs this record only if Android kills it during the sign-in.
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

/** Finds the sign-in during which Android killed the app. */
export async function findInterruptedSignIn(): Promise<Pick<PendingSignIn, 'purpose'> | undefined> {
  const signIn = await pendingSignIn.read();
  const url = await getInitialReturnUrl();
  const state = new URLSearchParams(/\?([^#]*)/.exec(url ?? '')?.[1]).get('state');
  // Android can return an earlier sign-in's URL again, which has another `state`.
  return signIn && signIn.state === state ? { purpose: signIn.purpose } : undefined;
}
