import type { FontToken, TypographyStyle, TypographyThemeEntry, TypographyVariant } from '@corvane/ui-kit';

export type TextVariants = Partial<Record<TypographyVariant, TypographyThemeEntry>>;

/** What is left out keeps the kit's standard value. */
export const createVariant = (
  font: FontToken,
  [size, lineHeight]: [size?: number, lineHeight?: number],
  transform?: TypographyStyle['transform'],
  textAlign?: TypographyStyle['textAlign'],
): TypographyThemeEntry => ({ baseStyles: { font, size, lineHeight, transform, textAlign } });
