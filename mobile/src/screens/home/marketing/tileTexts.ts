import { decode } from 'html-entities';

const BREAKS = /(?: *(?:[\r\n\t]|<br *\/?>))+ */gi;
const BLOCK_ENDS = /<\/(?:p|div|li|h\d)>/gi;
const TAGS = /<\/?[a-z][^>]*>/gi;

/** The text on one line: each run of line breaks and tabs becomes one blank. */
export const normalizedText = (text?: string) => (text ?? '').replace(BREAKS, ' ').trim();

export const htmlToText = (html = '') =>
  decode(normalizedText(html.replace(BLOCK_ENDS, '\n')).replace(TAGS, '')).trim();
