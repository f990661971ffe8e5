import { t } from '../../../locales/t';

// biome-ignore format: Word lists read better in rows.
const ORDINALS = [
  'zeroth', 'first', 'second', 'third', 'fourth', 'fifth', 'sixth', 'seventh', 'eighth', 'ninth', 'tenth', 'eleventh',
  'twelfth', 'thirteenth', 'fourteenth', 'fifteenth', 'sixteenth', 'seventeenth', 'eighteenth', 'nineteenth',
] as const;

const TENS = ['twent', 'thirt', 'fort', 'fift', 'sixt', 'sevent', 'eight', 'ninet'] as const;

/** Returns, for example, "forty-fifth". From a hundred on, returns digits. */
export function toOrdinalNumber(position: number): string {
  const word = ORDINALS[position];
  if (word) return t(`ordinalNumbers.special.${word}`);

  const tens = TENS[Math.floor(position / 10) - 2];
  if (!tens) return String(position);
  const stem = t(`ordinalNumbers.deca.${tens}`);
  if (position % 10 === 0) return stem + t('ordinalNumbers.deca.roundEnding');
  return `${stem}${t('ordinalNumbers.deca.ending')}-${toOrdinalNumber(position % 10)}`;
}
