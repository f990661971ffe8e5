export * from './ContentfulRichText';
export * from './formatAssetURL';
export * from './RichTextNode';
