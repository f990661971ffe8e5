export enum FontTypes {
  header = 'header',
  subheader = 'subheader',
  subheaderItalic = 'subheaderItalic',
  paragraph = 'paragraph',
  hint = 'hint',
  link = 'link',
  button = 'button',
  form = 'form',
}

/** A role without a face of its own takes the header's. */
export type FontSet = { header: string } & Partial<Record<FontTypes, string>>;
