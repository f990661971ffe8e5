import { openAuthSessionAsync } from 'expo-web-browser';
import { buildValues } from '../build/buildValues';

export const returnUrl = (): string =>
  `${buildValues.APP_BUNDLE_ID}${buildValues.APP_BUNDLE_ID_POSTFIX ?? ''}://signed-in`;

/** Shows the provider's page until it leads to `returnUrl`. Gives that address, or nothing when the page was closed. */
export async function openBrowserSession(
  url: string,
  { ephemeral }: { ephemeral?: boolean; unattended?: boolean },
): Promise<string | undefined> {
  const result = await openAuthSessionAsync(url, returnUrl(), { preferEphemeralSession: ephemeral });
  return result.type === 'success' ? result.url : undefined;
}
