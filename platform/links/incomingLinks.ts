import { Linking } from 'react-native';
import { getReturnUrl } from '../identity/browserSession';

// Android also announces the return from the sign-in page as a link. It holds a one-time code and leads nowhere.
const isSignInReturn = (url: string) => url.startsWith(getReturnUrl());

/** Addresses with which the system opens the app. */
export const incomingLinks = {
  async initial(): Promise<string | null> {
    const url = await Linking.getInitialURL();
    return url && !isSignInReturn(url) ? url : null;
  },
  onLink(listener: (url: string) => void): () => void {
    const subscription = Linking.addEventListener('url', ({ url }) => isSignInReturn(url) || listener(url));
    return () => subscription.remove();
  },
};
