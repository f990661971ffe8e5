import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { Linking, Platform } from 'react-native';
import { linkHosts } from './linkHosts';

const isOwnLink = (url: string) => linkHosts.includes(/^https:\/\/([^/?#]+)/i.exec(url)?.[1]?.toLowerCase() ?? '');

/** Android would hand a page on the links' host back to this very app, unless a browser is named. */
export async function openUrl(url: string): Promise<void> {
  if (Platform.OS !== 'android' || !isOwnLink(url)) return Linking.openURL(url);

  const { preferredBrowserPackage, browserPackages } = await getCustomTabsSupportingBrowsersAsync();
  await openBrowserAsync(url, { browserPackage: preferredBrowserPackage ?? browserPackages[0] });
}
