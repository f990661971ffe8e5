import { decode } from 'html-entities';
import { isRecord } from './isRecord';

const LINE_ENDS = /<br *\/?>|<\/(?:p|div|li|h\d)>/gi;
const TAGS = /<\/?[a-z][^>]*>/gi;

export function htmlToText(html = ''): string {
  // Return early, because a menu has thousands of strings, and hardly any contain HTML.
  if (!/[<&]/.test(html)) return html.trim();
  // Use "strict", which ignores entities without a semicolon. Otherwise, "&region" would become "®ion".
  return decode(html.replace(LINE_ENDS, '\n').replace(TAGS, ''), { scope: 'strict' }).trim();
}

/** Replaces HTML with plain text in the strings of `content`, also in nested objects. Changes `content` itself. */
export function removeHtml(content: unknown): void {
  // Don't change rich text (it has a `nodeType`). It contains no HTML, and `htmlToText` would remove the spaces between
  // its parts.
  if (!isRecord(content) || 'nodeType' in content) return;
  for (const [name, field] of Object.entries(content)) {
    if (typeof field === 'string') content[name] = htmlToText(field);
    else removeHtml(field);
  }
}
