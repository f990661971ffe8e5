import { EModifierGroupType, SauceModType } from '../../domain/enums/modifiers';
import type { SelectedModifier } from '../../domain/records/bagLine';
import { isEmptyRecord } from '../values/isRecord';
import { isBaseModifier, isPredefinedModifier } from './collections';
import type { AnyModifierGroup, FilledModifierItem } from './fillModifiers';

type Items = readonly FilledModifierItem[];

export const isSauceMod = (productId?: string): boolean =>
  Object.values(SauceModType).some((marker) => productId?.includes(marker));

export const isSauceNone = (productId?: string): boolean => !isSauceMod(productId);

/** Sauce on the side: the one variant of a sauce that names no on-the-side variant itself. */
export const isSoSSauce = ({ relatedItems }: FilledModifierItem): boolean =>
  !isEmptyRecord(relatedItems) && !relatedItems?.onSide;

export const isExtraSauce = (item: FilledModifierItem): boolean => item.modifierProductId.includes(SauceModType.EX);

const isAnyChosen = (items: Items, selection: readonly SelectedModifier[]) =>
  selection.some(
    ({ productId, quantity }) => quantity > 0 && items.some((item) => item.modifierProductId === productId),
  );

export const sosStatusByDefaultQuantity = (items: Items = []): boolean =>
  items.filter(isSoSSauce).some(isPredefinedModifier);

export const extraStatusByDefaultQuantity = (items: Items = []): boolean =>
  items.filter(isExtraSauce).some(isPredefinedModifier);

export const sosStatusByQuantity = (items: Items = [], selection: readonly SelectedModifier[] = []): boolean =>
  isAnyChosen(items.filter(isSoSSauce), selection);

export const extraStatusByQuantity = (items: Items = [], selection: readonly SelectedModifier[] = []): boolean =>
  isAnyChosen(items.filter(isExtraSauce), selection);

function variantsOf(sauces: FilledModifierItem[], isOnTheSide: boolean, isExtra: boolean): FilledModifierItem[] {
  const marked = (marker: SauceModType) => sauces.filter((item) => item.modifierProductId.includes(marker));
  if (isOnTheSide) return marked(SauceModType.OS);
  if (isExtra) return marked(SauceModType.EX);
  const regular = marked(SauceModType.RG);
  return regular.length > 0 ? regular : sauces;
}

type OfferedSauces = { isOnTheSide?: boolean; isExtra?: boolean; keepsUnavailable?: boolean };

/** The group with the items that a list offers: of sauces only one variant each, and "no sauce" when there is a choice. */
export function filterModifierItemsSoSAware<Group extends AnyModifierGroup>(
  group: Group,
  { isOnTheSide = false, isExtra = false, keepsUnavailable = false }: OfferedSauces = {},
): Group & { modifierItems: FilledModifierItem[] } {
  const items = (group.modifierItems ?? []).filter(
    (item) => !isBaseModifier(item) && (keepsUnavailable || item.isAvailable),
  );
  if (group.modifierGroupType !== EModifierGroupType.SAUCES) return { ...group, modifierItems: items };

  const variants = variantsOf(items, isOnTheSide, isExtra);
  const noSauce = items.filter((item) => item.withoutAnything && isSauceNone(item.modifierProductId));
  return { ...group, modifierItems: variants.length > 1 ? [...new Set([...variants, ...noSauce])] : variants };
}
