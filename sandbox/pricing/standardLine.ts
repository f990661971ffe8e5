import type { MenuProduct, MenuProducts } from '@corvane/core/domain';
import type { SentLine } from './bagSchemas';

/** The preset modifiers, or the first ones where the customer has to choose. */
const standardModifiers = ({ modifiers = [] }: MenuProduct) =>
  modifiers.flatMap(({ productGroupId, minQuantity = 0, modifierItems = [] }) => {
    const preset = modifierItems.filter(({ defaultQuantity }) => defaultQuantity);
    const chosen = preset.length > 0 ? preset : modifierItems.slice(0, minQuantity);
    const modifiers = chosen.map(({ modifierProductId, defaultQuantity, price }) => ({
      productId: modifierProductId,
      quantity: defaultQuantity || 1,
      price,
    }));
    return modifiers.length > 0 ? [{ productId: productGroupId, modifiers }] : [];
  });

/** The line of a customer who changes nothing about the product. */
export function standardLine(menu: MenuProducts, productId: string, lineItemId = 101, quantity = 1): SentLine {
  const product = menu[productId];
  if (!product) throw new Error(`The menu has no ${productId}`);
  return {
    lineItemId,
    productId,
    quantity,
    price: product.defaultPrice ?? 0,
    modifierGroups: standardModifiers(product),
    childItems: product.childProducts?.map(({ defaultProductId = '' }, index) => {
      const { childItems: _none, ...child } = standardLine(menu, defaultProductId, lineItemId + index + 1);
      return child;
    }),
  };
}
