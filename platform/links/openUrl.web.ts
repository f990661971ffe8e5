import { Linking } from 'react-native';

/** Only call this from `links.open`, which rejects URLs that can contain a script. */
export const openUrl = (url: string): Promise<void> => Linking.openURL(url);
