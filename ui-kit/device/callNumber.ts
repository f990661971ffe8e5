import { links } from '@corvane/platform';

/** Resolves with false without a number or a phone app. Browsers always report success. */
export async function callNumber(digits?: string): Promise<boolean> {
  if (!digits) return false;
  return links.dial(digits).then(
    () => true,
    () => false,
  );
}
