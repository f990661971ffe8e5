import type { FontToken, TypographyStyle, TypographyThemeEntry, TypographyVariant } from '@corvane/ui-kit';

/** For the ui-kit's text components, by their names, such as `HeaderTwo`. */
export type TextVariants = Partial<Record<TypographyVariant, TypographyThemeEntry>>;

/** Omitted values keep the ui-kit's defaults. */
export const createVariant = (
  font: FontToken,
  [size, lineHeight]: [size?: number, lineHeight?: number],
  transform?: TypographyStyle['transform'],
  textAlign?: TypographyStyle['textAlign'],
): TypographyThemeEntry => ({ baseStyles: { font, size, lineHeight, transform, textAlign } });
