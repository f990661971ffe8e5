import type { MenuProduct, MenuProducts, ModifierGroup, SelectedModifierGroup } from '@corvane/core';
import type { Chance } from '../../testing/chance';

/** What a customer puts into the bag. The plain words are for whoever repeats it. */
export type PlannedDish = {
  productId: string;
  quantity: number;
  /** Absent for a dish or a combo as it comes. */
  modifierGroups?: SelectedModifierGroup[];
  words: string;
};

type Change = { groupId: string; productId: string; quantity: number; price: number; words: string };

const isDish = ({ categoryIds = [], isSaleable }: MenuProduct) => categoryIds.length > 0 && isSaleable !== false;

/** On a Wednesday. `time` is "HH:mm" at the restaurant. */
export const isServedAt = ({ validityIntervals = [] }: MenuProduct, time: string) =>
  validityIntervals.every(({ Time = [] }) =>
    Time.some(({ dayOfTheWeek, value }) => {
      const [from = '', to = ''] = value.split('/');
      return dayOfTheWeek.includes('WEDNESDAY') && from <= time && time <= to;
    }),
  );

export const nameOf = ({ id, displayName = id, size }: MenuProduct) =>
  !size || size === 'none' ? displayName : `${displayName} (${size})`;

/** Everything that can be taken off or added, with the levels of an ingredient ("extra cheese") as they are sent. */
function changesOf(products: MenuProducts, { productGroupId: groupId, modifierItems = [] }: ModifierGroup): Change[] {
  return modifierItems.flatMap((item) => {
    const { modifierProductId: productId, defaultQuantity = 0, minQuantity = 0, price = 0, modifierItems } = item;
    const product = products[productId];
    // An ingredient with choices of its own would need them.
    if (!product || product.modifiers?.some(({ minQuantity }) => minQuantity)) return [];
    const name = product.displayName ?? productId;
    if (modifierItems?.length) {
      return modifierItems.map((level) => ({
        groupId,
        productId: level.modifierProductId,
        quantity: 1,
        price: level.price ?? 0,
        words: `${level.actionCodes?.join() ?? 'WITH'} ${name}`,
      }));
    }
    if (defaultQuantity === 0) return [{ groupId, productId, quantity: 1, price, words: `with ${name}` }];
    return minQuantity === 0 ? [{ groupId, productId, quantity: 0, price, words: `without ${name}` }] : [];
  });
}

/** The dish's own choices with a few changes. Each group is changed once at most, so no limit is passed. */
function changeDish(products: MenuProducts, product: MenuProduct, chance: Chance) {
  // Extras are saved as dishes of their own.
  const groups = (product.modifiers ?? []).filter(({ modifierGroupType }) => modifierGroupType !== 'Extras');
  const changes = groups.flatMap((group) => {
    const isNeeded = (group.minQuantity ?? 0) > 0;
    const choices = changesOf(products, group);
    const isChanged = choices.length > 0 && (isNeeded || chance.happens(0.5));
    return isChanged ? [chance.oneOf(choices)] : [];
  });
  const modifierGroups = groups.map(({ productGroupId, maxQuantity, modifierItems = [] }) => {
    const change = changes.find(({ groupId }) => groupId === productGroupId);
    const preset = modifierItems
      .filter(({ defaultQuantity = 0 }) => defaultQuantity > 0)
      .filter(({ modifierProductId }) => modifierProductId !== change?.productId && !(change && maxQuantity === 1))
      .map(({ modifierProductId, defaultQuantity = 0, price = 0 }) => ({
        productId: modifierProductId,
        quantity: defaultQuantity,
        price,
      }));
    const changed = change ? [{ productId: change.productId, quantity: change.quantity, price: change.price }] : [];
    return { productId: productGroupId, modifiers: [...preset, ...changed] };
  });
  return {
    modifierGroups: modifierGroups.filter(({ modifiers }) => modifiers.length > 0),
    words: changes.map(({ words }) => words),
  };
}

/** One of these dishes, or of the whole menu. */
export function planDish(products: MenuProducts, time: string, chance: Chance, wanted: string[] = []): PlannedDish {
  const served = Object.values(products).filter((product) => isDish(product) && isServedAt(product, time));
  const preferred = served.filter(({ id }) => wanted.includes(id));
  const product = chance.oneOf(preferred.length > 0 ? preferred : served);
  const quantity = chance.oneOf([1, 1, 1, 2, 3]);
  const { modifierGroups, words } = changeDish(products, product, chance);
  return {
    productId: product.id,
    quantity,
    ...(words.length > 0 && { modifierGroups }),
    words: [`${quantity} ${nameOf(product)}`, ...words].join(', '),
  };
}
