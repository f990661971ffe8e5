import {
  collectProductSelectedModifiers,
  type FilledModifierItem,
  type GroupLimits,
  isDeepEqual,
  type MenuProduct,
  type RootState,
  type SelectedModifierGroup,
  sauceVariantOf,
} from '@corvane/core';
import { inDollars } from '@corvane/format';
import { EActiveElement, useEventCallback } from '@corvane/ui-kit';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { handleModifyExtraAnalytics } from '../../../analytics/events/modifications';
import { GroupSelectorList } from '../../../components/productPage/GroupSelectorList';
import type { NamedModifierSection } from '../../../config/navigation/params/modifiers';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { applyModifierPress } from '../../../hooks/product/applyModifierPress';
import { useRelatedProducts } from '../../../hooks/product/productSizes';
import { useExtraSections } from '../../../hooks/product/useExtraDetails';
import { useIgnoreSecondBackAfterChange } from '../../../hooks/product/useIgnoreSecondBackAfterChange';
import { useModifiersHandler } from '../../../hooks/product/useModifiersHandler';
import { t } from '../../../locales/t';
import { useModalPageHeader } from '../../../navigation/headers/useModalPageHeader';
import { useAppSelector } from '../../../store/hooks';
import { carryOverChoices } from '../../../store/select/carryOverChoices';
import { select } from '../../../store/select/select';
import { findModifier } from '../../../utils/product/changeSelection';
import { displayedItemPrice } from '../../../utils/product/choicePrices';
import {
  canChooseSeveral,
  hasRadioButtons,
  outcomeOfPressIgnoringMinimum,
  quantityOf,
  stepperState,
} from '../../../utils/product/groupPress';
import { groupsToChoose, lacksChoice } from '../../../utils/product/groupsToChoose';
import { withoutOptionalSoldOut } from '../../../utils/product/soldOutChoices';
import { joinForAnalytics, modifierNamesIn } from '../list/analyticsNames';
import { ModifierFrame, ModifierSectionList } from '../list/ModifierFrame';
import { SectionHeaderExtended } from '../list/SectionHeaderExtended';
import { useRowActions } from '../list/useWorkingSelection';
import { SauceListItem } from '../sauces/SauceListItem';

type Selection = SelectedModifierGroup[];

/** Reports all chosen options to analytics, even those that haven't changed. */
function logOptions(name: string | undefined, groups: GroupLimits[], before: Selection, after: Selection) {
  const removed = groups.flatMap((group) =>
    modifierNamesIn(
      before,
      group,
      ({ productId, quantity }) => quantity > 0 && !findModifier(after, group.productGroupId, productId)?.quantity,
    ),
  );
  const chosen = groups.flatMap((group) => modifierNamesIn(after, group));
  if (removed.length > 0) handleModifyExtraAnalytics(name, joinForAnalytics(removed), false);
  if (chosen.length > 0) handleModifyExtraAnalytics(name, joinForAnalytics(chosen), true);
}

/** The "extra" and "on the side" versions would repeat the regular sauces. Keeps a version that is already chosen. */
function withOneRowPerSauce({ title, data }: NamedModifierSection, initialSelection: Selection): NamedModifierSection {
  const variantOf = (item: FilledModifierItem) => sauceVariantOf(item, title.modifierGroupType);
  const hasRegularSauces = data.some((item) => variantOf(item) === 'reg');
  if (!hasRegularSauces) return { title, data };
  const wasChosen = (item: FilledModifierItem) =>
    !!findModifier(initialSelection, title.productGroupId, item.modifierProductId)?.quantity;
  return { title, data: data.filter((item) => ['reg', undefined].includes(variantOf(item)) || wasChosen(item)) };
}

