import { listNameOf } from '../../../../components/productPage/productOrigin';
import type { ComboStep, ProductDetailsParams } from '../../../../config/navigation/params/product';
import { useChoiceRequest } from '../../../../hooks/product/useMissingChoice';
import { t } from '../../../../locales/t';
import { usePageConversions } from '../../shared/usePageAnalytics';
import { ProductDetailsComponentNobix } from '../page/ProductDetailsComponentNobix';
import { ButtonGroupNobix } from '../parts/ButtonGroupNobix';
import { useItemEvents } from '../useBagSaving';
import { useItemLayout } from './useItemLayout';

/** The step of a combo on which a further entrée is customised. */
export function EntreeStep({ params: { id, from, index }, step }: { params: ProductDetailsParams; step: ComboStep }) {
  const { layout, child } = useItemLayout(step.draft, step.position);
  const { entreeTitle, ...page } = layout;
  const request = useChoiceRequest(child?.productId, child?.modifierGroups);
  const { price } = page.subtitles;

  usePageConversions(id);
  useItemEvents({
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
          isDisabled={!!request}
          message={request ?? t('rewards.note')}
          onActionPress={step.onNext}
        />
      }
    />
  );
}
