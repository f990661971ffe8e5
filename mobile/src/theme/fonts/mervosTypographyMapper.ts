/*
 * Keeps the ui-kit from adding a weight's postfix to family names that already name a face.
 * Weights that aren't overridden here still use the ui-kit's own `fontWeightPostfix`.
 */
import { type FontEntry, fontWeightPostfix, getFontStyleForWeight, type WeightMapper } from '@corvane/ui-kit';

const unchanged = (family: string) => family;
const namesItsRegularFace: WeightMapper = { ...fontWeightPostfix, '400': unchanged, defaultFont: unchanged };

/** By font family, then by weight. Otherwise, "MervosSmoked-Regular" would become "MervosSmoked-Regular-Regular". */
export const mervosTypographyMapper: Record<string, WeightMapper> = {
  'MervosSirloin-Regular': namesItsRegularFace,
  'MervosSmoked-Regular': namesItsRegularFace,
  'MervosSmoked-Bold': namesItsRegularFace,
  'MervosSmokedCondensed-Regular': namesItsRegularFace,
  'HelveticaNeueLTStd-BdCn': { ...fontWeightPostfix, '700': unchanged },
};

/** Unused. @public */
export function getMervosFont(family: string, weight?: FontEntry['fontWeight']): FontEntry {
  // A family without an entry, such as "MervosSirloin", passes `undefined`; at weight 900 it
  // becomes "MervosSirloin-Black".
  return getFontStyleForWeight(family, weight, undefined, mervosTypographyMapper[family]);
}
