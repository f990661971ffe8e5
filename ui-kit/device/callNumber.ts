import { links } from '@corvane/platform';

/**
 * Opens the phone app with the number. Outside browsers, resolves with false if this isn't possible, for example on a
 * tablet.
 */
export async function callNumber(digits?: string): Promise<boolean> {
  if (!digits) return false;
  return links.dial(digits).then(
    () => true,
    () => false,
  );
}
