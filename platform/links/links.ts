import { Linking } from 'react-native';
import { openUrl } from './openUrl';

// Never open these: a browser would run them as scripts of the app's own page.
const isScript = (url: string) => /^(javascript|data|vbscript):/i.test(url.replace(/[^!-~]/g, ''));

export const links = {
  canOpen: async (url: string): Promise<boolean> => !isScript(url) && Linking.canOpenURL(url),
  /** Opens the URL in the app that the system chooses. Rejects if there is none. */
  async open(url: string): Promise<void> {
    if (isScript(url)) throw new Error('A script address is never opened');
    await openUrl(url);
  },
  dial: (phoneNumber: string): Promise<void> => links.open(`tel:${phoneNumber.replace(/[^\d+]/g, '')}`),
};
