export type PictureOptions = {
  /** Without extension. Browsers use it unchanged, Android appends digits, and iOS ignores it. */
  fileName: string;
  /** The title of Android's share sheet. */
  title: string;
};
