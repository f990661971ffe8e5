export type PictureOptions = {
  /** The file's name without extension. */
  fileName: string;
  /** The title of the share sheet. */
  title: string;
};
