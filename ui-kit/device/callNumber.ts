import { links } from '@corvane/platform';

/** Opens the dialler, and says whether it could: a tablet has none. */
export async function callNumber(digits?: string): Promise<boolean> {
  if (!digits) return false;
  return links.dial(digits).then(
    () => true,
    () => false,
  );
}
