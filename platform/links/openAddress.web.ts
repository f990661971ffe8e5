import { Linking } from 'react-native';

export const openAddress = (url: string): Promise<void> => Linking.openURL(url);
