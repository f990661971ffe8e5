export enum ERichTextNodeTypes {
  DOCUMENT = 'document',
  PARAGRAPH = 'paragraph',
  TEXT = 'text',
  HYPERLINK = 'entry-hyperlink',
  IMAGE = 'embedded-entry-inline',
}

export enum ERichTextMarkTypes {
  ITALIC = 'italic',
}

interface Asset {
  fields?: { file?: { url?: string } };
}

interface LinkedEntry {
  sys?: { id?: string };
  fields?: { icon?: Asset; document?: Asset; nameInUrl?: string };
}

/** A node of a document of the content service. Any part of it may be missing. */
export interface RichTextNode {
  nodeType?: string;
  content?: readonly RichTextNode[];
  value?: string;
  marks?: readonly { type?: string }[];
  data?: { target?: LinkedEntry };
}
