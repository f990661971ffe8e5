/** The options of `sharePicture`. */
export type PictureOptions = {
  /** The file's name without extension. Android appends digits, and iOS uses a random name. */
  fileName: string;
  /** The title of Android's share sheet. */
  title: string;
};
