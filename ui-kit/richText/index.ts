export * from './ContentfulRichText';
export * from './RichTextNode';
