import { links } from '@corvane/platform';

/** Opens the URL in the app that the system chooses. If this fails, nothing happens. */
export function openUrl(address?: string) {
  if (address) links.open(address).catch(() => {});
}
