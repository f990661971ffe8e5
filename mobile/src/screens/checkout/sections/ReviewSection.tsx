/*
 * Renders the review of the order: its lines, discounts, fees and totals, with the tip choice
 * placed inside the list. Lines come from the priced order once it has any, and from the bag until
 * then. `useTips` joins the options and the selected tip from the store and writes each choice
 * back, so `TipSection` and the tip row in the totals show the same selection.
 */
import {
  type ChildLine,
  completeFromSentLines,
  derive,
  ETipType,
  type PricedLine,
  type PriceType,
  type RootState,
  roundPriceToString,
  type TipOption,
} from '@corvane/core';
import { Divider, Text, TipsNew } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { logSelectedTip } from '../../../analytics/events/payment';
import { ReviewOrderListItems } from '../../../components/review/ReviewOrderListItems';
import { reviewStyles } from '../../../components/review/reviewStyles';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_EXPANDED_LINK_FOR_PRODUCTS, CHECKOUT_NOBIX_ONLY_FEATURE } from '../../../config/features/checkout';
import { useCheckoutHeaders } from '../../../hooks/experiments/checkoutExperiments';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { orderedProducts } from '../../../store/select/tallyProducts';
import { getReviewTotals } from '../../../utils/review/totals';
import { CheckoutHeader } from '../CheckoutHeader';
import { checkoutStyles } from '../checkoutStyles';
import type { CheckoutSectionProps } from '../checkoutTypes';

/**
 * Bag lines may carry a price type, which `getTallyItemsFromBag` passes on. Child items are
 * converted by the same function, at any depth.
 */
type Line = ChildLine & { priceType?: PriceType };

/** Checkout shows the bag's prices until the back end has priced the order. */
const getTallyItemsFromBag = (lines: readonly Line[] = []): PricedLine[] =>
  lines.map(({ lineItemId = 0, productId, price = 0, priceType, quantity, modifierGroups = [], childItems }) => ({
    lineItemId,
    productId,
    price,
    priceType,
    quantity,
    modifierGroups,
    childItems: getTallyItemsFromBag(childItems),
  }));

/**
 * An empty priced list means that there are no prices yet, so the bag's lines take over. Once
 * priced lines exist, `completeFromSentLines` combines them with the ordered products.
 */
const reviewLines = derive(
  [select.tally.items, orderedProducts, select.bag.itemsWithValidity],
  (priced, ordered, bagLines) =>
    priced.length > 0 ? completeFromSentLines(priced, ordered) : getTallyItemsFromBag(bagLines),
);

/**
 * The order of the subtraction matters: swapping the two subtotals would flip the sign of the
 * saving that goes into the totals.
 */
const savingOnMenuPrices = (state: RootState) =>
  Number(select.bag.subtotals(true)(state)) - Number(select.bag.subtotals(false)(state));

const { setSelectedTip } = slices.checkout.actions;
/**
 * Evaluated once, when the module loads, so the brand must be known by then.
 */
const isNobix = isBrandIn(BRAND_IDS.Nobix);

/** `addUpdateTipListener` may preselect a tip before the customer chooses one. */
function useTips() {
  const dispatch = useAppDispatch();
  const options = useAppSelector(select.checkout.tipOptions);
  const selectedTip = useAppSelector(select.checkout.selectedTip);
  const tipError = useAppSelector(select.checkout.tipErrorMessage);

  function onSetTipHandler(tip: TipOption) {
    // For Nobix, a second press on the selected tip clears it. A variable tip is exempt, because
    // typing sends the same id again and again, and the next keystroke would otherwise wipe the
    // amount.
    if (isNobix && tip.id === selectedTip?.id && selectedTip.type !== ETipType.variable) {
      dispatch(setSelectedTip());
      return;
    }
    // The stored amount is never negative and never `NaN`: "-2" becomes 2, and a missing or
    // unreadable amount becomes 0.
    const chosen = { ...tip, amount: Math.abs(Number(tip.amount)) || 0 };
    dispatch(setSelectedTip(chosen));
    // Don't log a tip while the customer types. The amount arrives again when the customer leaves the field.
    const isStillTyping = tip.type === ETipType.variable && chosen.amount !== selectedTip?.amount;
    // `selectedTip` is still the value of the last render, before the dispatch above. Going from 4
    // to 4.5 logs nothing, since the amounts differ. When 4.5 arrives again on leaving the field,
    // they match and the tip is logged.
    if (!isStillTyping) logSelectedTip(isNobix, chosen);
  }

  return {
    // `selectedTip` can contain an amount that the customer has typed.
    tips: options?.map((tip) => (tip.id === selectedTip?.id ? selectedTip : tip)),
    selectedTip,
    tipError,
    onSetTipHandler,
  };
}

type Props = ReturnType<typeof useTips> & { isDelivery: boolean };

function TipSection({ tips, selectedTip, tipError, onSetTipHandler, isDelivery }: Props) {
  const { addDriverTipOptimizely, addTipByOptimizely } = useCheckoutHeaders();
  // This has to come after the hook, since React needs the same hooks to run in every render.
  // Without options from the store, `tips` is undefined and the section disappears.
  if (!tips) return null;

  // The driver's label needs both a delivery and a brand from the list. A pickup gets the general
  // label for every brand.
  const label = isDelivery && isBrandIn(CHECKOUT_NOBIX_ONLY_FEATURE) ? addDriverTipOptimizely : addTipByOptimizely;
  return (
    <View style={styles.section}>
      <Divider color="grey.4" />
      <Text testID={t('reviewOrder.addTip')} style={[reviewStyles.text, reviewStyles.total]}>{`${label}:`}</Text>
      <View testID="tips">
        <TipsNew
          label={label}
          tips={tips}
          selectedTip={selectedTip}
          error={tipError}
          changeTipText={t('reviewOrder.changeTipText')}
          onSetTip={onSetTipHandler}
        />
      </View>
    </View>
  );
}

export function ReviewSection({ order }: CheckoutSectionProps) {
  const items = useAppSelector(reviewLines);
  const offers = useAppSelector(select.tally.offersDiscountsExtended);
  const tally = useAppSelector(select.tally.tallyOriginal);
  const hasTotal = useAppSelector(select.tally.hasTotal);
  // Spread after the tally in the call below, so this saving replaces a field of the same name
  // there.
  const saving = useAppSelector(savingOnMenuPrices);
  const totalWithTip = useAppSelector(select.tally.totalAmount);
  const isDelivery = useAppSelector(select.user.isDelivery);
  // With options but no selection, the tip row shows an amount of 0. Without options, the tip is
  // undefined instead, which differs from a customer who chose none.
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
        // Without a price, the total would be $0.00.
        removeTotals={!hasTotal}
        isDelivery={isDelivery}
        hasLimit={isDelivery && isBrandIn(BRANDS_WITH_EXPANDED_LINK_FOR_PRODUCTS)}
      >
        <TipSection {...tipChoice} isDelivery={isDelivery} />
      </ReviewOrderListItems>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, marginBottom: 20 },
});
