import { Linking } from 'react-native';

/** Addresses with which the system opens the app. */
export const incomingLinks = {
  initial: (): Promise<string | null> => Linking.getInitialURL(),
  onLink(listener: (url: string) => void): () => void {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
