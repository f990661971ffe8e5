export type PictureOptions = {
  /** Without the extension. */
  fileName: string;
  /** The title of the share sheet. */
  title: string;
};
