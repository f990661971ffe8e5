/** A photo's file as a part of a form. A phone reads it by its address while it sends the form, and takes no `Blob`. */
export async function createPhotoPart(uri: string, name: string): Promise<Blob> {
  const part: unknown = { uri, name, type: 'image/jpeg' };
  return part as Blob;
}
