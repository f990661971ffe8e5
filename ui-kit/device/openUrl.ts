import { links } from '@corvane/platform';

/** Opens the URL in the browser or in another app. Ignores errors. */
export function openUrl(address?: string) {
  if (address) links.open(address).catch(() => {});
}
