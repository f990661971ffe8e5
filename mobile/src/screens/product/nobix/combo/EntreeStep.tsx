import { listNameOf } from '../../../../components/productPage/productOrigin';
import type { ComboStep, ProductDetailsParams } from '../../../../config/navigation/params/product';
import { useMissingChoiceText } from '../../../../hooks/product/useMissingChoice';
import { t } from '../../../../locales/t';
import { useProductExperimentEvents } from '../../shared/usePageAnalytics';
import { ProductDetailsComponentNobix } from '../page/ProductDetailsComponentNobix';
import { ButtonGroupNobix } from '../parts/ButtonGroupNobix';
import { useItemAnalytics } from '../useSaveToBag';
import { useComboItemPage } from './useComboItemPage';

/** For an additional entrée, such as a second burger. `ComboStartPage` customizes the first entrée. */
export function EntreeStep({ params: { id, from, index }, step }: { params: ProductDetailsParams; step: ComboStep }) {
  const { layout, child } = useComboItemPage(step.draft, step.position);
  const { entreeTitle, ...page } = layout;
  const missingChoiceText = useMissingChoiceText(child?.productId, child?.modifierGroups);
  const { price } = page.subtitles;

  useProductExperimentEvents(id);
  useItemAnalytics({
    productId: id,
    quantity: 1,
    price,
    selectedModifiers: child?.modifierGroups,
    listName: listNameOf(from),
    index,
  });

  return (
    <ProductDetailsComponentNobix
      {...page}
      displayName={entreeTitle ?? page.displayName}
      fromCombo
      buttonGroup={
        <ButtonGroupNobix
          isCombo
          text={t('menu.productDetails.next')}
          price={price}
          isDisabled={!!missingChoiceText}
          message={missingChoiceText ?? t('rewards.note')}
          onActionPress={step.onNext}
        />
      }
    />
  );
}
