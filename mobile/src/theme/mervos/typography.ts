import type { ThemeObject } from '@corvane/ui-kit';
import { createVariant, type TextVariants } from '../shared/textVariant';

/** By the names that styles use, such as `primary.bold`. */
export const mervosTypography: ThemeObject['typography'] = {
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

/** For the ui-kit's text components, such as `HeaderTwo`. */
export const mervosTextVariants: TextVariants = {
  HeaderOneHero: createVariant('primary.bold', [34, 34], 'capitalize'),
  HeaderOne: createVariant('primary.bold', [], 'uppercase'),
  CardTitle: createVariant('secondary.black', [20], 'uppercase'),
  LargeBlockTitle: createVariant('secondary.black', [34, 38], 'uppercase'),
  SmallBlockTitle: createVariant('primary.bold', [28, 28], 'uppercase'),
  HeaderTwo: createVariant('secondary.black', [24], 'uppercase'),
  HeaderThree: createVariant('primary.bold', [20]),
  Subheader1: createVariant('secondary.bold', [18, 20]),
  Subheader2: createVariant('primary.bold', [16, 18], 'capitalize'),
  Subheader2Stylized: createVariant('primary.italic', []),
  Subheader3: createVariant('primary.bold', [14, 16]),
  UniversalSubheader4: createVariant('secondary.bold', [26, 26], 'uppercase'),
  UniversalSubheader5: createVariant('primary.bold', [16, 16], 'uppercase'),
  UniversalSubheader6: createVariant('primary.bold', [16, 16], 'uppercase'),
  Paragraph: createVariant('primary.main', [16, 24]),
  ParagraphStrong: createVariant('primary.bold', [16, 24]),
  ParagraphSmall: createVariant('primary.main', [14, 22]),
  ParagraphSmallStrong: createVariant('primary.bold', [14, 22]),
  ParagraphHint: createVariant('primary.main', [12, 18]),
  ParagraphHintStrong: createVariant('primary.bold', [12, 18]),
};
