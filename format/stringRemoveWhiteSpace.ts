const wordsOf = (text: string): string[] =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]|['’]/g, '')
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .match(/[\p{L}\d]+/gu) ?? [];

const upperFirst = (word: string) => word.charAt(0).toUpperCase() + word.slice(1);

/** Removes spaces. The modes "camel" ("hotWings") and "start" ("HotWings") also remove accents and punctuation. */
export function stringRemoveWhiteSpace(text?: string | null, mode?: string): string {
  if (!text) return '';
  if (mode === 'start') return wordsOf(text).map(upperFirst).join('');
  if (mode !== 'camel') return text.replace(/\s+/g, '');
  return wordsOf(text)
    .map((word, position) => (position === 0 ? word.toLowerCase() : upperFirst(word.toLowerCase())))
    .join('');
}
