import { convertChildItemsIntoDisplayItems, convertModifiersIntoDisplayItems, type PricedLine } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import {
  BRANDS_TO_SHOW_PRODUCT_NAME_WITH_SIZE,
  DISPLAY_ITEM_DESCRIPTION_IF_NAME_IS_MISSING,
} from '../../config/features/bag';
import {
  useSelectedComboPriceAndCalories,
  useSelectedItemPriceAndCalories,
} from '../../hooks/product/priceAndCalories';
import { useBogoLabel } from '../../hooks/product/useBogoLabel';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { getItemSize } from '../../utils/product/getItemSize';

function useLineNames({ productId, description }: PricedLine) {
  const { displayName, size } = useAppSelector(select.product.byId(productId));
  const sizeName = getItemSize(useAppSelector(select.menu.sizeGroupName(size)), true);
  const bogoTotal = useBogoLabel({ productId }).total;

  const name = displayName || (isBrandIn(DISPLAY_ITEM_DESCRIPTION_IF_NAME_IS_MISSING) ? description : '') || '';
  const sizeText = sizeName && isBrandIn(BRANDS_TO_SHOW_PRODUCT_NAME_WITH_SIZE) ? `(${sizeName})` : '';
  return { name, title: [name, bogoTotal || sizeText].filter(Boolean).join(' ') };
}

/** A priced line's names, the price of one unit with all that was chosen for it, and the rows under its title. */
export function useReviewLine(line: PricedLine) {
  const { productId: id, price, modifierGroups: selectedModifiers, childItems } = line;
  const isNobix = isBrandIn(BRAND_IDS.Nobix);
  const { name, title } = useLineNames(line);
  const single = useSelectedItemPriceAndCalories({ id, selectedModifiers, price, shouldValidateModifiers: !isNobix });
  const combo = useSelectedComboPriceAndCalories(id, childItems, price);
  const isCombo = !!childItems?.length;

  return {
    name,
    title,
    isCombo,
    unitPrice: (isCombo && combo.totalPrice) || single.totalPrice,
    modifierRows: convertModifiersIntoDisplayItems(single.items, title),
    partRows: convertChildItemsIntoDisplayItems(combo.childItems, title, isNobix),
  };
}
