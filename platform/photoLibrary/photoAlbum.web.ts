import type { PhotoAlbum } from './photoTypes';

/** A browser gives a page only the files that the customer picks. */
export const photoAlbum: PhotoAlbum = {
  readPage: async () => ({ photos: [] }),
  fileOf: async (photo) => ({ uri: photo, fileSize: null }),
};
