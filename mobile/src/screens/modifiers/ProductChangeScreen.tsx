import { type FilledSlotEntry, type SelectedModifierGroup, useEditableModifiers } from '@corvane/core';
import { EActiveElement, useEventCallback } from '@corvane/ui-kit';
import { memo, useState } from 'react';
import { FlatList } from 'react-native';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_ONE_TAP_ITEM_CHANGE } from '../../config/features/menu';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { EModalScreens } from '../../config/navigation/routes';
import { useIgnoreSecondBackAfterChange } from '../../hooks/product/useIgnoreSecondBackAfterChange';
import { t } from '../../locales/t';
import { useModalPageHeader } from '../../navigation/headers/useModalPageHeader';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { canBeMade } from '../../utils/product/availability';
import { createReplacementItem } from '../../utils/product/createReplacementItem';
import { modifiableGroupsOf } from '../../utils/product/modifiableGroups';
import { createPriceCaloriesString } from '../../utils/product/priceAndCalories';
import { createRemovalTest } from '../../utils/product/selectionAvailability';
import { ChoiceCard } from './list/ChoiceCard';
import { listContentStyle, ModifierFrame } from './list/ModifierFrame';

/** Replaces one item of a combo, such as the drink. */
export function ProductChangeScreen({ navigation, route: { params } }: ScreenProps<'PRODUCT_CHANGE'>) {
  const { products, groupIndex, groupName = '', selectedChildProduct: current } = params;
  const [chosenId, setChosenId] = useState(current?.productId);
  useIgnoreSecondBackAfterChange(chosenId);
  useModalPageHeader({ title: `${t('menu.productDetails.selectAnother')} ${groupName}` });

  const confirmsAtOnce = isBrandIn(BRANDS_WITH_ONE_TAP_ITEM_CHANGE);
  const menu = useAppSelector(select.menu.products);
  const available = products.filter(({ id }) => canBeMade(id, menu));
  const chosen = available.find(({ id }) => id === chosenId);

  // For some brands, the combo page would reset the modifiers of an unchanged item.
  function handBack(product?: FilledSlotEntry) {
    if (product && product.id !== current?.productId) params.onChildProductChange(product, groupIndex);
  }

  const press = useEventCallback((product: FilledSlotEntry) => {
    if (!confirmsAtOnce) return setChosenId(product.id);
    handBack(product);
    navigation.goBack();
  });

  const modify = useEventCallback((product: FilledSlotEntry) => {
    const ownGroups = product.id === current?.productId ? current.modifierGroups : undefined;
    navigation.navigate(EModalScreens.PRODUCT_MODIFY, {
      id: product.id,
      selectedModifiers:
        ownGroups ?? createReplacementItem(current, product, products, createRemovalTest(menu)).modifierGroups ?? [],
      modifiersTitle: product.displayName,
      // The modify screen closes itself. Close this screen, too, to return to the combo.
      onModifiersChange(groups: SelectedModifierGroup[]) {
        handBack(product);
        params.handleChildProductModify?.(groupIndex, groups);
        navigation.goBack();
      },
    });
  });

  return (
    <ModifierFrame hasButtons={!confirmsAtOnce} onConfirm={() => handBack(chosen)}>
      <FlatList
        data={confirmsAtOnce ? available : products}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <ProductChangeItem
            product={item}
            isSoldOut={!available.includes(item)}
            selected={item === chosen}
            onPress={press}
            handleProductModify={confirmsAtOnce ? undefined : modify}
          />
        )}
        contentContainerStyle={listContentStyle}
      />
    </ModifierFrame>
  );
}

type RowAction = (product: FilledSlotEntry) => void;
type ItemProps = {
  product: FilledSlotEntry;
  isSoldOut: boolean;
  selected: boolean;
  onPress: RowAction;
  handleProductModify?: RowAction;
};

const ProductChangeItem = memo(function ProductChangeItem(props: ItemProps) {
  const { product, isSoldOut, selected, onPress, handleProductModify } = props;
  const groups = useAppSelector(select.product.filledModifiers(product.id));
  const isEditable = useEditableModifiers(modifiableGroupsOf(groups, useAppSelector(select.menu.products)));
  const takesOrders = useAppSelector(select.user.orderAheadAvailable);

  return (
    <ChoiceCard
      productId={product.id}
      title={product.displayName}
      testID={product.displayName}
      subtitle={createPriceCaloriesString(product.defaultPrice, product.nutritionData?.calories, { pricePrefix: '+ ' })}
      type={EActiveElement.radio}
      selected={selected}
      isSoldOut={isSoldOut}
      isModifyingAvailable={!!handleProductModify && !!isEditable && !!takesOrders}
      onPress={() => onPress(product)}
      onProductModify={() => handleProductModify?.(product)}
    />
  );
});
