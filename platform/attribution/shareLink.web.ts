import { showAlert } from '../alert/showAlert';
import type { SharedLink } from './SharedLink';

/** Shares the web app's URL with the deep link in its fragment (`#link=…`), where `incomingLinks` finds it. */
export async function shareLink({ title, message, link }: SharedLink): Promise<void> {
  const url = `${location.origin}${location.pathname}#link=${link}`;
  if (navigator.share) await navigator.share({ title, text: message, url });
  else showAlert(title, `${message}\n${url}`, [{ text: 'OK' }]);
}
