/**
 * Returns a photo as a part for `FormData`. It is a `Blob` only for TypeScript: React Native needs an object with the
 * file's `uri`, and reads the file while it sends the form.
 */
export async function createPhotoPart(uri: string, name: string): Promise<Blob> {
  const part: unknown = { uri, name, type: 'image/jpeg' };
  return part as Blob;
}
