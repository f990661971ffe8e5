import { createTypography } from './createTypography';

// `typographyStandardValues` has their default styles. Names ending in "Stylized" use an accent font.

export const HeaderOne = createTypography('HeaderOne');
/** Larger than `HeaderOne`. */
export const HeaderOneHero = createTypography('HeaderOneHero');
export const HeaderTwo = createTypography('HeaderTwo');
export const HeaderThree = createTypography('HeaderThree');
export const CardTitle = createTypography('CardTitle');
export const LargeBlockTitle = createTypography('LargeBlockTitle');
export const SmallBlockTitle = createTypography('SmallBlockTitle');
export const ProductTitle = createTypography('ProductTitle');
/** The title of a marketing card, not of the app. */
export const BannerAppTitle = createTypography('BannerAppTitle');
/** Small bold text, such as the text on a badge. */
export const ProductLabel = createTypography('ProductLabel');
/** Like `ProductLabel`, but centered. */
export const ProductTitleSmall = createTypography('ProductTitleSmall');
/** The largest subheading. */
export const HeroSubhead = createTypography('HeroSubhead');
export const HeroSubheadStylized = createTypography('HeroSubheadStylized');
export const Subheader1 = createTypography('Subheader1');
export const Subheader1Stylized = createTypography('Subheader1Stylized');
export const Subheader2 = createTypography('Subheader2');
export const Subheader2Stylized = createTypography('Subheader2Stylized');
export const Subheader3 = createTypography('Subheader3');
/** Unused. */
export const BannerSubheader = createTypography('BannerSubheader');
/** Unused. */
export const UniversalSubheader4 = createTypography('UniversalSubheader4');
/** Looks like `Subheader1` by default. */
export const UniversalSubheader5 = createTypography('UniversalSubheader5');
/** Looks like `Subheader3` by default. */
export const UniversalSubheader6 = createTypography('UniversalSubheader6');
export const Paragraph = createTypography('Paragraph');
export const ParagraphStrong = createTypography('ParagraphStrong');
export const ParagraphSmall = createTypography('ParagraphSmall');
export const ParagraphSmallStrong = createTypography('ParagraphSmallStrong');
export const ParagraphHint = createTypography('ParagraphHint');
export const ParagraphHintStrong = createTypography('ParagraphHintStrong');
