/** Other types exist, such as headings and lists. `ContentfulRichText` shows their text, too. */
export enum ERichTextNodeTypes {
  DOCUMENT = 'document',
  PARAGRAPH = 'paragraph',
  TEXT = 'text',
  /** A link to a content entry, such as a page of the brand's web site. */
  HYPERLINK = 'entry-hyperlink',
  WEB_LINK = 'hyperlink',
  FILE_LINK = 'asset-hyperlink',
  IMAGE = 'embedded-entry-inline',
}

/** The text formats that have a default style. The content service calls them marks. */
export enum ERichTextMarkTypes {
  ITALIC = 'italic',
}

interface Asset {
  fields?: { file?: { url?: string } };
}

/** What a link opens or an image shows. */
interface NodeTarget {
  sys?: { id?: string };
  /** An `IMAGE` node shows the `icon`. */
  fields?: { icon?: Asset; document?: Asset; nameInUrl?: string } & Asset['fields'];
}

/** Any field can be missing. */
export interface RichTextNode {
  nodeType?: string;
  content?: readonly RichTextNode[];
  value?: string;
  marks?: readonly { type?: string }[];
  /** `uri` is for a `WEB_LINK`, and `target` for other links and images. */
  data?: { uri?: string; target?: NodeTarget };
}
