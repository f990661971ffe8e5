import { IdentityError, WINDOW_BLOCKED } from './IdentityError';

const POLL_MS = 100;
const SIGN_OUT_LIMIT_MS = 5000;

/** Where the identity provider redirects. */
export const getReturnUrl = (): string => `${location.origin}/signed-in.html`;

/** After a reload, the app has no access to the sign-in window. */
export const canResumeSignIn = false;
/** Only Android can return to a killed app. */
export const getInitialReturnUrl = async (): Promise<string | undefined> => undefined;

function addressOf(page: Window): string {
  try {
    return page.location.href;
  } catch {
    return ''; // The window still shows the provider's site, and the browser hides the URL of another site.
  }
}

async function waitForReturn(page: Window, limitMs: number): Promise<string | undefined> {
  for (let waited = 0; !page.closed && waited < limitMs; waited += POLL_MS) {
    const address = addressOf(page);
    if (address.startsWith(getReturnUrl())) return address;
    await new Promise((resolve) => setTimeout(resolve, POLL_MS));
  }
  return undefined;
}

/** Call this before any `await` in a press handler, or browsers may block the window. */
const openWindow = () => window.open('', '_blank', 'popup,width=420,height=720');

async function visit(page: Window, findAddress: () => Promise<string>, limitMs: number): Promise<string | undefined> {
  try {
    page.location.replace(await findAddress());
    return await waitForReturn(page, limitMs);
  } finally {
    page.close();
  }
}

let signInPage: Window | null = null;

/** Resolves with the redirect's URL, or with `undefined` if the customer closes the window. */
export async function openSignInPage(findAddress: () => Promise<string>): Promise<string | undefined> {
  signInPage = openWindow();
  if (!signInPage) throw new IdentityError(WINDOW_BLOCKED, 'The browser blocked the sign-in window');
  return visit(signInPage, findAddress, Number.POSITIVE_INFINITY);
}

/** Call this in a press handler, because browsers may ignore `focus()` without a press. */
export const returnToSignInPage = (): void => signInPage?.focus();

/** Not in an iframe: many browsers block its cookies, which the sign-out needs. */
export async function openSignOutPage(findAddress: () => Promise<string>): Promise<void> {
  // After a 401, there may be no recent press, and Safari would ask the customer to allow the window.
  const canOpen = navigator.onLine && navigator.userActivation?.isActive !== false;
  const page = canOpen && openWindow();
  // If the provider's session stays open, it does no harm, because each sign-in asks for the password.
  if (page) await visit(page, findAddress, SIGN_OUT_LIMIT_MS);
}
