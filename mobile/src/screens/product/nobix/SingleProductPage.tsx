import { type RootState, roundToCents, useProductModifiers } from '@corvane/core';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { logMakeProductACombo } from '../../../analytics/events/products';
import { OPTIMIZELY_ADD_TO_BAG_REDIRECT_EXPERIMENT } from '../../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../../analytics/experiments/useOptimizelyDecision';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { FROM_EMPTY_BAG_FAVORITES, listNameOf } from '../../../components/productPage/productOrigin';
import type { CondimentCounts, ProductDetailsParams } from '../../../config/navigation/params/product';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { EMenuTabScreens } from '../../../config/navigation/routes';
import { limitQuantityToRoom } from '../../../hooks/bag/quantityLimits';
import { useFavoriteHeart } from '../../../hooks/favorites/useFavoriteHeart';
import { useSelectedItemPriceAndCalories } from '../../../hooks/product/priceAndCalories';
import { useCondimentsState } from '../../../hooks/product/useCondimentsState';
import { useIgnoreSecondBackAfterChange } from '../../../hooks/product/useIgnoreSecondBackAfterChange';
import { useMissingChoiceText } from '../../../hooks/product/useMissingChoice';
import { useSelectionHandler } from '../../../hooks/product/useModifiersHandler';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { carryOverChoicesToCombo } from '../../../store/select/carryOverChoices';
import { select } from '../../../store/select/select';
import { handleNavigation } from '../../../utils/navigation/handleNavigation';
import { openBag } from '../../../utils/navigation/openTab';
import { canBeMade } from '../../../utils/product/availability';
import { getItemSize } from '../../../utils/product/getItemSize';
import { filterSelectedModifiers } from '../../../utils/product/modifierGroups';
import { createRemovalTest, hasUnavailableModifiers } from '../../../utils/product/selectionAvailability';
import { getAvailableSelectedModifiers } from '../../../utils/product/soldOutChoices';
import { findUnofferedChoices, unofferedChoicesNote } from '../shared/unofferedChoices';
import { useLastKnown } from '../shared/useLastKnownProduct';
import { useProductExperimentEvents } from '../shared/usePageAnalytics';
import { usePageProduct } from '../shared/usePageProduct';
import { ProductDetailsComponentNobix } from './page/ProductDetailsComponentNobix';
import { ButtonGroupNobix } from './parts/ButtonGroupNobix';
import { useItemAnalytics, useSaveToBag } from './useSaveToBag';

