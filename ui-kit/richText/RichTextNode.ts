export enum ERichTextNodeTypes {
  DOCUMENT = 'document',
  PARAGRAPH = 'paragraph',
  TEXT = 'text',
  HYPERLINK = 'entry-hyperlink',
  WEB_LINK = 'hyperlink',
  FILE_LINK = 'asset-hyperlink',
  IMAGE = 'embedded-entry-inline',
}

export enum ERichTextMarkTypes {
  ITALIC = 'italic',
}

interface Asset {
  fields?: { file?: { url?: string } };
}

/** An entry, or for a `FILE_LINK` the file itself. */
interface LinkTarget {
  sys?: { id?: string };
  fields?: { icon?: Asset; document?: Asset; nameInUrl?: string } & Asset['fields'];
}

/** A node of a document of the content service. Any part of it may be missing. */
export interface RichTextNode {
  nodeType?: string;
  content?: readonly RichTextNode[];
  value?: string;
  marks?: readonly { type?: string }[];
  /** A `WEB_LINK` has an address, and other links have a target. */
  data?: { uri?: string; target?: LinkTarget };
}
