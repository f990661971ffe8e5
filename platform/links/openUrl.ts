import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { Linking, Platform } from 'react-native';
import { linkHosts } from './linkHosts';

const isOwnLink = (url: string) => linkHosts.includes(/^https:\/\/([^/?#]+)/i.exec(url)?.[1]?.toLowerCase() ?? '');

/**
 * Opens a URL outside this app, for example in the browser. Only call this from `links.open`, which first rejects URLs
 * that can contain a script.
 */
export async function openUrl(url: string): Promise<void> {
  if (Platform.OS !== 'android' || !isOwnLink(url)) return Linking.openURL(url);

  // Name the browser that opens this URL. Otherwise, Android could choose our own app, and the customer wouldn't see
  // the web page.
  const { preferredBrowserPackage, browserPackages } = await getCustomTabsSupportingBrowsersAsync();
  await openBrowserAsync(url, { browserPackage: preferredBrowserPackage ?? browserPackages[0] });
}
