/** The node types that the kit knows. The text of all other nodes is rendered, too. */
export enum ERichTextNodeTypes {
  DOCUMENT = 'document',
  PARAGRAPH = 'paragraph',
  TEXT = 'text',
  HYPERLINK = 'entry-hyperlink',
  WEB_LINK = 'hyperlink',
  FILE_LINK = 'asset-hyperlink',
  IMAGE = 'embedded-entry-inline',
}

/** The types of marks, which format a part of a text. */
export enum ERichTextMarkTypes {
  ITALIC = 'italic',
}

interface Asset {
  fields?: { file?: { url?: string } };
}

/** What a link leads to: an entry, or a file for a `FILE_LINK`. */
interface LinkTarget {
  sys?: { id?: string };
  fields?: { icon?: Asset; document?: Asset; nameInUrl?: string } & Asset['fields'];
}

/** A node of a rich text document from the content service. Any field can be missing. */
export interface RichTextNode {
  nodeType?: string;
  content?: readonly RichTextNode[];
  value?: string;
  marks?: readonly { type?: string }[];
  /** A `WEB_LINK` has a `uri`, and all other links have a `target`. */
  data?: { uri?: string; target?: LinkTarget };
}
