import type { TypographyStyle, TypographyThemeEntry } from '../theme/ThemeObject';

const text = (font: string, size: number, more?: TypographyStyle): TypographyThemeEntry => ({
  baseStyles: { font, size, color: 'common.black', ...more },
});

const title = (size: number, more: TypographyStyle, numberOfLines = 0): TypographyThemeEntry => ({
  ...text('primary.main', size, more),
  // If large titles grew more, their long words would break in the middle.
  propsBase: { numberOfLines, maxFontSizeMultiplier: size > 20 ? 1.5 : 2 },
});

const header = (size: number) => title(size, { transform: 'uppercase', textAlign: 'auto' });

/** The default styles, which a brand's theme can override. */
export const typographyStandardValues = {
  HeaderOne: header(32),
  HeaderOneHero: header(34),
  HeaderTwo: header(28),
  HeaderThree: header(20),
  CardTitle: header(20),
  LargeBlockTitle: title(34, { lineHeight: 34 }),
  SmallBlockTitle: title(30, { lineHeight: 30 }),
  ProductTitle: title(16, { transform: 'capitalize', textAlign: 'center' }, 3),
  BannerAppTitle: text('primary.italic', 24, { transform: 'uppercase', textAlign: 'center' }),
  ProductLabel: text('primary.bold', 12, { transform: 'uppercase' }),
  ProductTitleSmall: text('primary.bold', 12, { transform: 'capitalize', textAlign: 'center' }),
  HeroSubhead: text('primary.bold', 34),
  HeroSubheadStylized: text('secondary.main', 32),
  Subheader1: text('primary.bold', 20),
  Subheader1Stylized: text('secondary.main', 20),
  Subheader2: text('primary.bold', 18),
  Subheader2Stylized: text('secondary.italic', 16),
  Subheader3: text('primary.bold', 16),
  BannerSubheader: text('primary.italic', 14),
  UniversalSubheader4: text('primary.bold', 26),
  UniversalSubheader5: text('primary.bold', 20),
  UniversalSubheader6: text('primary.bold', 16),
  Paragraph: text('primary.main', 16),
  ParagraphStrong: text('primary.bold', 16),
  ParagraphSmall: text('primary.main', 14),
  ParagraphSmallStrong: text('primary.bold', 14),
  ParagraphHint: text('primary.main', 12),
  ParagraphHintStrong: text('primary.bold', 12),
};

/** A text component's name, and its key in the theme. */
export type TypographyVariant = keyof typeof typographyStandardValues;
