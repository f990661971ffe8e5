import { ActionCodeType } from '../../domain/enums/modifiers';
import type { SelectedModifierGroup } from '../../domain/records/bagLine';
import type { MenuProducts, ModifierItem } from '../../domain/records/menu';

export type LineWithModifiers = {
  productId: string;
  modifierGroups?: SelectedModifierGroup[];
  childItems?: LineWithModifiers[];
};

const isPaidAddition = ({ defaultQuantity = 0, minQuantity = 0, price = 0 }: ModifierItem) =>
  defaultQuantity === 0 && minQuantity === 0 && price > 0;

function markOwnModifiers<Line extends LineWithModifiers>(line: Line, products: MenuProducts): Line {
  if (!line.modifierGroups) return line;
  const offered = products[line.productId]?.modifiers;
  const modifierGroups = line.modifierGroups.map((group) => {
    const items = offered?.find(({ productGroupId }) => productGroupId === group.productId)?.modifierItems;
    const modifiers = group.modifiers?.map((modifier) =>
      items?.some((item) => item.modifierProductId === modifier.productId && isPaidAddition(item))
        ? { ...modifier, actionCode: ActionCodeType.ADD }
        : modifier,
    );
    return { ...group, modifiers };
  });
  return { ...line, modifierGroups };
}

/** In `Mervos`'s discount requests, optional modifiers that cost extra have the `actionCode` `ADD`. */
export function markPaidAdditions<Line extends LineWithModifiers>(line: Line, products: MenuProducts): Line {
  if (!line.childItems?.length) return markOwnModifiers(line, products);
  return { ...line, childItems: line.childItems.map((child) => markOwnModifiers(child, products)) };
}
