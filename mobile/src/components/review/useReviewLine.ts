import {
  convertChildItemsIntoDisplayItems,
  convertModifiersIntoDisplayItems,
  getMenuSaving,
  type PricedLine,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { useLineTitle } from '../../hooks/bag/useLineTitle';
import {
  useSelectedComboPriceAndCalories,
  useSelectedItemPriceAndCalories,
} from '../../hooks/product/priceAndCalories';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { groupsOfOrdered } from '../../utils/product/groupsOfOrdered';

/** A priced line's names, the price of one unit with all that was chosen for it, and the rows under its title. */
export function useReviewLine(line: PricedLine) {
  const { productId: id, price, modifierGroups: selectedModifiers, childItems } = line;
  const isNobix = isBrandIn(BRAND_IDS.Nobix);
  const { name, title } = useLineTitle(id, line.description);
  const products = useAppSelector(select.menu.products);
  const single = useSelectedItemPriceAndCalories({
    id,
    selectedModifiers,
    price,
    // The restaurant that is chosen now need not sell what was ordered at another one.
    groups: groupsOfOrdered(line, products),
    shouldValidateModifiers: !isNobix,
  });
  const combo = useSelectedComboPriceAndCalories(id, childItems, price);
  const menuSaving = useAppSelector((state) => getMenuSaving(line, select.product.byId(id)(state)));
  const isCombo = !!childItems?.length;

  return {
    name,
    title,
    isCombo,
    unitPrice: (isCombo && combo.totalPrice) || single.totalPrice,
    /** What a promotional or happy-hour price saves on one unit. Nobix counts it among the discounts of the line. */
    menuSaving: isNobix ? 0 : menuSaving,
    modifierRows: convertModifiersIntoDisplayItems(single.items, title),
    partRows: convertChildItemsIntoDisplayItems(combo.childItems, title, isNobix),
  };
}
