import { decode } from 'html-entities';
import { isRecord } from './isRecord';

const LINE_ENDS = /<br *\/?>|<\/(?:p|div|li|h\d)>/gi;
const TAGS = /<\/?[a-z][^>]*>/gi;

/** Editors write with HTML and without. "&reg" without its semicolon is the beginning of a word. */
export function htmlToText(html = ''): string {
  // A menu has thousands of texts, and hardly any of them needs more.
  if (!/[<&]/.test(html)) return html.trim();
  return decode(html.replace(LINE_ENDS, '\n').replace(TAGS, ''), { scope: 'strict' }).trim();
}

/** Afterwards each text can be shown as it is. A rich text has marks of its own, and the blanks between them count. */
export function removeHtml(content: unknown): void {
  if (!isRecord(content) || 'nodeType' in content) return;
  for (const [name, field] of Object.entries(content)) {
    if (typeof field === 'string') content[name] = htmlToText(field);
    else removeHtml(field);
  }
}
