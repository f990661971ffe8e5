import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { logComboProgressionEvent } from '../../../../analytics/events/products';
import type { ComboDraft, ProductDetailsParams } from '../../../../config/navigation/params/product';
import { EModalScreens } from '../../../../config/navigation/routes';
import { useChoiceRequest } from '../../../../hooks/product/useMissingChoice';
import { t } from '../../../../locales/t';
import { useResizeCombo } from '../../combo/useResizeCombo';
import { leftOutNote } from '../../shared/leftOut';
import { useLastKnown, useSizesOnSale } from '../../shared/useKnownProduct';
import { usePageConversions } from '../../shared/usePageAnalytics';
import { ProductDetailsComponentNobix } from '../page/ProductDetailsComponentNobix';
import { ButtonGroupNobix } from '../parts/ButtonGroupNobix';
import { closeComboPage, openStep, type PageNavigation } from './comboWalk';
import { useComboView } from './useComboView';
import { useItemLayout } from './useItemLayout';

/** The first step of a combo: its size and its entrée. */
export function ComboStartPage({ params, draft }: { params: ProductDetailsParams; draft: ComboDraft }) {
  const navigation = useNavigation<PageNavigation>();
  const route = useRoute();
  const resizeCombo = useResizeCombo(params.id);
  const { layout, choices, child, combo } = useItemLayout(draft, 0);
  const sizes = useSizesOnSale(combo);
  const request = useChoiceRequest(child?.productId, child?.modifierGroups);
  // Another size takes over what was chosen, also where this one isn't sold.
  const items = useLastKnown(choices.selectedChildProducts, choices.slots.length > 0);
  const comboName = combo.displayName;

  usePageConversions(params.id);
  useComboView(params, choices);
  useEffect(() => void logComboProgressionEvent(comboName, '1'), [comboName]);

  function start() {
    // As a modal this page is closed by the review. A page of an earlier size may still stand in a tab.
    const isModal = route.name === EModalScreens.PRODUCT_COMBO_MODIFY;
    const closePage: ProductDetailsParams['onAddToBag'] = (category) => closeComboPage(navigation, route.key, category);
    openStep({ params, draft, comboName, onAddToBag: isModal ? params.onAddToBag : closePage }, 1, isModal);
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
          isDisabled={!!request}
          message={request ?? leftOutNote(choices.leftOut)}
          onActionPress={start}
        />
      }
    />
  );
}
