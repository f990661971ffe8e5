import { useNavigation } from '@react-navigation/native';
import type { ComboDraft, ComboItemEdit, ProductDetailsParams } from '../../../../config/navigation/params/product';
import { EModalScreens } from '../../../../config/navigation/routes';
import { useMissingChoiceText } from '../../../../hooks/product/useMissingChoice';
import { t } from '../../../../locales/t';
import { useModalPageHeader } from '../../../../navigation/headers/useModalPageHeader';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { getAvailableSelectedModifiers } from '../../../../utils/product/soldOutChoices';
import { useResizeCombo } from '../../combo/useResizeCombo';
import { useSizesInMenu } from '../../shared/useLastKnownProduct';
import { useProductExperimentEvents } from '../../shared/usePageAnalytics';
import { ProductDetailsComponentNobix } from '../page/ProductDetailsComponentNobix';
import { ButtonGroupNobix } from '../parts/ButtonGroupNobix';
import { useLogComboView } from './comboAnalytics';
import type { ComboPageNavigationProp } from './comboSteps';
import { useComboItemPage } from './useComboItemPage';

type Props = { params: ProductDetailsParams; review: ComboItemEdit; draft: ComboDraft };

/** Opened from the combo's last page. Some items, such as drinks, open `PRODUCT_CUSTOMIZE` instead. */
export function CustomizeComboItemPage({ params, review, draft }: Props) {
  const navigation = useNavigation<ComboPageNavigationProp>();
  const products = useAppSelector(select.menu.products);
  const resizeCombo = useResizeCombo(params.id);
  const { layout, choices, child, combo } = useComboItemPage(draft, review.position);
  const sizes = useSizesInMenu(combo);
  const itemId = child?.productId ?? '';
  const item = products[itemId];
  const missingChoiceText = useMissingChoiceText(itemId, child?.modifierGroups);

  const trackSave = useProductExperimentEvents(itemId);
  useLogComboView(params, choices);
  useModalPageHeader({ title: t('menu.productDetails.customize', { value: item?.displayName ?? '' }) });

  function save() {
    review.onApply(getAvailableSelectedModifiers(child?.modifierGroups ?? [], products), choices.condimentCounts);
    trackSave();
    navigation.goBack();
  }

  function showSize(id: string) {
    if (id === params.id) return;
    navigation.replace(EModalScreens.PRODUCT_COMBO_MODIFY, {
      ...params,
      id,
      // Without `bagReview`, the combo's first page opens. Start there, because the new size can change all items.
      bagReview: undefined,
      previousChildProducts: resizeCombo(choices.selectedChildProducts, id),
      selectedCondiments: choices.condimentCounts,
    });
  }

  return (
    <ProductDetailsComponentNobix
      {...layout}
      shownId={itemId}
      comboProductId={params.id}
      displayName={item?.displayName}
      isAvailable={!!item?.isAvailable}
      subtitles={{ price: choices.summary.totalPrice, calories: choices.summary.totalCalories }}
      sizes={{ products: sizes, selected: combo.size, onPress: showSize }}
      buttonGroup={
        <ButtonGroupNobix
          text={t('menu.productDetails.saveButton')}
          onActionPress={save}
          isDisabled={!!missingChoiceText}
          message={missingChoiceText}
          secondary={{ text: t('menu.productDetails.cancelButton'), onPress: navigation.goBack }}
        />
      }
    />
  );
}
