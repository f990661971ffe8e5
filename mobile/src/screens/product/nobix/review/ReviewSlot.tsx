/*
 * Draws one slot of the combo under review: its heading, a replace button, a warning about
 * sold-out modifiers and the card of the chosen item. The slot finds its choice by position and
 * writes changes back to the draft by the same position, so the order of slots and choices must
 * agree. Replacing and modifying happen on other modal screens, which receive the draft or
 * callbacks that write to it. A toast then confirms the update.
 */
import type { FilledChildSlot, SelectedModifierGroup } from '@corvane/core';
import { HeaderThree, showToast, useToastOptions } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import {
  logComboModifyAddSelection,
  logComboModifyRemoveSelection,
  logComboReplace,
} from '../../../../analytics/events/products';
import type { IProductData } from '../../../../analytics/productData/getProductDataFiller';
import { goBack } from '../../../../config/navigation/navigationRef';
import type {
  ComboDraft,
  ComboSelectionUpdate,
  ProductDetailsParams,
} from '../../../../config/navigation/params/product';
import type { ScreenProps } from '../../../../config/navigation/routeParams';
import { EModalScreens } from '../../../../config/navigation/routes';
import { useMissingChoiceText } from '../../../../hooks/product/useMissingChoice';
import { t } from '../../../../locales/t';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { UnderlinedButton } from '../../../../theme/shared/appButtons';
import { lineAvailabilityOf } from '../../../../utils/bag/lineProblems';
import { SoldOutModifiersWarning } from '../../shared/SoldOutModifiersWarning';
import { sodiumOfModifiers } from '../combo/comboSodium';
import { entreeSlotName } from '../combo/entreeSlotName';
import { ProductComboCard } from './ProductComboCard';

type Props = {
  slot: FilledChildSlot;
  position: number;
  draft: ComboDraft;
  choices: ComboSelectionUpdate;
  /** For `PRODUCT_COMBO_MODIFY`, which customizes an item and can change the combo's size. */
  pageParams: ProductDetailsParams;
  /** For analytics. */
  getProductData: () => IProductData;
};

/** A slot is one part of a combo, such as the drink. */
export function ReviewSlot({ slot, position, draft, choices, pageParams, getProductData }: Props) {
  const navigation = useNavigation<ScreenProps<'PRODUCT_COMBO_REVIEW'>['navigation']>();
  const products = useAppSelector(select.menu.products);
  const toastOptions = useToastOptions({ useBottomCTAOffset: true });
  const { displayName: slotName = '', isEntree } = slot;
  // Empty when nothing is chosen for this slot. The card and the warning are then left out, while
  // the heading stays and the replace button can still be offered.
  const child = choices.selectedChildProducts[position];
  const hasSeveralItems = slot.products.length > 1;
  // Looks at the first product alone: if that one has nested products, the slot can be replaced
  // even when it offers a single item.
  const hasSizes = !!slot.products[0]?.products;
  // The hook is called even without a child, because hooks must run in the same order on every
  // render.
  const lacksChoice = !!useMissingChoiceText(child?.productId, child?.modifierGroups);
  // A missing choice goes first: the warning waits until the item has its required choices, and
  // meanwhile the page's main button asks for them.
  const hasSoldOutModifiers = child && !lacksChoice && lineAvailabilityOf(child, products) === 'needsChange';

  const showUpdated = () =>
    showToast(t('menu.productDetails.updated', { item: slotName.toLowerCase() }), undefined, toastOptions);

  // Shared by the warning and both editing screens, so each change of modifiers is stored and
  // confirmed in the same way.
  function setModifiers(groups: SelectedModifierGroup[]) {
    draft.onChildProductModifierChange(position, groups);
    showUpdated();
  }

  // `push` opens a fresh screen even if the same route is already in the stack. `onNext` goes back
  // here, since just this one slot is being replaced.
  const replace = () =>
    navigation.push(EModalScreens.PRODUCT_CHOOSE_ITEM_GROUP, {
      draft,
      position,
      isReplace: true,
      onSizeChange: showUpdated,
      // Wrapped in a function so that the product data is read when the event is logged, not when
      // the screen opens.
      logAnalyticsEvent: () => logComboReplace(getProductData()),
      onNext() {
        showUpdated();
        goBack();
      },
    });

  // An entrée, or the sole item of a slot, opens the page that can change the combo's size, so it
  // needs all the child products and the condiments. Any other item opens a screen that customizes
  // that item alone.
  function modify() {
    if (!child) return;
    if (isEntree || slot.products.length === 1) {
      return navigation.push(EModalScreens.PRODUCT_COMBO_MODIFY, {
        ...pageParams,
        previousChildProducts: choices.selectedChildProducts,
        selectedCondiments: choices.condimentCounts,
        bagReview: {
          position,
          // Condiments are stored first, without a toast. `setModifiers` then stores the groups
          // and shows the toast, so applying both gives one message.
          onApply(groups, condimentCounts) {
            draft.onSelectedCondimentsChange(condimentCounts);
            setModifiers(groups);
          },
        },
      });
    }
    // The sodium passed on leaves out this item's current modifiers, which the customer is about
    // to change. If the combo has 1800 mg and these modifiers make up 300 mg, the screen gets 1500
    // mg. Passing the full 1800 mg would include the old selection. The two log functions are made
    // now, with the product data as it is at this press.
    navigation.navigate(EModalScreens.PRODUCT_CUSTOMIZE, {
      selectedProductId: child.productId,
      preselectedModifiers: child.modifierGroups,
      selectedChildProductsSodiumContent: choices.sodiumContent - sodiumOfModifiers(child.modifierGroups, products),
      onApply: setModifiers,
      logComboModifyAddSelectionEvent: logComboModifyAddSelection(getProductData()),
      logComboModifyRemoveSelectionEvent: logComboModifyRemoveSelection(getProductData()),
    });
  }

  const plainHeading = isEntree ? t('menu.productDetails.entree') : slotName;
  // A name from `entreeSlotName` wins; the plain heading is used when that gives null or
  // undefined.
  const heading = entreeSlotName(choices.slots, position) ?? plainHeading;
  // The text has a place for a value. Leaving it blank and trimming gives the short button text,
  // while the label adds the heading, so that screen readers can tell the slots' buttons apart.
  const replaceText = t('menu.productDetails.replace', { value: '' }).trim();

  return (
    <View style={styles.slot}>
      <View style={styles.header}>
        <HeaderThree role="heading">{heading}</HeaderThree>
        {hasSeveralItems || hasSizes ? (
          <UnderlinedButton
            text={replaceText}
            aria-label={`${replaceText} ${heading}`}
            testID={`replace-${slotName}`}
            onPress={() => replace()}
          />
        ) : null}
      </View>
      {hasSoldOutModifiers ? (
        <SoldOutModifiersWarning
          productId={child.productId}
          selection={child.modifierGroups}
          onChange={(groups) => setModifiers(groups)}
        />
      ) : null}
      {child ? <ProductComboCard product={child} onPress={() => modify()} /> : null}
    </View>
  );
}

/**
 * `minHeight` keeps the headers of slots with and without a replace button equally tall, as long
 * as the content is no taller than 44.
 */
const styles = StyleSheet.create({
  slot: { marginTop: 12 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 44 },
});
