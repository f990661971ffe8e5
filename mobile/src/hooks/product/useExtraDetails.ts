import {
  type AnyModifierGroup,
  collectProductSelectedModifiers,
  EModifierGroupType,
  type FilledModifierItem,
  needsAChoice,
} from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import type { ModifyModifierParams } from '../../config/navigation/params/modifiers';
import { EModalScreens } from '../../config/navigation/routes';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { useMultipleModifiersSections } from './modifierSections';
import { useSelectedItemPriceAndCalories } from './priceAndCalories';
import { useModifiersIntoDisplayItems } from './useModifiersIntoDisplayItems';

const { SAUCES, MODIFICATIONS, SELECTIONS, WINGTYPE } = EModifierGroupType;
const EDITABLE_TYPES: readonly (EModifierGroupType | undefined)[] = [SAUCES, MODIFICATIONS, SELECTIONS, WINGTYPE];

const isEditable = (group: AnyModifierGroup) => EDITABLE_TYPES.includes(group.modifierGroupType) || needsAChoice(group);

export function useExtraSections(extraId: string) {
  const groups = useAppSelector(select.product.filledModifiers(extraId));
  return useMultipleModifiersSections(groups.filter(isEditable));
}

type Extra = Pick<ModifyModifierParams, 'displayName' | 'onModifiersChange'> & {
  id: string;
  /** If `undefined`, the extra's default modifiers count as chosen. */
  ownChoices?: ModifyModifierParams['preSelectedModifiers'];
  /** Tells whether the extra has other sizes or variants. */
  item?: Pick<FilledModifierItem, 'relatedProducts' | 'optionProducts'>;
  /** By default, the menu's price. */
  price?: number;
};

/** `modify` opens the page for changing the extra's own modifiers. */
export function useExtraDetails({ id, displayName, ownChoices, item, price, onModifiersChange }: Extra) {
  const navigation = useNavigation();
  const ownPrice = useAppSelector(select.product.lowestPrice(id)).price;
  const ownGroups = useAppSelector(select.product.filledModifiers(id));
  const modifySections = useExtraSections(id);

  const hasSizes = !!item?.relatedProducts?.length;
  const hasOptions = !!item?.optionProducts?.length;
  const selectedModifiers = ownChoices ?? collectProductSelectedModifiers(ownGroups);
  const summary = useSelectedItemPriceAndCalories({ id, selectedModifiers, price: price ?? ownPrice });
  const rows = useModifiersIntoDisplayItems(displayName, id, summary.items, hasSizes);

  return {
    ownGroups,
    summary,
    hasOwnSections: modifySections.length > 0,
    hasVariants: hasSizes || hasOptions,
    rows: { displayName, items: rows.displayModifierItems, totalItemsToShow: rows.itemToShow },
    modify: () =>
      navigation.navigate(EModalScreens.MODIFY_MODIFIER_MODAL, {
        productId: id,
        displayName,
        modifySections,
        preSelectedModifiers: selectedModifiers,
        onModifiersChange,
        isRelatedModifierAvailable: hasSizes,
        isOptionModifierAvailable: hasOptions,
      }),
  };
}
