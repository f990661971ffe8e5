import { links } from '@corvane/platform';

/** Opens the phone app with the number. Resolves with false if the device has none, such as a tablet. */
export async function callNumber(digits?: string): Promise<boolean> {
  if (!digits) return false;
  return links.dial(digits).then(
    () => true,
    () => false,
  );
}
