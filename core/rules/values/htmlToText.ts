import { decode } from 'html-entities';
import { isRecord } from './isRecord';

const LINE_ENDS = /<br *\/?>|<\/(?:p|div|li|h\d)>/gi;
const TAGS = /<\/?[a-z][^>]*>/gi;

/**
 * Converts HTML to plain text. Decodes only entities that end with a semicolon, because "&reg" without one may be the
 * start of a word.
 */
export function htmlToText(html = ''): string {
  // Return early, because a menu has thousands of strings, and hardly any contain HTML.
  if (!/[<&]/.test(html)) return html.trim();
  return decode(html.replace(LINE_ENDS, '\n').replace(TAGS, ''), { scope: 'strict' }).trim();
}

/**
 * Converts all strings in the content to plain text, in place. Rich text (with a `nodeType`) isn't changed, because it
 * contains no HTML, and its spaces matter.
 */
export function removeHtml(content: unknown): void {
  if (!isRecord(content) || 'nodeType' in content) return;
  for (const [name, field] of Object.entries(content)) {
    if (typeof field === 'string') content[name] = htmlToText(field);
    else removeHtml(field);
  }
}
