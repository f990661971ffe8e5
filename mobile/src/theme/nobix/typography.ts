import type { ThemeObject } from '@corvane/ui-kit';
import { type TextVariants, variant } from '../shared/textVariant';

const fontFamily = 'TraylaSans2024';

export const nobixFontRoles: ThemeObject['typography'] = {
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

export const nobixTextVariants: TextVariants = {
  HeaderOneHero: variant('primary.extraBold', [36, 36], 'none'),
  HeaderOne: variant('primary.extraBold', [32], 'capitalize'),
  HeaderTwo: variant('primary.extraBold', [28], 'capitalize', 'auto'),
  HeaderThree: variant('primary.extraBold', [20], 'capitalize'),
  CardTitle: variant('primary.extraBold', [20], 'none', 'center'),
  LargeBlockTitle: variant('primary.extraBold', [34, 34]),
  SmallBlockTitle: variant('primary.extraBold', [30, 30]),
  ProductTitle: variant('primary.bold', [16, 17], 'capitalize'),
  BannerAppTitle: variant('primary.italic', [24, 24], undefined, 'center'),
  ProductLabel: variant('primary.bold', [12, 12], 'uppercase'),
  ProductTitleSmall: variant('primary.bold', [12, 12], 'capitalize', 'center'),
  HeroSubhead: variant('primary.bold', [34, 34]),
  HeroSubheadStylized: variant('secondary.italic', [32, 32]),
  Subheader1: variant('primary.bold', [20, 22]),
  Subheader1Stylized: variant('secondary.italic', [20, 22]),
  Subheader2: variant('primary.bold', [18, 20]),
  Subheader2Stylized: variant('secondary.italic', [16, 18]),
  Subheader3: variant('primary.bold', [16, 18]),
  BannerSubheader: variant('primary.italic', [14, 16]),
  UniversalSubheader4: variant('primary.bold', [26, 28]),
  UniversalSubheader5: variant('primary.bold', [20, 22]),
  UniversalSubheader6: variant('primary.bold', [16, 18]),
  Paragraph: variant('primary.main', [16, 20]),
  ParagraphStrong: variant('primary.bold', [16, 20]),
  ParagraphSmall: variant('primary.main', [14, 18]),
  ParagraphSmallStrong: variant('primary.bold', [14, 18]),
  ParagraphHint: variant('primary.main', [12, 16]),
  ParagraphHintStrong: variant('primary.bold', [12, 16]),
};
