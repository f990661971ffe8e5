import { secureStorage } from '../storage/secureStorage';
import { outlivesApp, returnAtStart } from './browserSession';

/** What the provider's answer is checked and exchanged with, and what the customer wanted to sign in for. */
type WaitingSignIn = { state: string; codeVerifier: string; openedAt: number; purpose?: object };

const KEY = 'waitingSignIn';
const LIFETIME_MS = 10 * 60_000;

/**
 * Android can end the app while the sign-in page is open in the browser. The page's return then starts the app anew, which
 * finds here what it needs to finish the sign-in.
 */
export const waitingSignIn = {
  async keep(signIn: WaitingSignIn): Promise<void> {
    // A phone that can't store it can still sign the customer in.
    if (outlivesApp) await secureStorage.setItem(KEY, JSON.stringify(signIn)).catch(() => undefined);
  },

  async read(): Promise<WaitingSignIn | undefined> {
    const text = outlivesApp && (await secureStorage.getItem(KEY));
    const signIn: WaitingSignIn | undefined = text ? JSON.parse(text) : undefined;
    if (!signIn || Math.abs(Date.now() - signIn.openedAt) < LIFETIME_MS) return signIn;
    await waitingSignIn.forget();
    return undefined;
  },

  async forget(): Promise<void> {
    if (outlivesApp) await secureStorage.removeItem(KEY);
  },
};

/** Gives the sign-in whose return has started the app. Any other return leads nowhere. */
export async function interruptedSignIn(): Promise<Pick<WaitingSignIn, 'purpose'> | undefined> {
  const signIn = await waitingSignIn.read();
  const url = await returnAtStart();
  const state = new URLSearchParams(/\?([^#]*)/.exec(url ?? '')?.[1]).get('state');
  return signIn && signIn.state === state ? { purpose: signIn.purpose } : undefined;
}
