import { showAlert } from '../alert/showAlert';
import type { SharedLink } from './SharedLink';

/**
 * Shares a URL of this page with the link in its fragment, where the app reads it. Browsers that can't share show the
 * URL.
 */
export async function shareLink({ title, message, link }: SharedLink): Promise<void> {
  const url = `${location.origin}${location.pathname}#link=${link}`;
  if (navigator.share) await navigator.share({ title, text: message, url });
  else showAlert(title, `${message}\n${url}`, [{ text: 'OK' }]);
}
