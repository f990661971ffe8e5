import { showAlert } from '../alert/showAlert';
import type { SharedLink } from './SharedLink';

/**
 * Shares a URL that opens the app with the given link. `incomingLinks.web.ts` reads the link from the URL's fragment
 * (`#link=…`).
 */
export async function shareLink({ title, message, link }: SharedLink): Promise<void> {
  const url = `${location.origin}${location.pathname}#link=${link}`;
  if (navigator.share) await navigator.share({ title, text: message, url });
  else showAlert(title, `${message}\n${url}`, [{ text: 'OK' }]);
}
