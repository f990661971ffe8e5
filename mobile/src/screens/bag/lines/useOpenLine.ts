/*
 * Returns a function that opens a bag line for editing. Nobix combos go to a review screen, combos
 * of other brands to the combo page, and the rest to the single product page.
 */
import type { BagLine } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { EModalScreens } from '../../../config/navigation/routes';

export function useOpenLine() {
  const navigation = useNavigation();

  return (line: BagLine, displayName?: string) => {
    const { productId: id, lineItemId, quantity, categoryValidity, childItems } = line;
    // All targets get the line and its id, which tie the edit to this line and not to a new one.
    const edit = { id, lineItemId, openedLine: line, quantity };
    if (childItems?.length && isBrandIn(BRAND_IDS.Nobix)) {
      const review = { displayName, selectedChildProducts: childItems, from: ERouteNames.BAG_LIST };
      navigation.navigate(EModalScreens.PRODUCT_COMBO_REVIEW, { ...edit, ...review });
    } else {
      const page = childItems?.length ? EModalScreens.PRODUCT_COMBO_MODIFY : EModalScreens.PRODUCT_SINGLE_MODIFY;
      navigation.navigate(page, { ...edit, categoryValidity });
    }
  };
}
