import { openAuthSessionAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { buildValues } from '../build/buildValues';
import { os } from '../device/os';
import { IdentityError, NO_BROWSER } from './IdentityError';

const { APP_BUNDLE_ID, APP_ANDROID_BUNDLE_ID, APP_BUNDLE_ID_POSTFIX = '', AUTH0_DOMAIN = '' } = buildValues;
const appId = `${os === 'ios' ? APP_BUNDLE_ID : APP_ANDROID_BUNDLE_ID}${APP_BUNDLE_ID_POSTFIX}`;
const [providerHost] = AUTH0_DOMAIN.replace(/^https?:\/\//, '').split(/[:/]/);

/** Where the identity provider redirects. Don't change the URL, because the provider only accepts registered ones. */
export const getReturnUrl = (): string => `${appId}://${providerHost}/${os}/${appId}/callback`;

/** Only Android keeps the sign-in page open if the app is killed. */
export const canResumeSignIn = os === 'android';

/** Resolves with the identity provider's redirect URL if it has started the app. */
export async function getInitialReturnUrl(): Promise<string | undefined> {
  const url = canResumeSignIn ? await Linking.getInitialURL() : null;
  return url?.startsWith(getReturnUrl()) ? url : undefined;
}

/** Only Android can lack a browser. */
function rethrowMissingBrowser(error: { code?: string }): never {
  if (error.code === 'ERR_NO_MATCHING_ACTIVITY') throw new IdentityError(NO_BROWSER, 'The phone has no browser');
  throw error;
}

/** Resolves with the redirect's URL, or with `undefined` if the customer closes the page. */
export async function openSignInPage(
  findAddress: () => Promise<string>,
  { ephemeral }: { ephemeral?: boolean } = {},
): Promise<string | undefined> {
  const options = { preferEphemeralSession: ephemeral };
  const result = await openAuthSessionAsync(await findAddress(), getReturnUrl(), options).catch(rethrowMissingBrowser);
  return result.type === 'success' ? result.url : undefined;
}

/** Phones keep the sign-in page in front. */
export const returnToSignInPage = (): void => undefined;

/** Waits until the page closes. */
export async function openSignOutPage(findAddress: () => Promise<string>): Promise<void> {
  // `openSignInPage` opens any URL.
  await openSignInPage(findAddress);
}
