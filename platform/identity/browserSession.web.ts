import { IdentityError, NO_BROWSER } from './IdentityError';

const POLL_MS = 100;
const UNATTENDED_LIMIT_MS = 5000;

export const returnUrl = (): string => `${location.origin}/signed-in.html`;

function addressOf(page: Window): string {
  try {
    return page.location.href;
  } catch {
    return ''; // Still on the provider's site, whose address the browser hides.
  }
}

async function waitForReturn(page: Window, limitMs = Number.POSITIVE_INFINITY): Promise<string | undefined> {
  for (let waited = 0; !page.closed && waited < limitMs; waited += POLL_MS) {
    const address = addressOf(page);
    if (address.startsWith(returnUrl())) return address;
    await new Promise((resolve) => setTimeout(resolve, POLL_MS));
  }
  return undefined;
}

/** A page that asks the customer nothing runs in a hidden frame: a popup would be blocked without a press. */
export async function openBrowserSession(
  url: string,
  { unattended }: { ephemeral?: boolean; unattended?: boolean },
): Promise<string | undefined> {
  if (unattended) {
    const frame = document.body.appendChild(
      Object.assign(document.createElement('iframe'), { src: url, hidden: true }),
    );
    const address = frame.contentWindow ? await waitForReturn(frame.contentWindow, UNATTENDED_LIMIT_MS) : undefined;
    frame.remove();
    return address;
  }
  const popup = window.open(url, 'sign-in', 'popup,width=420,height=720');
  if (!popup) throw new IdentityError(NO_BROWSER, 'The browser blocked the sign-in window');
  return waitForReturn(popup).finally(() => popup.close());
}
