import { showAlert } from '../alert/showAlert';
import type { SharedLink } from './SharedLink';

/** The link opens this page, which takes links from its fragment. A browser that cannot share shows the link. */
export async function shareLink({ title, message, link }: SharedLink): Promise<void> {
  const url = `${location.origin}${location.pathname}#link=${link}`;
  if (navigator.share) await navigator.share({ title, text: message, url });
  else showAlert(title, `${message}\n${url}`, [{ text: 'OK' }]);
}
