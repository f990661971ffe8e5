import { Linking } from 'react-native';
import { getReturnUrl } from '../identity/browserSession';

// Android reports the identity provider's redirect as a link, too, but it leads to no page of the app.
const isSignInReturn = (url: string) => url.startsWith(getReturnUrl());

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
