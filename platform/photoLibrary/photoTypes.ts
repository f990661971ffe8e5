/** `uri` is a URL that `fetch` can read, and `fileSize` counts bytes. */
export type PhotoFile = { uri: string; fileSize: number | null };

export type PhotoPage = {
  /** Each photo's URL in the library, which an image can show. */
  photos: string[];
  /** Where the next page starts. The last page has none. */
  nextCursor?: number;
};

export type PhotoAlbum = {
  /** About `count` JPEG and PNG photos, newest first. */
  readPage(count: number, cursor?: number): Promise<PhotoPage>;
  fileOf(photo: string): Promise<PhotoFile>;
};
