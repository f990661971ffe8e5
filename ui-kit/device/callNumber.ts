import { links } from '@corvane/platform';

/**
 * Opens the number in the phone app. Resolves with false if there is no number or no phone app. Browsers can't detect a
 * missing phone app, and report success.
 */
export async function callNumber(digits?: string): Promise<boolean> {
  if (!digits) return false;
  return links.dial(digits).then(
    () => true,
    () => false,
  );
}
