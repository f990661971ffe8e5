import { collectProductSelectedModifiers, type FilledModifierItem, type SelectedModifierGroup } from '@corvane/core';
import { memo } from 'react';
import { useSelectedItemPriceAndCalories } from '../../../hooks/product/priceAndCalories';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { type GroupLimits, getMissingRequiredModifierGroups } from '../../../utils/product/groupRules';
import { ModifierRow, type ModifierRowProps } from '../list/ModifierRow';

type Props = ModifierRowProps & {
  ownChoices?: SelectedModifierGroup[];
  onModifyPress?: (item: FilledModifierItem, group: GroupLimits) => void;
};

/** A modifier's row that also tells of the modifier's own options. */
export const SauceListItem = memo(function SauceListItem({ ownChoices, onModifyPress, ...row }: Props) {
  const { item } = row;
  const ownGroups = useAppSelector(select.product.filledModifiers(item.modifierProductId));
  const { missingGroups, isRequiredSelectionIncomplete } = getMissingRequiredModifierGroups(ownGroups, ownChoices);
  const { modifiersString } = useSelectedItemPriceAndCalories({
    id: item.modifierProductId,
    selectedModifiers: ownChoices ?? collectProductSelectedModifiers(ownGroups),
    price: item.defaultPrice,
  });

  return (
    <ModifierRow
      {...row}
      disabled={row.disabled || !item.isAvailable}
      saysSoldOut={!item.isAvailable}
      heatTestID={row.heatTestID ?? `${item.displayName} - modifierHeatMeter`}
      modifiersString={modifiersString}
      numberOfModifierStringLines={2}
      isRequiredSelectionIncomplete={isRequiredSelectionIncomplete}
      missingModifierGroupsError={t('menu.productDetails.chooseModifier', { groupName: missingGroups.join(', ') })}
      isModifyingAvailable={!!onModifyPress && ownGroups.length > 0}
      onProductModify={() => onModifyPress?.(item, row.group)}
    />
  );
});
