import { Linking } from 'react-native';

export const openSettings = (): Promise<void> => Linking.openSettings();
