import { secureStorage } from '../storage/secureStorage';
import { getInitialReturnUrl, pageOutlivesApp } from './browserSession';

/** What the provider's answer is checked and exchanged with, and what the customer wanted to sign in for. */
type PendingSignIn = { state: string; codeVerifier: string; openedAt: number; purpose?: object };

const KEY = 'waitingSignIn';
const LIFETIME_MS = 10 * 60_000;

/**
 * Android can end the app while the sign-in page is open in the browser. The page's return then starts the app anew, which
 * finds here what it needs to finish the sign-in.
 */
export const pendingSignIn = {
  async keep(signIn: PendingSignIn): Promise<void> {
    // A phone that can't store it can still sign the customer in.
    if (pageOutlivesApp) await secureStorage.setItem(KEY, JSON.stringify(signIn)).catch(() => undefined);
  },

  async read(): Promise<PendingSignIn | undefined> {
    const text = pageOutlivesApp && (await secureStorage.getItem(KEY));
    const signIn: PendingSignIn | undefined = text ? JSON.parse(text) : undefined;
    if (!signIn || Math.abs(Date.now() - signIn.openedAt) < LIFETIME_MS) return signIn;
    await pendingSignIn.forget();
    return undefined;
  },

  async forget(): Promise<void> {
    if (pageOutlivesApp) await secureStorage.removeItem(KEY);
  },
};

/** Gives the sign-in whose return has started the app. Any other return leads nowhere. */
export async function findInterruptedSignIn(): Promise<Pick<PendingSignIn, 'purpose'> | undefined> {
  const signIn = await pendingSignIn.read();
  const url = await getInitialReturnUrl();
  const state = new URLSearchParams(/\?([^#]*)/.exec(url ?? '')?.[1]).get('state');
  return signIn && signIn.state === state ? { purpose: signIn.purpose } : undefined;
}
