import { EModifierGroupType, SauceModType } from '../../domain/enums/modifiers';
import type { SelectedModifier } from '../../domain/records/bagLine';
import type { SauceVariantIds } from '../../domain/records/menu';
import { isEmptyRecord } from '../values/isRecord';
import { isBaseModifier, isPredefinedModifier } from './collections';
import type { AnyModifierGroup, FilledModifierItem } from './fillModifiers';

type Items = readonly FilledModifierItem[];
type SauceItem = Partial<Pick<FilledModifierItem, 'modifierProductId' | 'relatedItems' | 'withoutAnything'>>;

/** Regular (`reg`), a larger portion (`extra`), or on the side. */
export type SauceVariant = keyof SauceVariantIds;

const VARIANT_BY_MARKER: Partial<Record<string, SauceVariant>> = {
  [SauceModType.RG]: 'reg',
  [SauceModType.OS]: 'onSide',
  [SauceModType.EX]: 'extra',
};

/** Returns the variant that the id names, such as `reg` for "TEXAS-EMBER-RG" or "1001RG". */
const markedVariant = (productId = ''): SauceVariant | undefined =>
  productId
    .split(/[^A-Za-z0-9]/)
    // Ignore "EX" (extra) right after another capital letter. In "EMBEREX", it may be a part of the sauce's name.
    .map((word) => VARIANT_BY_MARKER[/(^|[^A-Z])([A-Z]{2})$/.exec(word)?.[2] ?? ''])
    .findLast(Boolean);

/** Prefer the result of `markedVariant`, because the last two letters may belong to the sauce's name. */
const guessVariant = (productId = ''): SauceVariant | undefined => VARIANT_BY_MARKER[productId.slice(-2)];

export function sauceVariantOf(
  { modifierProductId, relatedItems, withoutAnything }: SauceItem,
  /** Needed to recognize sauces that have no `relatedItems`. */
  groupType?: EModifierGroupType,
): SauceVariant | undefined {
  if (withoutAnything) return undefined;
  // `relatedItems` usually lists the sauce's other variants, so this item is the variant that is missing there.
  const { reg, onSide, extra } = relatedItems ?? {};
  if (!reg && !onSide && !extra)
    return groupType === EModifierGroupType.SAUCES ? markedVariant(modifierProductId) : undefined;
  if (!reg) return 'reg';
  if (onSide && !extra) return 'extra';
  if (extra && !onSide) return 'onSide';
  return markedVariant(modifierProductId) ?? guessVariant(modifierProductId) ?? 'onSide';
}

/** True if the id contains the marker of a sauce variant, such as "RG" (regular) in "1001RG". */
export const isSauceMod = (productId?: string): boolean => !!markedVariant(productId);

/** True if the id contains no marker of a sauce variant. The product can still be a sauce. */
export const isSauceNone = (productId?: string): boolean => !isSauceMod(productId);

const variantInSauces = (item: SauceItem) => sauceVariantOf(item, EModifierGroupType.SAUCES);

/** "SoS" means "sauce on the side". Only pass sauces, because other products' ids can end in "OS", too. */
export const isSoSSauce = (item: SauceItem): boolean => variantInSauces(item) === 'onSide';

/** Only pass sauces, because other products' ids can end in "EX", too. */
export const isExtraSauce = (item: SauceItem): boolean => variantInSauces(item) === 'extra';

const isAnyChosen = (items: Items, selection: readonly SelectedModifier[]) =>
  selection.some(
    ({ productId, quantity }) => quantity > 0 && items.some((item) => item.modifierProductId === productId),
  );

/** True if sauce on the side is chosen by default. */
export const sosStatusByDefaultQuantity = (items: Items = []): boolean =>
  items.filter(isSoSSauce).some(isPredefinedModifier);

/** True if the larger portion of a sauce is chosen by default. */
export const extraStatusByDefaultQuantity = (items: Items = []): boolean =>
  items.filter(isExtraSauce).some(isPredefinedModifier);

/** True if `selection` contains sauce on the side. */
export const sosStatusByQuantity = (items: Items = [], selection: readonly SelectedModifier[] = []): boolean =>
  isAnyChosen(items.filter(isSoSSauce), selection);

/** True if `selection` contains the larger portion of a sauce. */
export const extraStatusByQuantity = (items: Items = [], selection: readonly SelectedModifier[] = []): boolean =>
  isAnyChosen(items.filter(isExtraSauce), selection);

/** Prefers each sauce's `wanted` variant, such as `extra`, to its regular one. */
function variantsOf(sauces: Items, wanted: SauceVariant): Items {
  // Without `relatedItems`, which link a sauce's variants, the customer could see the same sauce twice.
  const hasRelatedItems = sauces.some(({ relatedItems }) => !isEmptyRecord(relatedItems));
  const lacksWanted = ({ relatedItems }: FilledModifierItem) =>
    hasRelatedItems && !sauces.some(({ modifierProductId }) => modifierProductId === relatedItems?.[wanted]);

  const variants = sauces.filter((sauce) => {
    const variant = variantInSauces(sauce);
    return !variant || variant === wanted || (variant === 'reg' && lacksWanted(sauce));
  });
  return variants.length > 0 ? variants : sauces;
}

type OfferedSauces = { isOnTheSide?: boolean; isExtra?: boolean; keepsUnavailable?: boolean };

/** Usually keeps only one variant of each sauce, such as the one on the side ("SoS"). */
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
