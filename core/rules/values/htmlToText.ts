import { decode } from 'html-entities';

const LINE_ENDS = /<br *\/?>|<\/(?:p|div|li|h\d)>/gi;
const TAGS = /<\/?[a-z][^>]*>/gi;

/** Editors write with HTML and without. "&reg" without its semicolon is the beginning of a word. */
export const htmlToText = (html = ''): string =>
  decode(html.replace(LINE_ENDS, '\n').replace(TAGS, ''), { scope: 'strict' }).trim();

/** A copy of what an editor has written, each text of which can be shown as it is. */
export const withoutHtml = <Content>(content: Content): Content =>
  content &&
  JSON.parse(JSON.stringify(content), (_name, field) => (typeof field === 'string' ? htmlToText(field) : field));
