import { Linking } from 'react-native';
import { openUrl } from './openUrl';

// A browser would run a `javascript:` URL in the app's own page.
const isScript = (url: string) => /^(javascript|data|vbscript):/i.test(url.replace(/[^!-~]/g, ''));

export const links = {
  canOpen: async (url: string): Promise<boolean> => !isScript(url) && Linking.canOpenURL(url),
  /** Rejects if the URL can contain a script, and on phones also if no app can open it. */
  async open(url: string): Promise<void> {
    if (isScript(url)) throw new Error('A script address is never opened');
    await openUrl(url);
  },
  dial: (phoneNumber: string): Promise<void> => links.open(`tel:${phoneNumber.replace(/[^\d+]/g, '')}`),
};
