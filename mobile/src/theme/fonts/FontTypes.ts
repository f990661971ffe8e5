/** The roles that a text can have. `FontSet` maps them to font faces. */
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

/** A role without a face uses the face of `header`. */
export type FontSet = { header: string } & Partial<Record<FontTypes, string>>;
