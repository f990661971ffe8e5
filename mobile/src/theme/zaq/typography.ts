import type { ThemeObject } from '@corvane/ui-kit';
import { type TextVariants, variant } from '../shared/textVariant';

/** For words that stand out on white, where neither the yellow nor the palette's pale accent can be read. */
export const readableAccent = 'secondary.brown';

export const zaqFontRoles: ThemeObject['typography'] = {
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

export const zaqTextVariants: TextVariants = {
  HeaderOneHero: variant('primary.black', [40, 40]),
  HeaderOne: variant('primary.black', [32]),
  HeaderTwo: variant('primary.black', [28]),
  HeaderThree: variant('primary.black', [20]),
  CardTitle: variant('primary.black', [20]),
  LargeBlockTitle: variant('primary.black', [34, 34], 'uppercase'),
  SmallBlockTitle: variant('primary.black', [30, 30], 'uppercase'),
  ProductTitle: variant('primary.bold', [16]),
  BannerAppTitle: variant('primary.black', []),
  BannerSubheader: variant('secondary.italic', []),
  HeroSubhead: variant('primary.extraBold', [34, 34]),
  Subheader1: variant('primary.extraBold', [22, 22]),
  Subheader2: variant('primary.bold', [18, 18]),
  Subheader3: variant('primary.bold', [16, 16]),
  UniversalSubheader4: variant('primary.bold', [26, 26]),
  UniversalSubheader5: variant('primary.bold', [20, 20]),
  UniversalSubheader6: variant('primary.black', [16, 18]),
  Paragraph: variant('secondary.main', [16, 20]),
  ParagraphStrong: variant('secondary.bold', [16, 20]),
  ParagraphSmall: variant('secondary.main', [14, 18]),
  ParagraphSmallStrong: variant('secondary.bold', [14, 18]),
  ParagraphHint: variant('secondary.main', [12, 16]),
  ParagraphHintStrong: variant('secondary.bold', [12, 16]),
};
