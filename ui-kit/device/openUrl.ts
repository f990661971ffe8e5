import { links } from '@corvane/platform';

/** Opens the URL in the app that the system chooses. Ignores an error, so the customer can press again. */
export function openUrl(address?: string) {
  if (address) links.open(address).catch(() => {});
}
