import type { ThemeObject } from '@corvane/ui-kit';
import { type TextVariants, variant } from '../shared/textVariant';

export const mervosFontRoles: ThemeObject['typography'] = {
  primary: {
    main: { fontFamily: 'MervosSmoked', fontWeight: '400' },
    bold: { fontFamily: 'MervosSmoked', fontWeight: '700' },
    italic: { fontFamily: 'MervosSmoked', fontStyle: 'italic' },
  },
  secondary: {
    main: { fontFamily: 'MervosSirloin', fontWeight: '400' },
    bold: { fontFamily: 'MervosSirloin', fontWeight: '700' },
    extraBold: { fontFamily: 'MervosSirloin', fontWeight: '800' },
    black: { fontFamily: 'MervosSirloin', fontWeight: '900' },
  },
  text: {
    main: { fontFamily: 'HelveticaNeueLTStd-BdCn', fontWeight: '700' },
  },
};

export const mervosTextVariants: TextVariants = {
  HeaderOneHero: variant('primary.bold', [34, 34], 'capitalize'),
  HeaderOne: variant('primary.bold', [], 'uppercase'),
  CardTitle: variant('secondary.black', [20], 'uppercase'),
  LargeBlockTitle: variant('secondary.black', [34, 38], 'uppercase'),
  SmallBlockTitle: variant('primary.bold', [28, 28], 'uppercase'),
  HeaderTwo: variant('secondary.black', [24], 'uppercase'),
  HeaderThree: variant('primary.bold', [20]),
  Subheader1: variant('secondary.bold', [18, 20]),
  Subheader2: variant('primary.bold', [16, 18], 'capitalize'),
  Subheader2Stylized: variant('primary.italic', []),
  Subheader3: variant('primary.bold', [14, 16]),
  UniversalSubheader4: variant('secondary.bold', [26, 26], 'uppercase'),
  UniversalSubheader5: variant('primary.bold', [16, 16], 'uppercase'),
  UniversalSubheader6: variant('primary.bold', [16, 16], 'uppercase'),
  Paragraph: variant('primary.main', [16, 24]),
  ParagraphStrong: variant('primary.bold', [16, 24]),
  ParagraphSmall: variant('primary.main', [14, 22]),
  ParagraphSmallStrong: variant('primary.bold', [14, 22]),
  ParagraphHint: variant('primary.main', [12, 18]),
  ParagraphHintStrong: variant('primary.bold', [12, 18]),
};
