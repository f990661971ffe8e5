import type { BagLine } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { EModalScreens } from '../../../config/navigation/routes';

/** Gives the function that opens a line on its product's page. Without `quantity` that page would write 1 back. */
export function useOpenLine() {
  const navigation = useNavigation();

  return ({ productId: id, lineItemId, quantity, categoryValidity, childItems }: BagLine, displayName?: string) => {
    if (childItems?.length && isBrandIn(BRAND_IDS.Nobix)) {
      const review = { displayName, selectedChildProducts: childItems, from: ERouteNames.BAG_LIST };
      navigation.navigate(EModalScreens.PRODUCT_COMBO_REVIEW, { id, lineItemId, quantity, ...review });
    } else {
      const page = childItems?.length ? EModalScreens.PRODUCT_COMBO_MODIFY : EModalScreens.PRODUCT_SINGLE_MODIFY;
      navigation.navigate(page, { id, lineItemId, quantity, categoryValidity });
    }
  };
}
