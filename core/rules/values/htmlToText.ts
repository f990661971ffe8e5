import { decode } from 'html-entities';
import { isRecord } from './isRecord';

const LINE_ENDS = /<br *\/?>|<\/(?:p|div|li|h\d)>/gi;
const TAGS = /<\/?[a-z][^>]*>/gi;

export function htmlToText(html = ''): string {
  // A menu has thousands of strings, and hardly any contain HTML.
  if (!/[<&]/.test(html)) return html.trim();
  // "strict" ignores entities without a semicolon. Otherwise, "&region" would become "®ion".
  return decode(html.replace(LINE_ENDS, '\n').replace(TAGS, ''), { scope: 'strict' }).trim();
}

/** Changes `content` itself, also in nested objects. */
export function removeHtml(content: unknown): void {
  // Rich text (with a `nodeType`) contains no HTML, and `htmlToText` would remove the spaces between its parts.
  if (!isRecord(content) || 'nodeType' in content) return;
  for (const [name, field] of Object.entries(content)) {
    if (typeof field === 'string') content[name] = htmlToText(field);
    else removeHtml(field);
  }
}
