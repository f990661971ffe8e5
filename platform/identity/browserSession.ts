import { openAuthSessionAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { buildValues } from '../build/buildValues';
import { os } from '../device/os';
import { IdentityError, NO_BROWSER } from './IdentityError';

const { APP_BUNDLE_ID, APP_ANDROID_BUNDLE_ID, APP_BUNDLE_ID_POSTFIX = '', AUTH0_DOMAIN = '' } = buildValues;
const appId = `${os === 'ios' ? APP_BUNDLE_ID : APP_ANDROID_BUNDLE_ID}${APP_BUNDLE_ID_POSTFIX}`;
const [providerHost] = AUTH0_DOMAIN.replace(/^https?:\/\//, '').split(/[:/]/);

/** The provider returns only to addresses that it knows. Its own libraries have taught it this form. */
export const getReturnUrl = (): string => `${appId}://${providerHost}/${os}/${appId}/callback`;

/** An iPhone closes the page with the app, and hands its return to nobody else. */
export const pageOutlivesApp = os === 'android';

/** The return that has started the app. It can also be an old one, which Android leaves where it was. */
export async function getInitialReturnUrl(): Promise<string | undefined> {
  const url = pageOutlivesApp ? await Linking.getInitialURL() : null;
  return url?.startsWith(getReturnUrl()) ? url : undefined;
}

/** Only Android can be without a browser. */
function rethrowMissingBrowser(error: { code?: string }): never {
  if (error.code === 'ERR_NO_MATCHING_ACTIVITY') throw new IdentityError(NO_BROWSER, 'The phone has no browser');
  throw error;
}

/** Shows the provider's page until it leads to `returnUrl`. Gives that address, or nothing when the page was closed. */
export async function openSignInPage(
  findAddress: () => Promise<string>,
  { ephemeral }: { ephemeral?: boolean } = {},
): Promise<string | undefined> {
  const options = { preferEphemeralSession: ephemeral };
  const result = await openAuthSessionAsync(await findAddress(), getReturnUrl(), options).catch(rethrowMissingBrowser);
  return result.type === 'success' ? result.url : undefined;
}

/** A phone shows the page over the app. */
export const returnToSignInPage = (): void => undefined;

export async function openSignOutPage(findAddress: () => Promise<string>): Promise<void> {
  await openSignInPage(findAddress);
}
