import { type FontEntry, fontWeightPostfix, getFontStyleForWeight, type WeightMapper } from '@corvane/ui-kit';

const unchanged = (family: string) => family;
const namesItsRegularFace: WeightMapper = { ...fontWeightPostfix, '400': unchanged, defaultFont: unchanged };

/**
 * By default, the ui-kit appends a suffix for the weight, such as "-Regular", to the name of a font family. This map
 * keeps it from appending a second one to names that already have one.
 */
export const mervosTypographyMapper: Record<string, WeightMapper> = {
  'MervosSirloin-Regular': namesItsRegularFace,
  'MervosSmoked-Regular': namesItsRegularFace,
  'MervosSmoked-Bold': namesItsRegularFace,
  'MervosSmokedCondensed-Regular': namesItsRegularFace,
  'HelveticaNeueLTStd-BdCn': { ...fontWeightPostfix, '700': unchanged },
};

/** Returns the font that the ui-kit uses for a family and a weight. Only tests call this. @public */
export function getMervosFont(family: string, weight?: FontEntry['fontWeight']): FontEntry {
  return getFontStyleForWeight(family, weight, undefined, mervosTypographyMapper[family]);
}
