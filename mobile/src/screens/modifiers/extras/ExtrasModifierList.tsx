import {
  collectProductSelectedModifiers,
  type FilledModifierItem,
  fillModifiers,
  isDeepEqual,
  type MenuProduct,
  type SelectedModifierGroup,
  useModifierProducts,
} from '@corvane/core';
import { EActiveElement, useEventCallback } from '@corvane/ui-kit';
import { handleAddExtraAnalytics } from '../../../analytics/events/modifications';
import { OPTIMIZELY_EVENTS } from '../../../analytics/experiments/experimentVocabulary';
import { useOptimizely } from '../../../analytics/experiments/useOptimizely';
import { showChangesSaved, showGroupIsFull } from '../../../components/notices/notices';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { addItemMakingRoom, applyModifierPress } from '../../../hooks/product/applyModifierPress';
import { useModifiersSectionsWithGroupName } from '../../../hooks/product/modifierSections';
import { t } from '../../../locales/t';
import { useModalPageHeader } from '../../../navigation/headers/useModalPageHeader';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { modifierPriceOnDish } from '../../../utils/bag/refreshPrices';
import { displayedItemPrice } from '../../../utils/product/choicePrices';
import { isSoldAsSeparateLine } from '../../../utils/product/groupKinds';
import {
  canChooseSeveral,
  outcomeOfPressIgnoringMinimum,
  quantityOf,
  stepperState,
} from '../../../utils/product/groupPress';
import { lacksChoice } from '../../../utils/product/groupsToChoose';
import { createModifierItem } from '../../../utils/product/modifierItems';
import { joinForAnalytics, modifierNamesIn } from '../list/analyticsNames';
import { HeatHeader } from '../list/HeatHeader';
import { ModifierFrame, ModifierSectionList } from '../list/ModifierFrame';
import { useLiveSelection } from '../list/useWorkingSelection';
import { ModifierListItem } from './ModifierListItem';

/** Changes apply at once, and Cancel undoes them. */
export function ExtrasModifierList({ route: { params } }: ScreenProps<'EXTRAS_MODIFIER_MODAL'>) {
  const { modifierGroup: group, selectedModifiers: initialSelection, onModifiersChange } = params;
  const { productGroupId: groupId, displayName = '', maxQuantity = Infinity } = group;
  const products = useAppSelector(select.menu.products);
  const { handleEventTrack } = useOptimizely();
  const handler = useLiveSelection(initialSelection, group, onModifiersChange);
  const selection = handler.modifiers;
  const sections = useModifiersSectionsWithGroupName(useModifierProducts(group, selection));

  const restore = () => onModifiersChange(initialSelection);
  const title = t('menu.productDetails.modifierSelection.addModifier', { count: maxQuantity, displayName });
  useModalPageHeader({ title, onClose: restore });

  const isSeparateLine = isSoldAsSeparateLine(group);
  const isMultiple = maxQuantity > 1;
  const isChosen = (item: FilledModifierItem) => quantityOf(selection, group, item) > 0;
  const ownChoicesOf = (item: FilledModifierItem) => handler.getModifiersOfModifier(groupId, item.modifierProductId);
  const ownGroupsOf = (item: FilledModifierItem) => fillModifiers(products[item.modifierProductId], products);
  const lacksRequiredChoice = (item: FilledModifierItem) =>
    lacksChoice({ productId: item.modifierProductId, modifierGroups: ownChoicesOf(item) }, products);

  /** When the customer adds the extra again, the old options must not come back. */
  const resetOptions = (item: FilledModifierItem) =>
    handler.setModifiersOfModifier(groupId, item.modifierProductId, collectProductSelectedModifiers(ownGroupsOf(item)));

  const press = useEventCallback((item: FilledModifierItem, openOptions?: () => void) => {
    const outcome = outcomeOfPressIgnoringMinimum(selection, group, item, !isMultiple);
    if (outcome === 'refuse') return showGroupIsFull(group);
    if (openOptions && lacksRequiredChoice(item)) return openOptions();
    if (isChosen(item) && !isMultiple) return;

    if (outcome === 'remove') resetOptions(item);
    applyModifierPress(handler, outcome, group, item);
  });

  const takeMore = useEventCallback((item: FilledModifierItem) => addItemMakingRoom(handler, group, item));
  const takeFewer = useEventCallback((item: FilledModifierItem) => {
    if (quantityOf(selection, group, item) === 1) resetOptions(item);
    handler.decrement(createModifierItem(item, group));
  });

  /** Also chooses the extra if it isn't chosen yet. */
  const saveOptions = useEventCallback(
    (item: FilledModifierItem, ownChoices: SelectedModifierGroup[], variant?: Partial<MenuProduct>) => {
      const oldProductId = item.modifierProductId;
      const productId = variant?.id ?? oldProductId;
      const target =
        productId === oldProductId
          ? createModifierItem(item, group)
          : {
              modifierGroupId: groupId,
              productId,
              price: modifierPriceOnDish(params.productId, groupId, productId, products),
            };

      const quantity = quantityOf(selection, group, item);
      if (quantity > 0) handler.replace({ ...target, oldProductId, newProductId: productId, quantity });
      else if (isMultiple) handler.increment(target);
      else handler.singleSelect(target);
      handler.setModifiersOfModifier(groupId, productId, ownChoices);
    },
  );

  /** Doesn't save the choices, because `onModifiersChange` has already received each change. */
  function confirm() {
    const names = joinForAnalytics(modifierNamesIn(selection, group));
    showChangesSaved(products[params.productId]?.productKind);
    if (names) handleAddExtraAnalytics(displayName, names, true);
    handleEventTrack(OPTIMIZELY_EVENTS.UPSELL_CLICK, { [displayName]: names });
  }

  const isIncomplete = !!group.modifierItems?.some((item) => isChosen(item) && lacksRequiredChoice(item));

  return (
    <ModifierFrame
      testID="productExtrasModifyScreenContainer"
      confirmText={t('common.add')}
      isConfirmDisabled={isIncomplete || isDeepEqual(selection, initialSelection)}
      onConfirm={confirm}
      onCancel={restore}
    >
      <ModifierSectionList
        sections={sections}
        renderHeader={(level) => <HeatHeader group={group} level={level} />}
        renderRow={(item) => (
          <ModifierListItem
            item={item}
            quantity={quantityOf(selection, group, item)}
            ownChoices={ownChoicesOf(item)}
            type={isMultiple ? EActiveElement.checkbox : EActiveElement.radio}
            price={isSeparateLine ? undefined : displayedItemPrice([group], selection, groupId, item)}
            {...(canChooseSeveral(group, item) && item.isAvailable ? stepperState(selection, group, item) : undefined)}
            onPress={press}
            onDecrement={takeFewer}
            onIncrement={takeMore}
            onOptionsSaved={saveOptions}
          />
        )}
      />
    </ModifierFrame>
  );
}