export function SingleProductPage({ params }: { params: ProductDetailsParams }) {
  const { id, lineItemId, from, index } = params;
  const { getState } = useStore<RootState>();
  const navigation = useNavigation<ScreenProps<'SINGLE_PRODUCT_DETAILS'>['navigation']>();
  const { product, products, name, quantifier, sizes, lowestPrice, isOutOfHours, savedModifiers } =
    usePageProduct(params);
  // If a newly selected restaurant doesn't sell this size, `carryTo` still needs the last known modifier groups.
  const groups = useLastKnown(useAppSelector(select.product.filledModifiers(id)), !!products[id]);
  const sizeName = useAppSelector((state) => select.menu.sizeGroups(state)[product.size ?? '']?.name);
  const redirect = useOptimizelyDecision(OPTIMIZELY_ADD_TO_BAG_REDIRECT_EXPERIMENT);

  const choosing = useProductModifiers(groups, savedModifiers, createRemovalTest(products));
  const { choice, selectedModifiers: selection, onModifiersChange, carryTo } = choosing;
  useIgnoreSecondBackAfterChange(choice);
  const handler = useSelectionHandler(selection, onModifiersChange);
  const [condimentCounts, setCondimentCounts] = useState<CondimentCounts>({});
  const condiments = useCondimentsState([id], condimentCounts, setCondimentCounts);
  const bag = useSaveToBag(params, quantifier, condiments);

  // Sold-out modifiers must neither be ordered nor charged.
  const inStock = getAvailableSelectedModifiers(selection, products);
  const { displayName } = product;
  const summary = useSelectedItemPriceAndCalories({
    id,
    selectedModifiers: inStock,
    price: lowestPrice.price,
    defaultPrice: products[id]?.defaultPrice,
  });
  const sodium = useAppSelector(select.product.sodiumContentWithSelectedModifiersById(id, inStock));
  const { productQuantity, isProductQuantifierEnabled: hasStepper } = quantifier;
  const linePrice = roundToCents(summary.totalPrice * productQuantity);

  const heart = useFavoriteHeart({
    productId: id,
    displayName,
    quantity: productQuantity,
    modifierGroups: filterSelectedModifiers(selection, groups),
  });

  const trackAddition = useProductExperimentEvents(id);
  const reported = { displayName, productId: id, price: summary.totalPrice, quantity: productQuantity };
  const item = { ...reported, lineItemId, index, listName: listNameOf(from), isFavorite: heart.isAddedToFavorites };
  const logAddition = useItemAnalytics({ ...item, selectedModifiers: selection });

  function save() {
    const line = {
      productId: id,
      price: lowestPrice.price,
      priceType: lowestPrice.type,
      quantity: productQuantity,
      modifierGroups: inStock,
    };
    if (lineItemId !== undefined) {
      bag.update({ ...line, lineItemId }, reported);
      return navigation.goBack();
    }

    const notice = { name: displayName, price: linePrice, itemSize: getItemSize(sizeName) };
    const outcome = bag.add({ ...line, displayName, index }, notice, reported);
    if (outcome === 'noStore') return;
    trackAddition();
    logAddition({ ...item, selectedModifiers: inStock });
    if (outcome === 'atLimit') openBag();
    else handleNavigation(navigation, redirect);
  }

  function showSize(sizeId: string) {
    if (sizeId === id) return;
    carryTo(select.product.filledModifiers(sizeId)(getState()));
    navigation.setParams({ id: sizeId, from: from === FROM_EMPTY_BAG_FAVORITES ? ERouteNames.EMPTY_BAG : from });
  }

  const isEditing = lineItemId !== undefined;
  const missingChoiceText = useMissingChoiceText(id, selection);
  const unofferedNote = unofferedChoicesNote(choice ? findUnofferedChoices(choice, groups, products) : []);
  const note = isEditing ? undefined : t('rewards.note');
  const combo = isEditing ? undefined : products[product.upgradeProducts?.[0] ?? ''];
  function makeItACombo() {
    if (!combo) return;
    logMakeProductACombo(combo);
    navigation.push(EMenuTabScreens.COMBO_PRODUCT_DETAILS, {
      id: combo.id,
      selectedModifiers: carryOverChoicesToCombo(getState(), combo.id, id, selection),
      isOverDish: true,
      selectedCondiments: condimentCounts,
      quantity: limitQuantityToRoom(getState(), combo.id, productQuantity),
    });
  }
  const comboButton = {
    text: t('menu.productDetails.makeItACombo'),
    onPress: makeItACombo,
    isDisabled: hasUnavailableModifiers(selection, products),
  };

  return (
    <ProductDetailsComponentNobix
      shownId={id}
      includedModifiersProductId={id}
      displayName={name}
      isAvailable={canBeMade(id, products)}
      isOutOfHours={isOutOfHours}
      subtitles={{
        price: summary.totalPrice,
        calories: summary.totalCalories,
        defaultPrice: summary.totalDefaultPrice,
        priceType: lowestPrice.type,
      }}
      sizes={{ products: sizes, selected: product.size, onPress: showSize }}
      modifierHandlers={handler}
      condiments={condiments}
      sodiumContent={sodium + condiments.selectedCondimentsSodiumContent}
      heart={heart}
      onMakeComboPress={combo && hasStepper && product.makeItAMeal ? makeItACombo : undefined}
      buttonGroup={
        <ButtonGroupNobix
          text={isEditing ? t('menu.productDetails.updateBag') : t('menu.productDetails.addToBag')}
          onActionPress={save}
          isProductUpdating={isEditing}
          isDisabled={(!isEditing && bag.isAddDisabled) || !!missingChoiceText}
          price={linePrice}
          quantifier={quantifier}
          secondary={combo && !hasStepper ? comboButton : undefined}
          message={missingChoiceText ?? unofferedNote ?? note}
        />
      }
    />
  );
}
