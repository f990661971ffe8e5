import { Linking } from 'react-native';

/** Opens the app's page in the system's settings. */
export const openSettings = (): Promise<void> => Linking.openSettings();
