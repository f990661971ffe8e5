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

/** Returns a priced line's name, the price of one unit with all choices, and the rows below the name. */
export function useReviewLine(line: PricedLine) {
  const { productId: id, price, modifierGroups: selectedModifiers, childItems } = line;
  const isNobix = isBrandIn(BRAND_IDS.Nobix);
  const { name, title } = useLineTitle(id, line.description);
  const products = useAppSelector(select.menu.products);
  const single = useSelectedItemPriceAndCalories({
    id,
    selectedModifiers,
    price,
    // The chosen restaurant's menu may lack some of the ordered modifiers. `groupsOfOrderedDish` also looks for them in
    // other dishes.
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
    /**
     * How much a promotion or the happy hour saves on one unit. Always 0 at `Nobix`, which only shows what offers save.
     */
    menuSaving: isNobix ? 0 : menuSaving,
    modifierRows: convertModifiersIntoDisplayItems(single.items, title),
    partRows: convertChildItemsIntoDisplayItems(combo.childItems, title, isNobix),
  };
}
