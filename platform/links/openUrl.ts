import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { Linking, Platform } from 'react-native';
import { linkHosts } from './linkHosts';

const isOwnLink = (url: string) => linkHosts.includes(/^https:\/\/([^/?#]+)/i.exec(url)?.[1]?.toLowerCase() ?? '');

/** Only call this from `links.open`, which rejects URLs that can contain a script. */
export async function openUrl(url: string): Promise<void> {
  if (Platform.OS !== 'android' || !isOwnLink(url)) return Linking.openURL(url);

  // Without a browser's name, Android could choose our own app.
  const { preferredBrowserPackage, browserPackages } = await getCustomTabsSupportingBrowsersAsync();
  await openBrowserAsync(url, { browserPackage: preferredBrowserPackage ?? browserPackages[0] });
}
