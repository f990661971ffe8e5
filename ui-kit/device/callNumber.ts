import { links } from '@corvane/platform';

/**
 * Opens the number in the phone app. Resolves with false if the device has no phone app, but browsers always report
 * success.
 */
export async function callNumber(digits?: string): Promise<boolean> {
  if (!digits) return false;
  return links.dial(digits).then(
    () => true,
    () => false,
  );
}
