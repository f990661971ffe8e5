import { type FontEntry, fontWeightPostfix, getFontStyleForWeight, type WeightMapper } from '@corvane/ui-kit';

const unchanged = (family: string) => family;
const namesItsRegularFace: WeightMapper = { ...fontWeightPostfix, '400': unchanged, defaultFont: unchanged };

/**
 * Functions that return Mervos's font names, keyed by font family, then by weight. Without them, the ui-kit would turn
 * "MervosSmoked-Regular" into "MervosSmoked-Regular-Regular".
 */
export const mervosTypographyMapper: Record<string, WeightMapper> = {
  'MervosSirloin-Regular': namesItsRegularFace,
  'MervosSmoked-Regular': namesItsRegularFace,
  'MervosSmoked-Bold': namesItsRegularFace,
  'MervosSmokedCondensed-Regular': namesItsRegularFace,
  'HelveticaNeueLTStd-BdCn': { ...fontWeightPostfix, '700': unchanged },
};

/**
 * Returns the text style that selects a Mervos font. The app never calls this, but `theme/index.ts` exports it.
 * @public
 */
export function getMervosFont(family: string, weight?: FontEntry['fontWeight']): FontEntry {
  return getFontStyleForWeight(family, weight, undefined, mervosTypographyMapper[family]);
}
