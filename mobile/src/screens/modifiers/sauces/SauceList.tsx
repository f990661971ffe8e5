import {
  collectProductSelectedModifiers,
  EModifierGroupType,
  type FilledModifierItem,
  type GroupLimits,
  type RootState,
  type SelectedModifierGroup,
  useModifiersSections,
} from '@corvane/core';
import { EActiveElement, useEventCallback } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { showChangesSaved, showGroupIsFull } from '../../../components/notices/notices';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { EModalScreens } from '../../../config/navigation/routes';
import { applyModifierPress } from '../../../hooks/product/applyModifierPress';
import { t } from '../../../locales/t';
import { useModalPageHeader } from '../../../navigation/headers/useModalPageHeader';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { isAvailableWithNeededItems } from '../../../utils/product/availability';
import { displayedItemPrice } from '../../../utils/product/choicePrices';
import {
  canChooseSeveral,
  outcomeOfPressIgnoringMinimum,
  quantityOf,
  stepperState,
} from '../../../utils/product/groupPress';
import { lacksChoice } from '../../../utils/product/groupsToChoose';
import { HeatHeader } from '../list/HeatHeader';
import { ModifierFrame, ModifierSectionList } from '../list/ModifierFrame';
import { useLiveSelection, useRowActions } from '../list/useWorkingSelection';
import { SauceListItem } from './SauceListItem';
import { useGetModifiersAvailable } from './useGetModifiersAvailable';

/** Despite the name, for any modifier group. Changes apply at once, and Cancel undoes them. */
export function SauceList({ navigation, route: { params } }: ScreenProps<'SAUCE_LIST'>) {
  const {
    modifierGroup: group,
    selectedModifiers: initialSelection,
    onModifiersChange,
    setModifiersOfModifier,
  } = params;
  const { productGroupId: groupId, displayName, maxQuantity = Infinity } = group;
  const appStore = useStore<RootState>();
  const { productKind, modifiers } = useAppSelector(select.product.byId(params.productId));
  const sections = useModifiersSections(group);
  const isAnyModifiable = useGetModifiersAvailable(group.modifierItems);
  const handler = useLiveSelection(initialSelection, group, onModifiersChange);
  const selection = handler.modifiers;

  const isSauces = group.modifierGroupType === EModifierGroupType.SAUCES;
  const isMultiple = maxQuantity > 1;
  const hasButtons = isMultiple || !!isAnyModifiable;
  const restore = () => onModifiersChange(initialSelection);

  const words = { displayName, count: isSauces ? maxQuantity : 1 };
  const title = initialSelection.some(({ productId, modifiers }) => productId === groupId && modifiers?.length)
    ? t('menu.productDetails.modifierSelection.replaceModifier', words)
    : t('menu.productDetails.modifierSelection.selectModifier', words);
  useModalPageHeader({ title, onClose: restore });

  const ownGroupsOf = (itemId: string) => select.product.filledModifiers(itemId)(appStore.getState());

  const saveModifiersOfModifierHandler = useEventCallback((itemId: string, ownChoices: SelectedModifierGroup[]) => {
    // The screen that `modify` opens has already closed itself. Close this list, too, to return to the product page.
    navigation.goBack();
    setModifiersOfModifier?.(groupId, itemId, ownChoices);
    handler.setModifiersOfModifier(groupId, itemId, ownChoices);
  });

  const modify = useEventCallback(({ modifierProductId: id }: FilledModifierItem) => {
    if (!setModifiersOfModifier) return;
    navigation.navigate(EModalScreens.MODIFY_LIST, {
      id,
      selectedModifiers:
        handler.getModifiersOfModifier(groupId, id) ?? collectProductSelectedModifiers(ownGroupsOf(id)),
      onModifiersChange: (ownChoices) => saveModifiersOfModifierHandler(id, ownChoices),
    });
  });

  const press = useEventCallback((item: FilledModifierItem, _group: GroupLimits, units?: number) => {
    const id = item.modifierProductId;
    const concernsPlainItem = !!item.withoutAnything || !!handler.getWithoutAnythingModifier(group);
    const outcome = outcomeOfPressIgnoringMinimum(selection, group, item, !isMultiple || concernsPlainItem);
    if (outcome === 'refuse') return showGroupIsFull(group);

    const ownChoices = handler.getModifiersOfModifier(groupId, id);
    const products = select.menu.products(appStore.getState());
    const lacksChoices =
      !!setModifiersOfModifier &&
      isAvailableWithNeededItems(products[id], products) &&
      lacksChoice({ productId: id, modifierGroups: ownChoices }, products);
    if (lacksChoices) {
      modify(item);
      const isChosen = quantityOf(selection, group, item) > 0;
      if (isChosen) return;
    }
    applyModifierPress(handler, outcome, group, item, units);
    if (!hasButtons && !lacksChoices) navigation.goBack();
  });
  const actions = useRowActions(handler, press);

  return (
    <ModifierFrame hasButtons={hasButtons} onCancel={restore} onConfirm={() => showChangesSaved(productKind)}>
      <ModifierSectionList
        sections={sections}
        renderHeader={(level) => <HeatHeader group={group} level={level} />}
        renderRow={(item) => {
          const hasStepper = canChooseSeveral(group, item) && !item.withoutAnything && item.isAvailable;
          return (
            <SauceListItem
              item={item}
              group={group}
              quantity={quantityOf(selection, group, item)}
              price={displayedItemPrice(modifiers, selection, groupId, item)}
              ownChoices={handler.getModifiersOfModifier(groupId, item.modifierProductId)}
              actions={actions}
              onModifyPress={setModifiersOfModifier && modify}
              type={isMultiple ? EActiveElement.checkbox : EActiveElement.radio}
              {...(hasStepper ? stepperState(selection, group, item) : undefined)}
            />
          );
        }}
      />
    </ModifierFrame>
  );
}
