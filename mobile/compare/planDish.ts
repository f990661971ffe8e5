import {
  type MenuProduct,
  type MenuProducts,
  type ModifierGroup,
  SauceModType,
  type SelectedModifier,
  type SelectedModifierGroup,
  sumOf,
} from '@corvane/core';
import { createRandom, type Random } from '../../testing/random';

/** A dish, a combo or one of its entries, as the back end is told of it. */
export type Food = {
  productId: string;
  quantity: number;
  modifierGroups?: SelectedModifierGroup[];
  childItems?: Food[];
};

/** What a customer puts into the bag. The plain words are for whoever repeats it. */
export type PlannedDish = {
  productId: string;
  quantity: number;
  /** Absent for a dish or a combo as it comes. */
  modifierGroups?: SelectedModifierGroup[];
  description: string;
};

/** What comes with a dish. What has sold out is left out, unless the dish can't do without it. */
const presetOf = (products: MenuProducts, { modifierItems = [] }: ModifierGroup) =>
  modifierItems.filter(
    ({ defaultQuantity, minQuantity, modifierProductId }) =>
      defaultQuantity && (minQuantity || products[modifierProductId]?.isAvailable),
  );

type Change = { groupId: string; productId: string; quantity: number; price: number; description: string };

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
function changesOf(products: MenuProducts, group: ModifierGroup): Change[] {
  const { productGroupId: groupId, minQuantity: needed = 0, modifierItems = [] } = group;
  return modifierItems.flatMap((item) => {
    const { modifierProductId: productId, defaultQuantity = 0, minQuantity = 0, price = 0, modifierItems } = item;
    const product = products[productId];
    // An ingredient with choices of its own would need them.
    if (!product?.isAvailable || product.modifiers?.some(({ minQuantity }) => minQuantity)) return [];
    // Extra sauce is charged by an item of another group, which the app adds.
    if (productId.endsWith(SauceModType.EX)) return [];
    const name = product.displayName ?? productId;
    if (modifierItems?.length) {
      return modifierItems.map((level) => ({
        groupId,
        productId: level.modifierProductId,
        quantity: 1,
        price: level.price ?? 0,
        description: `${level.actionCodes?.join() ?? 'WITH'} ${name}`,
      }));
    }
    if (defaultQuantity === 0) return [{ groupId, productId, quantity: 1, price, description: `with ${name}` }];
    return minQuantity + needed === 0
      ? [{ groupId, productId, quantity: 0, price, description: `without ${name}` }]
      : [];
  });
}

/** One change to a group, or as many choices as it asks for: two of five sides, or six doughnuts of three kinds. */
function chooseIn(products: MenuProducts, group: ModifierGroup, random: Random): Change[] {
  const choices = changesOf(products, group);
  const { minQuantity = 0 } = group;
  if (choices.length === 0 || (minQuantity === 0 && random.happens(0.5))) return [];
  const preset = sumOf(presetOf(products, group), ({ defaultQuantity = 0 }) => defaultQuantity);
  const units = Math.max(1, minQuantity - preset);
  const first = choices.indexOf(random.oneOf(choices));
  const inTurn = [...choices.slice(first), ...choices.slice(0, first)].slice(0, units);
  return inTurn.map((choice, index) => ({
    ...choice,
    quantity: choice.quantity * Math.ceil((units - index) / choices.length),
  }));
}

/** The dish's own choices with a few changes. What comes with it makes room for them where a group is full. */
function changeDish(products: MenuProducts, product: MenuProduct, random: Random) {
  // Extras are saved as dishes of their own, unless the dish needs them.
  const groups = (product.modifiers ?? []).filter(
    ({ modifierGroupType, minQuantity }) => modifierGroupType !== 'Extras' || minQuantity,
  );
  const changes = groups.flatMap((group) => chooseIn(products, group, random));
  const modifierGroups = groups.map((group) => {
    const { productGroupId, maxQuantity = Infinity } = group;
    const changed = changes
      .filter(({ groupId }) => groupId === productGroupId)
      .map(({ productId, quantity, price }) => ({ productId, quantity, price }));
    const preset = presetOf(products, group)
      .filter(({ modifierProductId }) => changed.every(({ productId }) => productId !== modifierProductId))
      .map(({ modifierProductId, defaultQuantity = 0, price = 0 }) => ({
        productId: modifierProductId,
        quantity: defaultQuantity,
        price,
      }));
    const room = Math.max(0, maxQuantity - unitsOf(changed));
    return { productId: productGroupId, modifiers: [...preset.slice(0, room), ...changed] };
  });
  return {
    modifierGroups: modifierGroups.filter(({ modifiers }) => modifiers.length > 0),
    descriptions: changes.map(({ description }) => description),
  };
}

const unitsOf = (modifiers: SelectedModifier[]) => sumOf(modifiers, ({ quantity }) => quantity);

/** The same food with whatever it still needs, as its customer would gladly choose. */
export function addMissingChoices(products: MenuProducts, food: Food): Food {
  const product = products[food.productId];
  if (!product) return food;
  const { modifierGroups = [], childItems } = food;
  // The back end takes an unnamed group for the usual one, whatever of it has sold out. So what the dish needs is always named.
  const lacking = (product.modifiers ?? []).flatMap(({ productGroupId, minQuantity = 0, modifierItems = [] }) => {
    const { modifiers = [] } = modifierGroups.find(({ productId }) => productId === productGroupId) ?? {};
    const needed = Math.max(
      minQuantity,
      sumOf(modifierItems, (item) => item.minQuantity ?? 0),
    );
    return unitsOf(modifiers) < needed ? [productGroupId] : [];
  });
  const wholeGroups = changeDish(products, product, createRandom(1)).modifierGroups;
  return {
    ...food,
    modifierGroups: [
      ...modifierGroups.filter(({ productId }) => !lacking.includes(productId)),
      ...wholeGroups.filter(({ productId }) => lacking.includes(productId)),
    ],
    childItems: childItems?.map((child) => addMissingChoices(products, child)),
  };
}

/**
 * The same food without the choices that have sold out. Where it needs another one, `completed` chooses it. What the dish can't do
 * without stays.
 */
export function withoutSoldOut(products: MenuProducts, { modifierGroups, childItems, ...food }: Food): Food {
  const items = products[food.productId]?.modifiers?.flatMap(({ modifierItems = [] }) => modifierItems) ?? [];
  const isNeeded = (id: string) => items.some((item) => item.modifierProductId === id && item.minQuantity);
  const stays = ({ productId }: SelectedModifier) => products[productId]?.isAvailable !== false || isNeeded(productId);
  return {
    ...food,
    modifierGroups: modifierGroups?.map((group) => ({ ...group, modifiers: group.modifiers?.filter(stays) })),
    childItems: childItems?.map((child) => withoutSoldOut(products, child)),
  };
}

/** One of these dishes, or of the whole menu. */
export function planDish(products: MenuProducts, time: string, random: Random, wanted: string[] = []): PlannedDish {
  const served = Object.values(products).filter((product) => isDish(product) && isServedAt(product, time));
  const preferred = served.filter(({ id }) => wanted.includes(id));
  const product = random.oneOf(preferred.length > 0 ? preferred : served);
  const quantity = random.oneOf([1, 1, 1, 2, 3]);
  const { modifierGroups, descriptions } = changeDish(products, product, random);
  return {
    productId: product.id,
    quantity,
    ...(descriptions.length > 0 && { modifierGroups }),
    description: [`${quantity} ${nameOf(product)}`, ...descriptions].join(', '),
  };
}
