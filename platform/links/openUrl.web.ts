import { Linking } from 'react-native';

export const openUrl = (url: string): Promise<void> => Linking.openURL(url);
