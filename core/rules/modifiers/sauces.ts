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
 * Returns the variant (regular, extra or on the side) that a sauce's id names, such as "RG" in "TEXAS-EMBER-RG" or
 * "1001RG". These two letters must be at the end of a word, and not follow another capital letter. So the "EX" in
 * "TEXAS" doesn't count.
 */
const markedVariant = (productId = ''): SauceVariant | undefined =>
  productId
    .split(/[^A-Za-z0-9]/)
    .map((word) => VARIANT_BY_MARKER[/(^|[^A-Z])([A-Z]{2})$/.exec(word)?.[2] ?? ''])
    .findLast(Boolean);

/**
 * Returns whether the item is the regular, extra or on-the-side variant of a sauce, or `undefined` if it is none of
 * them. Decides by `relatedItems`, the ids of the sauce's variants. If they are missing, decides by the item's own id,
 * but only in a group of sauces.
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
  // `relatedItems` doesn't show which variant this item is, so read it from the id. If `markedVariant` finds none, use
  // the last two letters, such as "EX" in "EMBEREX".
  return markedVariant(modifierProductId) ?? VARIANT_BY_MARKER[modifierProductId?.slice(-2) ?? ''] ?? 'onSide';
}

/** True if the id names a variant of a sauce, such as "RG" for the regular one. */
export const isSauceMod = (productId?: string): boolean => !!markedVariant(productId);

/**
 * True if the id names no variant of a sauce. This doesn't mean "no sauce": the id of any other product also names
 * none.
 */
export const isSauceNone = (productId?: string): boolean => !isSauceMod(productId);

const variantInSauces = (item: SauceItem) => sauceVariantOf(item, EModifierGroupType.SAUCES);

/** True for sauce on the side. The item must belong to a group of sauces. */
export const isSoSSauce = (item: SauceItem): boolean => variantInSauces(item) === 'onSide';

/** True for extra sauce. The item must belong to a group of sauces. */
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
 * Returns only the wanted variant of each sauce, such as "on the side". If the `relatedItems` show that a sauce, such
 * as a dry rub, doesn't have this variant, returns its regular one.
 */
function variantsOf(sauces: Items, wanted: SauceVariant): Items {
  // Without any `relatedItems`, the app can't tell whether a sauce has the wanted variant.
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
 * Returns the group with only the items that the customer can choose. In a group of sauces, these are one variant of
 * each sauce, and "no sauce" only if there are several sauces.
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
