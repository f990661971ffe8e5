/** A part for `FormData`. Don't delete the file before the form is sent. */
export async function createPhotoPart(uri: string, name: string): Promise<Blob> {
  // React Native needs this object instead of a `Blob`, and reads the file while it sends the form.
  const part: unknown = { uri, name, type: 'image/jpeg' };
  return part as Blob;
}
