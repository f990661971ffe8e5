import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { logComboProgressionEvent } from '../../../../analytics/events/products';
import type { ComboDraft, ProductDetailsParams } from '../../../../config/navigation/params/product';
import { EModalScreens } from '../../../../config/navigation/routes';
import { useMissingChoiceText } from '../../../../hooks/product/useMissingChoice';
import { t } from '../../../../locales/t';
import { useResizeCombo } from '../../combo/useResizeCombo';
import { unofferedChoicesNote } from '../../shared/unofferedChoices';
import { useLastKnown, useSizesInMenu } from '../../shared/useLastKnownProduct';
import { useProductExperimentEvents } from '../../shared/usePageAnalytics';
import { ProductDetailsComponentNobix } from '../page/ProductDetailsComponentNobix';
import { ButtonGroupNobix } from '../parts/ButtonGroupNobix';
import { useLogComboView } from './comboAnalytics';
import { type ComboPageNavigationProp, closeComboPage, openComboStep } from './comboSteps';
import { useComboItemPage } from './useComboItemPage';

/** The first step, in which the customer chooses the combo's size and customizes its entrée. */
export function ComboStartPage({ params, draft }: { params: ProductDetailsParams; draft: ComboDraft }) {
  const navigation = useNavigation<ComboPageNavigationProp>();
  const route = useRoute();
  const resizeCombo = useResizeCombo(params.id);
  const { layout, choices, child, combo } = useComboItemPage(draft, 0);
  const sizes = useSizesInMenu(combo);
  const missingChoiceText = useMissingChoiceText(child?.productId, child?.modifierGroups);
  // False if a newly selected restaurant doesn't sell this size. `choices` contains no items then.
  const isSizeInMenu = choices.slots.length > 0;
  // `showSize` transfers the last known items to the size that the customer selects next.
  const items = useLastKnown(choices.selectedChildProducts, isSizeInMenu);
  const comboName = combo.displayName;

  useProductExperimentEvents(params.id);
  useLogComboView(params, choices);
  useEffect(() => void logComboProgressionEvent(comboName, '1'), [comboName]);

  function start() {
    const isModal = route.name === EModalScreens.PRODUCT_COMBO_MODIFY;
    const closePage: ProductDetailsParams['onAddToBag'] = (category) => closeComboPage(navigation, route.key, category);
    // If this page is a modal, `closeComboModals` closes it, and `params.onAddToBag` closes the combo's page behind it.
    openComboStep({ params, draft, comboName, onAddToBag: isModal ? params.onAddToBag : closePage }, 1, isModal);
  }

  function showSize(id: string) {
    if (id === params.id) return;
    navigation.setParams({ id, previousChildProducts: resizeCombo(items, id) });
  }

  return (
    <ProductDetailsComponentNobix
      {...layout}
      fromCombo
      comboProductId={params.id}
      sizes={{ products: sizes, selected: combo.size, onPress: showSize }}
      buttonGroup={
        <ButtonGroupNobix
          isCombo
          text={t('menu.productDetails.next')}
          price={layout.subtitles.price}
          isDisabled={!!missingChoiceText}
          message={missingChoiceText ?? unofferedChoicesNote(choices.unofferedChoices)}
          onActionPress={start}
        />
      }
    />
  );
}
