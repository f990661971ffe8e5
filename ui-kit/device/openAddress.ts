import { links } from '@corvane/platform';

/** Hands the address to the system. When no app takes it the screen stays as it is, and the customer can try again. */
export function openAddress(address?: string) {
  if (address) links.open(address).catch(() => {});
}
