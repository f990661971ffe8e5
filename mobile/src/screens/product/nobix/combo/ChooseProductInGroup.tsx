import { EModifierGroupType, type FilledSlotEntry, isDeepEqual } from '@corvane/core';
import { hideToast, showToast, useEventCallback, useToastOptions } from '@corvane/ui-kit';
import { useEffect, useRef, useState } from 'react';
import { ProductInGroupTile, type TileChoice } from '../../../../components/choiceTiles/ProductInGroupTile';
import { AMOUNT_OF_KIDS_BEVERAGES_TO_SHOW, ITEM_TYPE } from '../../../../config/constants/menu';
import { goBack } from '../../../../config/navigation/navigationRef';
import type { ScreenProps } from '../../../../config/navigation/routeParams';
import { EModalScreens } from '../../../../config/navigation/routes';
import { useMissingChoiceText } from '../../../../hooks/product/useMissingChoice';
import { t } from '../../../../locales/t';
import { useModalPageHeader } from '../../../../navigation/headers/useModalPageHeader';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { UnderlinedButton } from '../../../../theme/shared/appButtons';
import { getCustomizableModifierGroups } from '../../../../utils/product/modifierGroups';
import { ButtonGroupNobix } from '../parts/ButtonGroupNobix';
import { NobixPageFrame } from '../parts/NobixPageFrame';
import { useShouldShowSodiumWarning } from '../parts/sodium';
import { TileGrid } from '../tiles/TileGrid';
import { sodiumOfModifiers } from './comboSodium';
import { useDraftChoices } from './useComboDraft';
import { useProductTagItemTypeWithModifierGroupType } from './useProductTagItemTypeWithModifierGroupType';

/** The tile needs a list of sizes (`products`), even if the item has only one size. */
const asGroup = (entry: FilledSlotEntry): FilledSlotEntry =>
  entry.products ? entry : { id: entry.id, name: entry.displayName, products: [entry] };

const sectionOf = (tile: FilledSlotEntry) => tile.products?.[0]?.comboSection ?? '';

const sentenceCase = (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();

/** With `isReplace`, the choice is only kept if the customer presses Save. */
export function ChooseProductInGroup({ navigation, route: { params } }: ScreenProps<'PRODUCT_CHOOSE_ITEM_GROUP'>) {
  const { draft, position, isReplace } = params;
  const { slots, selectedChildProducts, summary, sodiumContent } = useDraftChoices(draft);
  const child = selectedChildProducts[position];
  const products = useAppSelector(select.menu.products);
  const ownGroups = useAppSelector(select.product.filledModifiers(child?.productId));
  const missingChoiceText = useMissingChoiceText(child?.productId, child?.modifierGroups);
  const showsSodium = useShouldShowSodiumWarning(sodiumContent);
  // Leave room for a tab bar, because the customer may go back to a page with one while the toast is visible.
  const toastOptions = useToastOptions({ useBottomCTAOffset: true, useTabBarOffset: true });
  const toast = (text: string) => showToast(text, undefined, toastOptions);

  const slotName = slots[position]?.displayName ?? '';
  const tiles = (slots[position]?.products ?? []).map(asGroup);
  const { isModifierItemTagsWithGroupTypeAvailable: isKidsDrinks, selectedProductInProductGroup: chosenTiles } =
    useProductTagItemTypeWithModifierGroupType({
      productGroup: { products: tiles },
      selectedProduct: child,
      modifierGroupTypeCollections: [EModifierGroupType.DRINKS],
      tagsItemTypeCollections: ITEM_TYPE,
      tags: isReplace ? undefined : products[draft.id]?.tags,
    });
  const kidsTiles = chosenTiles.length > 0 ? chosenTiles : tiles.slice(0, AMOUNT_OF_KIDS_BEVERAGES_TO_SHOW);
  const shownTiles = isKidsDrinks ? kidsTiles : tiles;

  const logShown = useEventCallback(() => void params.logAnalyticsEvent?.());
  useEffect(logShown, [logShown]);

  const [initialChoices] = useState(selectedChildProducts);
  const isSaved = useRef(false);
  const undoChanges = useEventCallback(() => {
    if (!isReplace || isSaved.current || isDeepEqual(selectedChildProducts, initialChoices)) return;
    draft.setSelectedChildProducts(initialChoices);
    // The toast may name the item whose selection was just undone.
    hideToast();
  });
  // Also runs for the phone's Back button. After a press on Save, `undoChanges` does nothing.
  useEffect(() => navigation.addListener('beforeRemove', undoChanges), [navigation, undoChanges]);

  const value = sentenceCase(slotName);
  useModalPageHeader({
    title: isReplace ? t('menu.productDetails.replace', { value }) : t('menu.productDetails.choose', { value }),
    button: isReplace ? 'close' : 'back',
    testID: 'chooseGroupItemBackButton',
    onClose: params.onClose,
  });

  const choose = useEventCallback(({ product, showToastOnSelect, productLabel, isAnotherSize }: TileChoice) => {
    draft.onChildProductChange(product, position);
    if (product && isAnotherSize) params.onSizeChange?.();
    if (showToastOnSelect) toast(t('menu.productDetails.itemHasBeenSelected', { item: productLabel }));
  });

  function customize() {
    if (!child) return;
    navigation.navigate(EModalScreens.PRODUCT_CUSTOMIZE, {
      selectedProductId: child.productId,
      preselectedModifiers: child.modifierGroups,
      selectedChildProductsSodiumContent: sodiumContent - sodiumOfModifiers(child.modifierGroups, products),
      onApply(groups) {
        draft.onChildProductModifierChange(position, groups);
        toast(t('menu.productDetails.customized', { item: slotName.toLowerCase() }));
      },
    });
  }

  function saveAndContinue() {
    isSaved.current = true;
    params.onNext();
  }

  const viewAll = () =>
    navigation.push(EModalScreens.PRODUCT_CHOOSE_ITEM_GROUP, {
      draft,
      position,
      isReplace: true,
      onNext: goBack,
    });

  const bar = (
    <ButtonGroupNobix
      text={missingChoiceText ?? (isReplace ? t('buttons.save') : t('menu.productDetails.next'))}
      price={isReplace || missingChoiceText ? undefined : summary.totalPrice}
      isDisabled={!child}
      onActionPress={missingChoiceText ? customize : saveAndContinue}
      secondary={{
        text: t('menu.productDetails.modify'),
        onPress: customize,
        isDisabled: getCustomizableModifierGroups(ownGroups).length === 0,
      }}
    />
  );
  const viewAllText = t('orders.viewAllTotalProducts', { totalProducts: tiles.length });

  return (
    <NobixPageFrame hasSodiumIcon showsSodiumWarning={showsSodium} footer={bar}>
      {[...new Set(shownTiles.map(sectionOf))].map((section) => (
        <TileGrid
          key={section}
          title={section}
          titleTestID={`side_title_${section}`}
          action={isKidsDrinks ? <UnderlinedButton text={viewAllText} onPress={() => viewAll()} /> : undefined}
        >
          {shownTiles
            .filter((tile) => sectionOf(tile) === section)
            .map((tile) => (
              <ProductInGroupTile
                key={tile.id}
                group={tile}
                selectedProduct={chosenTiles.includes(tile) ? child : null}
                setSelectedProduct={choose}
              />
            ))}
        </TileGrid>
      ))}
    </NobixPageFrame>
  );
}
