import {
  collectProductSelectedModifiers,
  type FilledModifierItem,
  type GroupLimits,
  type SelectedModifierGroup,
} from '@corvane/core';
import { memo } from 'react';
import { useSelectedItemPriceAndCalories } from '../../../hooks/product/priceAndCalories';
import { useIsFullyAvailable } from '../../../hooks/product/useIsFullyAvailable';
import { useMissingChoiceText } from '../../../hooks/product/useMissingChoice';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { ModifierRow, type ModifierRowProps } from '../list/ModifierRow';

type Props = ModifierRowProps & {
  ownChoices?: SelectedModifierGroup[];
  onModifyPress?: (item: FilledModifierItem, group: GroupLimits) => void;
};

/** Despite the name, not only for sauces. Also shows the modifier's own choices, such as a salad's dressing. */
export const SauceListItem = memo(function SauceListItem({ ownChoices, onModifyPress, ...row }: Props) {
  const { item } = row;
  const ownGroups = useAppSelector(select.product.filledModifiers(item.modifierProductId));
  const selectedModifiers = ownChoices ?? collectProductSelectedModifiers(ownGroups);
  const missingChoiceText = useMissingChoiceText(item.modifierProductId, selectedModifiers);
  const { modifiersString } = useSelectedItemPriceAndCalories({
    id: item.modifierProductId,
    selectedModifiers,
    price: item.defaultPrice,
  });
  const isFullyAvailable = useIsFullyAvailable(item.modifierProductId);

  return (
    <ModifierRow
      {...row}
      disabled={row.disabled || !item.isAvailable || (!isFullyAvailable && row.quantity === 0)}
      soldOutNote={isFullyAvailable ? undefined : 'line'}
      heatTestID={row.heatTestID ?? `${item.displayName} - modifierHeatMeter`}
      modifiersString={modifiersString}
      numberOfModifierStringLines={2}
      isRequiredSelectionIncomplete={!!missingChoiceText}
      missingModifierGroupsError={missingChoiceText}
      isModifyingAvailable={!!onModifyPress && ownGroups.length > 0}
      onProductModify={() => onModifyPress?.(item, row.group)}
    />
  );
});
