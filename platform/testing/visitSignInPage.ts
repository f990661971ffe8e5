/*
 * Walks through the sign-in pages without a screen: each answer's redirect or form gives the next
 * address, and cookies are carried along until an address begins with `returnUrl`.
 */
import { fetchFromSandbox } from './networking';

/**
 * The phone's browser during a sign-in or sign-out. Resolves with the redirect's URL, or with `undefined` after an
 * error page.
 */
export async function visitSignInPage(url: string, returnUrl: string, typed: Record<string, string>) {
  const cookies = new Map<string, string>();
  let address = url;
  let body: string | undefined;

  for (let step = 0; step < 12; step++) {
    // Checked before the request, because the app's own URL is not a page to load.
    if (address.startsWith(returnUrl)) return address;
    const response = await fetchFromSandbox(address, {
      redirect: 'manual',
      method: body === undefined ? 'GET' : 'POST',
      headers: { cookie: [...cookies.values()].join('; '), 'content-type': 'application/x-www-form-urlencoded' },
      body,
    });
    for (const cookie of response.headers.getSetCookie()) {
      const [pair = ''] = cookie.split(';');
      // Stored by name, so a newer `sid=2` replaces `sid=1` instead of being sent beside it.
      cookies.set(pair.slice(0, pair.indexOf('=')), pair);
    }
    const page = await response.text();
    const redirect = response.headers.get('location');
    const action = response.ok ? /<form[^>]* action="([^"]+)"/.exec(page)?.[1] : undefined;
    const next = redirect ?? action;
    if (!next) return undefined;

    const hidden = [...page.matchAll(/type="hidden" name="(\w+)" value="([^"]*)"/g)].map((field) => field.slice(1));
    // A redirect is followed with GET. In a form, typed values win over hidden fields of the same
    // name.
    body = redirect ? undefined : new URLSearchParams({ ...Object.fromEntries(hidden), ...typed }).toString();
    address = new URL(next, address).href;
  }
  throw new Error('The sign-in page never returned to the app');
}
