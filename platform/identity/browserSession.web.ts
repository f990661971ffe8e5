import { IdentityError, WINDOW_BLOCKED } from './IdentityError';

const POLL_MS = 100;
const SIGN_OUT_LIMIT_MS = 5000;

export const getReturnUrl = (): string => `${location.origin}/signed-in.html`;

/** The page hands its return to the window that has opened it, or to nobody. */
export const pageOutlivesApp = false;
export const getInitialReturnUrl = async (): Promise<string | undefined> => undefined;

function addressOf(page: Window): string {
  try {
    return page.location.href;
  } catch {
    return ''; // Still on the provider's site, whose address the browser hides.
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

/** Opens empty and at once: browsers block a window that opens later than the customer's press. */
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

/** Shows the provider's page until it leads to `returnUrl`. Gives that address, or nothing when the page was closed. */
export async function openSignInPage(findAddress: () => Promise<string>): Promise<string | undefined> {
  signInPage = openWindow();
  if (!signInPage) throw new IdentityError(WINDOW_BLOCKED, 'The browser blocked the sign-in window');
  return visit(signInPage, findAddress, Number.POSITIVE_INFINITY);
}

/** The page is a window or a tab of its own, which can be left without closing it. Call this within a press. */
export const returnToSignInPage = (): void => signInPage?.focus();

/** Needs a window as well, because most browsers keep the provider's cookies from a frame. */
export async function openSignOutPage(findAddress: () => Promise<string>): Promise<void> {
  // Without a press, Safari would ask the customer whether this site may open windows.
  const canOpen = navigator.onLine && navigator.userActivation?.isActive !== false;
  const page = canOpen && openWindow();
  if (page) await visit(page, findAddress, SIGN_OUT_LIMIT_MS);
}
