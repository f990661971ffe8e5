import { IdentityError, WINDOW_BLOCKED } from './IdentityError';

const POLL_MS = 100;
const SIGN_OUT_LIMIT_MS = 5000;

/** Returns the URL to which the identity provider redirects after the sign-in or the sign-out. */
export const getReturnUrl = (): string => `${location.origin}/signed-in.html`;

/** Always false: after a reload, the app has no access to the sign-in window, and can't complete the sign-in. */
export const canResumeSignIn = false;
/**
 * Always `undefined` in browsers. On Android, resolves with the identity provider's redirect URL if this URL has
 * started the app.
 */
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

/** Opens an empty window. Call this before any `await` in a press handler, or browsers may block the window. */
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

/**
 * Opens the provider's sign-in page in a window. Resolves with the redirect's URL, or with `undefined` if the customer
 * closes the window.
 */
export async function openSignInPage(findAddress: () => Promise<string>): Promise<string | undefined> {
  signInPage = openWindow();
  if (!signInPage) throw new IdentityError(WINDOW_BLOCKED, 'The browser blocked the sign-in window');
  return visit(signInPage, findAddress, Number.POSITIVE_INFINITY);
}

/**
 * Brings the sign-in window to the front if it is still open. Call this in a press handler, because browsers may ignore
 * `focus()` without a press.
 */
export const returnToSignInPage = (): void => signInPage?.focus();

/**
 * Opens the provider's sign-out page in a window. Don't use an iframe: many browsers block its cookies, which the
 * sign-out needs.
 */
export async function openSignOutPage(findAddress: () => Promise<string>): Promise<void> {
  // A sign-out after a 401 may happen without a recent press. Then open no window, because Safari would ask the
  // customer to allow it.
  const canOpen = navigator.onLine && navigator.userActivation?.isActive !== false;
  const page = canOpen && openWindow();
  // If no window was opened, the provider's session stays open. That is acceptable, because each sign-in asks for the
  // password.
  if (page) await visit(page, findAddress, SIGN_OUT_LIMIT_MS);
}
