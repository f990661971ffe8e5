import { showAlert } from '../alert/showAlert';
import type { SharedLink } from './SharedLink';

/**
 * Shares the app's own URL with the link in its fragment, where `incomingLinks.web.ts` finds it. If the browser can't
 * share, an alert shows the URL.
 */
export async function shareLink({ title, message, link }: SharedLink): Promise<void> {
  const url = `${location.origin}${location.pathname}#link=${link}`;
  if (navigator.share) await navigator.share({ title, text: message, url });
  else showAlert(title, `${message}\n${url}`, [{ text: 'OK' }]);
}
