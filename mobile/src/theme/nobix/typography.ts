/*
 * Defines the Nobix fonts by name and the text variants built on them. The first argument of
 * `createVariant` is a group and a key of `nobixTypography`: 'primary.bold' leads to weight 700.
 * Since these are plain strings, renaming a key means changing each variant and theme style that
 * uses it. The two italics differ in weight: 'primary.italic' is 800, 'secondary.italic' is 700. A
 * variant may leave out the second number of its size, as `HeaderOne` does with [32], and
 * `BannerAppTitle` passes undefined for the text case just to reach the alignment after it.
 */
import type { ThemeObject } from '@corvane/ui-kit';
import { createVariant, type TextVariants } from '../shared/textVariant';

/**
 * One family serves every entry below, so only weight and style tell them apart. `namedStyles.ts`
 * repeats this name.
 */
const fontFamily = 'TraylaSans2024';

/** By the names that styles use, such as `primary.extraBold`. */
export const nobixTypography: ThemeObject['typography'] = {
  primary: {
    main: { fontFamily, fontWeight: '500' },
    bold: { fontFamily, fontWeight: '700' },
    extraBold: { fontFamily, fontWeight: '800' },
    italic: { fontFamily, fontWeight: '800', fontStyle: 'italic' },
  },
  secondary: {
    main: { fontFamily, fontWeight: '400' },
    italic: { fontFamily, fontWeight: '700', fontStyle: 'italic' },
  },
};

/** For the ui-kit's text components, such as `HeaderTwo`. */
export const nobixTextVariants: TextVariants = {
  HeaderOneHero: createVariant('primary.extraBold', [36, 36], 'none'),
  HeaderOne: createVariant('primary.extraBold', [32], 'capitalize'),
  HeaderTwo: createVariant('primary.extraBold', [28], 'capitalize', 'auto'),
  HeaderThree: createVariant('primary.extraBold', [20], 'capitalize'),
  CardTitle: createVariant('primary.extraBold', [20], 'none', 'center'),
  LargeBlockTitle: createVariant('primary.extraBold', [34, 34]),
  SmallBlockTitle: createVariant('primary.extraBold', [30, 30]),
  ProductTitle: createVariant('primary.bold', [16, 17], 'capitalize'),
  BannerAppTitle: createVariant('primary.italic', [24, 24], undefined, 'center'),
  ProductLabel: createVariant('primary.bold', [12, 12], 'uppercase'),
  ProductTitleSmall: createVariant('primary.bold', [12, 12], 'capitalize', 'center'),
  HeroSubhead: createVariant('primary.bold', [34, 34]),
  HeroSubheadStylized: createVariant('secondary.italic', [32, 32]),
  Subheader1: createVariant('primary.bold', [20, 22]),
  Subheader1Stylized: createVariant('secondary.italic', [20, 22]),
  Subheader2: createVariant('primary.bold', [18, 20]),
  Subheader2Stylized: createVariant('secondary.italic', [16, 18]),
  Subheader3: createVariant('primary.bold', [16, 18]),
  BannerSubheader: createVariant('primary.italic', [14, 16]),
  UniversalSubheader4: createVariant('primary.bold', [26, 28]),
  UniversalSubheader5: createVariant('primary.bold', [20, 22]),
  UniversalSubheader6: createVariant('primary.bold', [16, 18]),
  Paragraph: createVariant('primary.main', [16, 20]),
  ParagraphStrong: createVariant('primary.bold', [16, 20]),
  ParagraphSmall: createVariant('primary.main', [14, 18]),
  ParagraphSmallStrong: createVariant('primary.bold', [14, 18]),
  ParagraphHint: createVariant('primary.main', [12, 16]),
  ParagraphHintStrong: createVariant('primary.bold', [12, 16]),
};
