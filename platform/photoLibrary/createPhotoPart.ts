/**
 * Returns a photo as a part for `FormData`. React Native accepts no `Blob`: it reads the file from `uri` while it sends
 * the form.
 */
export async function createPhotoPart(uri: string, name: string): Promise<Blob> {
  const part: unknown = { uri, name, type: 'image/jpeg' };
  return part as Blob;
}
