import { Linking } from 'react-native';
import { getReturnUrl } from '../identity/browserSession';

// True for a redirect from the identity provider. Android reports it as a link, too, but it leads to no page of the
// app.
const isSignInReturn = (url: string) => url.startsWith(getReturnUrl());

/** Reads the deep link that has started the app, and reports links that arrive later. */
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
