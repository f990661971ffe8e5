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
import { groupsOfOrderedDish } from '../../utils/product/groupsOfOrderedDish';

export function useReviewLine(line: PricedLine) {
  const { productId: id, price, modifierGroups: selectedModifiers, childItems } = line;
  const isNobix = isBrandIn(BRAND_IDS.Nobix);
  const { name, title } = useLineTitle(id, line.description);
  const products = useAppSelector(select.menu.products);
  const single = useSelectedItemPriceAndCalories({
    id,
    selectedModifiers,
    price,
    // Also find ordered modifiers that this dish no longer offers.
    groups: groupsOfOrderedDish(line, products),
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
    /** `Nobix` only shows the savings from offers, such as deals. */
    menuSaving: isNobix ? 0 : menuSaving,
    modifierRows: convertModifiersIntoDisplayItems(single.items, title),
    partRows: convertChildItemsIntoDisplayItems(combo.childItems, title, isNobix),
  };
}
