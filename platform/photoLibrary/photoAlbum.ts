import { File } from 'expo-file-system';
import { Asset, AssetField, MediaType, Query } from 'expo-media-library';
import type { PhotoAlbum } from './photoTypes';

// The library cannot filter by MIME type.
const JPEG_OR_PNG = /\.(jpe?g|png)$/i;

const readEntries = (count: number, offset: number) =>
  new Query()
    .eq(AssetField.MEDIA_TYPE, MediaType.IMAGE)
    .orderBy({ key: AssetField.CREATION_TIME, ascending: false })
    .offset(offset)
    .limit(count)
    .exeForMetadata();

/** The phone's photos, for an app that shows them in a grid of its own. It needs the photo library's permission. */
export const photoAlbum: PhotoAlbum = {
  async readPage(count, cursor = 0) {
    const photos: string[] = [];
    let offset = cursor;
    // A page that the filter has left short would not fill the screen, and so nobody could scroll to the next.
    while (photos.length < count) {
      const entries = await readEntries(count, offset);
      photos.push(...entries.filter(({ filename }) => JPEG_OR_PNG.test(filename ?? '')).map(({ id }) => id));
      if (entries.length < count) return { photos };
      offset += count;
    }
    return { photos, nextCursor: offset };
  },

  async fileOf(photo) {
    const uri = await new Asset(photo).getUri();
    return { uri, fileSize: new File(uri).size };
  },
};
