/** A part for `FormData`. */
export async function createPhotoPart(uri: string, name: string): Promise<Blob> {
  const picture = await (await fetch(uri)).blob();
  return new File([picture], name, { type: 'image/jpeg' });
}
