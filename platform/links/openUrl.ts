import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { Linking, Platform } from 'react-native';
import { linkHosts } from './linkHosts';

const isOwnLink = (url: string) => linkHosts.includes(/^https:\/\/([^/?#]+)/i.exec(url)?.[1]?.toLowerCase() ?? '');

/** Opens a URL. Android would open a URL of `linkHosts` in this app again, so the browser is named for these. */
export async function openUrl(url: string): Promise<void> {
  if (Platform.OS !== 'android' || !isOwnLink(url)) return Linking.openURL(url);

  const { preferredBrowserPackage, browserPackages } = await getCustomTabsSupportingBrowsersAsync();
  await openBrowserAsync(url, { browserPackage: preferredBrowserPackage ?? browserPackages[0] });
}
