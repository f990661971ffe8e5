import { links } from '@corvane/platform';

/** Ignores errors. */
export function openUrl(address?: string) {
  if (address) links.open(address).catch(() => {});
}
