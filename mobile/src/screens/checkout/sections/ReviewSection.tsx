import { derive, type RootState, roundPriceToString } from '@corvane/core';
import { View } from 'react-native';
import { ReviewOrderListItems } from '../../../components/review/ReviewOrderListItems';
import { isBrandIn } from '../../../config/brand';
import { ORDER_ITEMS_TO_SHOW } from '../../../config/constants/orders';
import { BRANDS_WITH_EXPANDED_LINK_FOR_PRODUCTS } from '../../../config/features/checkout';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { getReviewTotals } from '../../../utils/review/totals';
import { CheckoutHeader } from '../CheckoutHeader';
import { checkoutStyles } from '../checkoutStyles';
import type { SectionProps } from '../checkoutTypes';
import { getTallyItemsFromBag } from '../review/getTallyItemsFromBag';
import { TipSection } from '../review/TipSection';
import { useTips } from '../review/useTips';

const reviewLines = derive([select.tally.items, select.bag.itemsWithValidity], (priced, bagLines) =>
  priced.length > 0 ? priced : getTallyItemsFromBag(bagLines),
);

const savingOnMenuPrices = (state: RootState) =>
  Number(select.bag.subtotals(true)(state)) - Number(select.bag.subtotals(false)(state));

export function ReviewSection({ order }: SectionProps) {
  const items = useAppSelector(reviewLines);
  const offers = useAppSelector(select.tally.offersDiscountsExtended);
  const tally = useAppSelector(select.tally.tallyOriginal);
  const hasTotal = useAppSelector(select.tally.hasTotal);
  const saving = useAppSelector(savingOnMenuPrices);
  const totalWithTip = useAppSelector(select.tally.totalAmount);
  const promoCodeId = useAppSelector(select.bag.appliedPromoCode)?.id;
  const isDelivery = useAppSelector(select.user.isDelivery);
  const tipChoice = useTips();

  return (
    <View style={checkoutStyles.section}>
      <CheckoutHeader order={order} text={t('reviewOrder.heading')} />
      <ReviewOrderListItems
        {...getReviewTotals({ ...tally, saving })}
        totalPrice={roundPriceToString(totalWithTip)}
        tip={tipChoice.tips?.length ? roundPriceToString(tipChoice.selectedTip?.amount ?? 0) : undefined}
        items={items}
        offers={offers}
        fees={tally.fees}
        promoCodeId={promoCodeId}
        // Without a price every total would read $0.00.
        removeTotals={!hasTotal}
        isDelivery={isDelivery}
        limit={ORDER_ITEMS_TO_SHOW}
        hasLimit={isDelivery && isBrandIn(BRANDS_WITH_EXPANDED_LINK_FOR_PRODUCTS)}
      >
        <TipSection {...tipChoice} isDelivery={isDelivery} />
      </ReviewOrderListItems>
    </View>
  );
}
