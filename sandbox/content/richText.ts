/*
 * Wraps a plain string in the smallest rich-text document: one paragraph with one unmarked text
 * node.
 */
import type { RichTextNode } from '@corvane/core/domain';

export const richText = (value: string): RichTextNode => ({
  nodeType: 'document',
  data: {},
  content: [{ nodeType: 'paragraph', data: {}, content: [{ nodeType: 'text', value, marks: [], data: {} }] }],
});
