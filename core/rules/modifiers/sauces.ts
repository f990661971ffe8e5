import { EModifierGroupType, SauceModType } from '../../domain/enums/modifiers';
import type { SelectedModifier } from '../../domain/records/bagLine';
import type { SauceVariantIds } from '../../domain/records/menu';
import { isEmptyRecord } from '../values/isRecord';
import { isBaseModifier, isPredefinedModifier } from './collections';
import type { AnyModifierGroup, FilledModifierItem } from './fillModifiers';

type Items = readonly FilledModifierItem[];
type SauceItem = Partial<Pick<FilledModifierItem, 'modifierProductId' | 'relatedItems' | 'withoutAnything'>>;

/** A variant of a sauce: regular (`reg`), extra or on the side. */
export type SauceVariant = keyof SauceVariantIds;

const VARIANT_BY_MARKER: Partial<Record<string, SauceVariant>> = {
  [SauceModType.RG]: 'reg',
  [SauceModType.OS]: 'onSide',
  [SauceModType.EX]: 'extra',
};

/**
 * Returns the variant that a sauce's id names: "RG" for regular, "OS" for on the side or "EX" for extra, as in
 * "TEXAS-EMBER-RG" or "1001RG". Ignores these letters if they are part of a longer word in capitals, such as "TEXAS" or
 * "EMBEREX".
 */
const markedVariant = (productId = ''): SauceVariant | undefined =>
  productId
    .split(/[^A-Za-z0-9]/)
    .map((word) => VARIANT_BY_MARKER[/(^|[^A-Z])([A-Z]{2})$/.exec(word)?.[2] ?? ''])
    .findLast(Boolean);

/**
 * Returns which variant of a sauce the item is, or `undefined` if it is none. Usually, `relatedItems` has the ids of
 * the other variants, so the item is the variant that is missing there. Without `relatedItems`, the item's own id
 * decides, but only in a group of sauces.
 */
export function sauceVariantOf(
  { modifierProductId, relatedItems, withoutAnything }: SauceItem,
  groupType?: EModifierGroupType,
): SauceVariant | undefined {
  if (withoutAnything) return undefined;
  const { reg, onSide, extra } = relatedItems ?? {};
  if (!reg && !onSide && !extra)
    return groupType === EModifierGroupType.SAUCES ? markedVariant(modifierProductId) : undefined;
  if (!reg) return 'reg';
  if (onSide && !extra) return 'extra';
  if (extra && !onSide) return 'onSide';
  // Here, `relatedItems` has all three variants, or only the regular one. So it doesn't show which variant this item
  // is, and the item's id must decide. If `markedVariant` finds nothing there, use the last two letters, such as "EX"
  // in "EMBEREX".
  return markedVariant(modifierProductId) ?? VARIANT_BY_MARKER[modifierProductId?.slice(-2) ?? ''] ?? 'onSide';
}

/** True if the id names a variant of a sauce, as "1001RG" names the regular one. */
export const isSauceMod = (productId?: string): boolean => !!markedVariant(productId);

/**
 * True if the id doesn't name a variant of a sauce. This is also true for products that aren't sauces, so it doesn't
 * mean that the customer wants no sauce.
 */
export const isSauceNone = (productId?: string): boolean => !isSauceMod(productId);

const variantInSauces = (item: SauceItem) => sauceVariantOf(item, EModifierGroupType.SAUCES);

/** True for sauce on the side. Only call this for items of a group of sauces. */
export const isSoSSauce = (item: SauceItem): boolean => variantInSauces(item) === 'onSide';

/** True for extra sauce. Only call this for items of a group of sauces. */
export const isExtraSauce = (item: SauceItem): boolean => variantInSauces(item) === 'extra';

const isAnyChosen = (items: Items, selection: readonly SelectedModifier[]) =>
  selection.some(
    ({ productId, quantity }) => quantity > 0 && items.some((item) => item.modifierProductId === productId),
  );

/** True if a sauce on the side is chosen by default. */
export const sosStatusByDefaultQuantity = (items: Items = []): boolean =>
  items.filter(isSoSSauce).some(isPredefinedModifier);

/** True if extra sauce is chosen by default. */
export const extraStatusByDefaultQuantity = (items: Items = []): boolean =>
  items.filter(isExtraSauce).some(isPredefinedModifier);

/** True if the selection contains a sauce on the side. */
export const sosStatusByQuantity = (items: Items = [], selection: readonly SelectedModifier[] = []): boolean =>
  isAnyChosen(items.filter(isSoSSauce), selection);

/** True if the selection contains extra sauce. */
export const extraStatusByQuantity = (items: Items = [], selection: readonly SelectedModifier[] = []): boolean =>
  isAnyChosen(items.filter(isExtraSauce), selection);

/**
 * Returns one variant of each sauce: the wanted one, such as "on the side", or the regular one if the sauce has no such
 * variant.
 */
function variantsOf(sauces: Items, wanted: SauceVariant): Items {
  // Without any `relatedItems`, the app can't tell whether a sauce has the wanted variant. So assume that every sauce
  // has it.
  const areRelated = sauces.some(({ relatedItems }) => !isEmptyRecord(relatedItems));
  const lacksWanted = ({ relatedItems }: FilledModifierItem) =>
    areRelated && !sauces.some(({ modifierProductId }) => modifierProductId === relatedItems?.[wanted]);

  const variants = sauces.filter((sauce) => {
    const variant = variantInSauces(sauce);
    return !variant || variant === wanted || (variant === 'reg' && lacksWanted(sauce));
  });
  return variants.length > 0 ? variants : sauces;
}

type OfferedSauces = { isOnTheSide?: boolean; isExtra?: boolean; keepsUnavailable?: boolean };

/**
 * Returns the group without the items that the customer can't choose. `keepsUnavailable` keeps sold-out ones. In a
 * group of sauces, only one variant of each sauce is left: `isOnTheSide` and `isExtra` decide which. If only one sauce
 * is left, "no sauce" is removed, too.
 */
export function filterModifierItemsSoSAware<Group extends AnyModifierGroup>(
  group: Group,
  { isOnTheSide = false, isExtra = false, keepsUnavailable = false }: OfferedSauces = {},
): Group & { modifierItems: FilledModifierItem[] } {
  const items = (group.modifierItems ?? []).filter(
    (item) => !isBaseModifier(item) && (keepsUnavailable || item.isAvailable),
  );
  const hasVariants = items.some((item) => sauceVariantOf(item, group.modifierGroupType));
  if (group.modifierGroupType !== EModifierGroupType.SAUCES || !hasVariants) return { ...group, modifierItems: items };

  const unlessOnTheSide = isExtra ? 'extra' : 'reg';
  const variants = variantsOf(
    items.filter((item) => !item.withoutAnything),
    isOnTheSide ? 'onSide' : unlessOnTheSide,
  );
  const noSauce = items.filter((item) => item.withoutAnything);
  return { ...group, modifierItems: variants.length > 1 ? [...variants, ...noSauce] : [...variants] };
}