/** Shows the sizes and the modifiers of one extra, such as a dip. `ModifyList` is similar, but shows no sizes. */
export function ModifyModifierList({ navigation, route: { params } }: ScreenProps<'MODIFY_MODIFIER_MODAL'>) {
  const { productId, displayName, modifySections, preSelectedModifiers = [] } = params;
  const appStore = useStore<RootState>();
  const [chosenId, setChosenId] = useState(productId);
  const chosen = useAppSelector(select.product.byId(chosenId));
  const products = useAppSelector(select.menu.products);
  const sizes = useRelatedProducts(productId);
  const variantSections = useExtraSections(chosenId);
  // The list doesn't show sold-out choices, but they would still count towards the group's maximum.
  const [initialSelection] = useState(() => withoutOptionalSoldOut(productId, preSelectedModifiers, products));
  const handler = useModifiersHandler(initialSelection);
  const selection = handler.modifiers;
  useIgnoreSecondBackAfterChange(selection);
  useIgnoreSecondBackAfterChange(chosenId);

  const count = modifySections[0]?.title.maxQuantity ?? 1;
  useModalPageHeader({ title: t('menu.productDetails.modifierSelection.modifyModifier', { count, displayName }) });

  const sections = (chosenId === productId ? modifySections : variantSections).map((section) =>
    withOneRowPerSauce(section, initialSelection),
  );
  const groups = sections.map(({ title, data }) => ({ ...title, modifierItems: data }));
  const hasVariants = !!params.isRelatedModifierAvailable || !!params.isOptionModifierAvailable;
  // By design, an extra with sizes can be saved without a change, to confirm the preselected size.
  const canBeSaved =
    !isDeepEqual(selection, preSelectedModifiers) || (hasVariants && (sizes.length > 0 || chosenId !== productId));
  const isIncomplete = groupsToChoose(groups, selection, products).length > 0;

  const ownChoicesOf = (item: FilledModifierItem, group: GroupLimits) =>
    handler.getModifiersOfModifier(group.productGroupId, item.modifierProductId);

  const outcomeOf = (item: FilledModifierItem, group: GroupLimits) =>
    outcomeOfPressIgnoringMinimum(selection, group, item, hasRadioButtons(group));

  const choose = (item: FilledModifierItem, group: GroupLimits, units?: number) =>
    applyModifierPress(handler, outcomeOf(item, group), group, item, units);

  const saveOptions = useEventCallback((item: FilledModifierItem, group: GroupLimits, ownChoices: Selection) => {
    if (quantityOf(selection, group, item) === 0) choose(item, group);
    handler.setModifiersOfModifier(group.productGroupId, item.modifierProductId, ownChoices);
  });

  const modify = useEventCallback((item: FilledModifierItem, group: GroupLimits) => {
    const { modifierProductId: id } = item;
    navigation.navigate('MODIFY_LIST', {
      id,
      selectedModifiers:
        ownChoicesOf(item, group) ??
        collectProductSelectedModifiers(select.product.filledModifiers(id)(appStore.getState())),
      onModifiersChange: (ownChoices) => saveOptions(item, group, ownChoices),
    });
  });

  const actions = useRowActions(handler, (item, group, units) => {
    const asChosen = { productId: item.modifierProductId, modifierGroups: ownChoicesOf(item, group) };
    // Before an item is added, the customer must make its required choices.
    if (outcomeOf(item, group) !== 'remove' && lacksChoice(asChosen, products)) modify(item, group);
    else choose(item, group, units);
  });

  function chooseVariant(id: string) {
    setChosenId(id);
    handler.onModifiersChange(carryOverChoices(appStore.getState(), id, chosenId, selection));
  }

  function save() {
    params.onModifiersChange(selection, hasVariants ? chosen : undefined);
    logOptions(displayName, groups, initialSelection, selection);
  }

  return (
    <ModifierFrame
      testID="extrasProductModifyModifierScreenContainer"
      isConfirmDisabled={!canBeSaved || isIncomplete}
      onConfirm={save}
    >
      <ModifierSectionList
        sections={sections}
        listHeader={
          hasVariants ? (
            <VariantSelector extraId={productId} sizes={sizes} chosen={chosen} onPress={chooseVariant} />
          ) : null
        }
        renderHeader={(group) => (group.displayName ? <SectionHeaderExtended headerText={group.displayName} /> : null)}
        renderRow={(item, group) => {
          const { withoutAnything, minQuantity = 0 } = item;
          const isRadio = hasRadioButtons(group);
          const quantity = quantityOf(selection, group, item);
          const hasStepper =
            quantity > 0 && !isRadio && !withoutAnything && minQuantity < 1 && canChooseSeveral(group, item);
          return (
            <SauceListItem
              item={item}
              group={group}
              quantity={quantity}
              price={displayedItemPrice(chosen.modifiers, selection, group.productGroupId, item)}
              ownChoices={ownChoicesOf(item, group)}
              actions={actions}
              onModifyPress={modify}
              type={isRadio ? EActiveElement.radio : EActiveElement.checkbox}
              disabled={outcomeOfPressIgnoringMinimum(selection, group, item, isRadio) === 'refuse'}
              heatTestID={`${item.displayName} - modifyModifierListItemHeatMeter`}
              {...(hasStepper ? stepperState(selection, group, item) : undefined)}
            />
          );
        }}
      />
    </ModifierFrame>
  );
}

type Product = Partial<MenuProduct>;
type SelectorProps = { extraId: string; sizes: Product[]; chosen: Product; onPress: (id: string) => void };

/** Shows the extra's sizes or, if there are none, its options. */
function VariantSelector({ extraId, sizes, chosen, onPress }: SelectorProps) {
  const sizeGroups = useAppSelector(select.menu.sizeGroups);
  const options = useAppSelector(select.product.optionProductsById(extraId));
  const hasSizes = sizes.length > 0;

  return (
    <>
      <SectionHeaderExtended
        headerText={
          hasSizes ? t('menu.productDetails.groupSelectors.size') : t('menu.productDetails.groupSelectors.options')
        }
        subheaderText={hasSizes ? t('menu.productDetails.groupSelectors.sizeSubtitle') : undefined}
      />
      <GroupSelectorList
        testID="modifyModifierProductSizeContainer"
        productGroup={sizes
          .filter((size) => size.isAvailable)
          .map((size) => ({ ...size, sizeGroupName: sizeGroups[size.size ?? '']?.name }))}
        optionProducts={options?.flatMap((option) => (option?.isAvailable ? option : []))}
        selectedGroup={hasSizes ? chosen.size : chosen.id}
        getSubText={({ defaultPrice = 0 }) => inDollars(defaultPrice)}
        onPress={onPress}
      />
    </>
  );
}
