import type { ThemeObject } from '@corvane/ui-kit';
import { createVariant, type TextVariants } from '../shared/textVariant';

/** ZAQ's yellow and its light grey accent are too pale on white. Outside the theme, use `accentTextColor`. */
export const readableAccent = 'secondary.brown';

/** By the names that styles use, such as `primary.extraBold`. */
export const zaqTypography: ThemeObject['typography'] = {
  primary: {
    main: { fontFamily: 'BarlowSemiCondensed', fontWeight: '400' },
    bold: { fontFamily: 'BarlowSemiCondensed', fontWeight: '700' },
    extraBold: { fontFamily: 'BarlowSemiCondensed', fontWeight: '800' },
    black: { fontFamily: 'BarlowSemiCondensed', fontWeight: '900' },
  },
  secondary: {
    main: { fontFamily: 'Barlow', fontWeight: '400' },
    medium: { fontFamily: 'Barlow', fontWeight: '500' },
    semiBold: { fontFamily: 'Barlow', fontWeight: '700' },
    bold: { fontFamily: 'Barlow', fontWeight: '700' },
    italic: { fontFamily: 'Barlow', fontWeight: '500', fontStyle: 'italic' },
  },
};

/** For the ui-kit's text components, such as `HeaderTwo`. */
export const zaqTextVariants: TextVariants = {
  HeaderOneHero: createVariant('primary.black', [40, 40]),
  HeaderOne: createVariant('primary.black', [32]),
  HeaderTwo: createVariant('primary.black', [28]),
  HeaderThree: createVariant('primary.black', [20]),
  CardTitle: createVariant('primary.black', [20]),
  LargeBlockTitle: createVariant('primary.black', [34, 34], 'uppercase'),
  SmallBlockTitle: createVariant('primary.black', [30, 30], 'uppercase'),
  ProductTitle: createVariant('primary.bold', [16]),
  BannerAppTitle: createVariant('primary.black', []),
  BannerSubheader: createVariant('secondary.italic', []),
  HeroSubhead: createVariant('primary.extraBold', [34, 34]),
  Subheader1: createVariant('primary.extraBold', [22, 22]),
  Subheader2: createVariant('primary.bold', [18, 18]),
  Subheader3: createVariant('primary.bold', [16, 16]),
  UniversalSubheader4: createVariant('primary.bold', [26, 26]),
  UniversalSubheader5: createVariant('primary.bold', [20, 20]),
  UniversalSubheader6: createVariant('primary.black', [16, 18]),
  Paragraph: createVariant('secondary.main', [16, 20]),
  ParagraphStrong: createVariant('secondary.bold', [16, 20]),
  ParagraphSmall: createVariant('secondary.main', [14, 18]),
  ParagraphSmallStrong: createVariant('secondary.bold', [14, 18]),
  ParagraphHint: createVariant('secondary.main', [12, 16]),
  ParagraphHintStrong: createVariant('secondary.bold', [12, 16]),
};
