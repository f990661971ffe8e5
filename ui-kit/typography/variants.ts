import { createTypography } from './createTypography';

// The kit's text components. Each is styled by the theme entry with the same name. `typographyStandardValues` has the
// default entries.

/** The text of a main heading, such as the title of a screen. */
export const HeaderOne = createTypography('HeaderOne');
/** A main heading, larger than `HeaderOne`. */
export const HeaderOneHero = createTypography('HeaderOneHero');
/** The text of a heading, smaller than `HeaderOne`. */
export const HeaderTwo = createTypography('HeaderTwo');
/** The text of a heading, smaller than `HeaderTwo`. */
export const HeaderThree = createTypography('HeaderThree');
/** The title of a card or of a part of a page. */
export const CardTitle = createTypography('CardTitle');
/** A large title, for example of a sheet. */
export const LargeBlockTitle = createTypography('LargeBlockTitle');
/** A title, for example of a sheet. Smaller than `LargeBlockTitle`. */
export const SmallBlockTitle = createTypography('SmallBlockTitle');
/** Shows a product's name or another short text, such as a price. */
export const ProductTitle = createTypography('ProductTitle');
/** The title of a marketing card (`BannerPrimary`), not of the app. The name is historical. */
export const BannerAppTitle = createTypography('BannerAppTitle');
/** Small bold text, such as the name of a sauce or the text on a badge. */
export const ProductLabel = createTypography('ProductLabel');
/** Small, bold text for a product's name, for example on a tile. Unlike `ProductLabel`, it is centered. */
export const ProductTitleSmall = createTypography('ProductTitleSmall');
/** The largest subheading. */
export const HeroSubhead = createTypography('HeroSubhead');
/** A large subheading in an accent font, by default the theme's secondary font. */
export const HeroSubheadStylized = createTypography('HeroSubheadStylized');
/** A subheading, larger than `Subheader2` but smaller than `HeroSubhead`. */
export const Subheader1 = createTypography('Subheader1');
/** A subheading in an accent font, by default the theme's secondary font. Larger than `Subheader2Stylized`. */
export const Subheader1Stylized = createTypography('Subheader1Stylized');
/** A bold subheading, smaller than `Subheader1`. */
export const Subheader2 = createTypography('Subheader2');
/** A small subheading in an accent font, by default the theme's secondary font. */
export const Subheader2Stylized = createTypography('Subheader2Stylized');
/** A bold subheading, smaller than `Subheader2`, for example the heading of a bottom sheet. */
export const Subheader3 = createTypography('Subheader3');
/**
 * A small subheading in an italic font. Unused by the app, but part of the public API of `ui-kit`. The name is
 * historical.
 */
export const BannerSubheader = createTypography('BannerSubheader');
/**
 * A bold subheading, larger than `Subheader1`. Unused by the app, but part of the public API of `ui-kit`. The name is
 * historical.
 */
export const UniversalSubheader4 = createTypography('UniversalSubheader4');
/**
 * A bold subheading, for example the title of an error message. By default, it looks like `Subheader1`. The name is
 * historical.
 */
export const UniversalSubheader5 = createTypography('UniversalSubheader5');
/** A small, bold subheading, for example above a list of ingredients. The name is historical. */
export const UniversalSubheader6 = createTypography('UniversalSubheader6');
export const Paragraph = createTypography('Paragraph');
/** Bold text, in the size of `Paragraph`. */
export const ParagraphStrong = createTypography('ParagraphStrong');
/** Text that is smaller than `Paragraph`, but larger than `ParagraphHint`. */
export const ParagraphSmall = createTypography('ParagraphSmall');
/** Bold text, in the size of `ParagraphSmall`. */
export const ParagraphSmallStrong = createTypography('ParagraphSmallStrong');
/** Small text, such as a hint below a field. */
export const ParagraphHint = createTypography('ParagraphHint');
/** Small bold text, in the size of `ParagraphHint`. */
export const ParagraphHintStrong = createTypography('ParagraphHintStrong');
