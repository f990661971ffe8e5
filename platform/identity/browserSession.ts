import { openAuthSessionAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { buildValues } from '../build/buildValues';
import { os } from '../device/os';
import { IdentityError, NO_BROWSER } from './IdentityError';

const { APP_BUNDLE_ID, APP_ANDROID_BUNDLE_ID, APP_BUNDLE_ID_POSTFIX = '', AUTH0_DOMAIN = '' } = buildValues;
const appId = `${os === 'ios' ? APP_BUNDLE_ID : APP_ANDROID_BUNDLE_ID}${APP_BUNDLE_ID_POSTFIX}`;
const [providerHost] = AUTH0_DOMAIN.replace(/^https?:\/\//, '').split(/[:/]/);

/**
 * Returns the URL that the identity provider opens after a sign-in or sign-out. Don't change the URL, because the
 * provider only accepts registered ones.
 */
export const getReturnUrl = (): string => `${appId}://${providerHost}/${os}/${appId}/callback`;

/** True if the app can still complete a sign-in after it was killed. Only Android keeps the sign-in page open then. */
export const canResumeSignIn = os === 'android';

/**
 * Resolves with the identity provider's redirect URL if this URL has started the app. Otherwise, resolves with
 * `undefined`.
 */
export async function getInitialReturnUrl(): Promise<string | undefined> {
  const url = canResumeSignIn ? await Linking.getInitialURL() : null;
  return url?.startsWith(getReturnUrl()) ? url : undefined;
}

/**
 * Throws the error again. If the phone has no browser, which only happens on Android, throws an `IdentityError`
 * instead.
 */
function rethrowMissingBrowser(error: { code?: string }): never {
  if (error.code === 'ERR_NO_MATCHING_ACTIVITY') throw new IdentityError(NO_BROWSER, 'The phone has no browser');
  throw error;
}

/**
 * Opens the identity provider's sign-in page. Resolves with the redirect's URL, or with `undefined` if the customer
 * closes the page.
 */
export async function openSignInPage(
  findAddress: () => Promise<string>,
  { ephemeral }: { ephemeral?: boolean } = {},
): Promise<string | undefined> {
  const options = { preferEphemeralSession: ephemeral };
  const result = await openAuthSessionAsync(await findAddress(), getReturnUrl(), options).catch(rethrowMissingBrowser);
  return result.type === 'success' ? result.url : undefined;
}

/** Does nothing on phones. In browsers, brings the sign-in window to the front if it is hidden behind the app. */
export const returnToSignInPage = (): void => undefined;

/** Opens the provider's page that signs the customer out, and waits until the page closes. */
export async function openSignOutPage(findAddress: () => Promise<string>): Promise<void> {
  // `openSignInPage` opens any URL, so it also works for the sign-out page.
  await openSignInPage(findAddress);
}
