import { type BagLine, isDeepEqual, type RootState, setBagItems, sumOf } from '@corvane/core';
import { EToastTypes, ParagraphHint, showToast, useEventCallback, useToastOptions } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { isBrandIn } from '../../../config/brand';
import { AUTO_SUGGESTION_FEATURE, SHOW_ITEMS_UNAVAILABLE_UNDER_ORDER_SUMMARY } from '../../../config/features/bag';
import { BRANDS_WITH_AUTO_DISCOUNTS } from '../../../config/features/offers';
import { useMoreProductsDisabled } from '../../../hooks/bag/quantityLimits';
import { useProductsFetching } from '../../../hooks/menu/useProductsFetching';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { brandedCommonStyle } from '../../../theme/brandedCommonStyle';
import { updateBagItemsPrices } from '../../../utils/bag/refreshPrices';
import { BagSectionHeader } from '../BagSectionHeader';
import { shownLines, unavailableLines } from '../bagSelectors';
import { useActiveAutoSuggestion } from '../deals/useActiveAutoSuggestion';
import { BagListItem } from './BagListItem';

/** Keeps the lines at the menu's prices. Where the back end prices each line, its answer does that. */
function usePriceRefresh() {
  const appStore = useStore<RootState>();
  const { isLoading } = useProductsFetching();
  const products = useAppSelector(select.menu.products);
  const isHappyHour = useAppSelector(select.menu.isHappyHour);

  useEffect(() => {
    if (isLoading || isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS)) return;
    const state = appStore.getState();
    const lines = [
      ...updateBagItemsPrices(select.bag.itemsWithoutCondiments(state), products, isHappyHour),
      ...select.bag.condiments(state),
    ];
    if (!isDeepEqual(lines, select.bag.itemsWithValidity(state))) appStore.dispatch(setBagItems(lines, {}));
  }, [isLoading, products, isHappyHour, appStore]);
}

/**
 * Gives the function that says when one more unit reaches a limit. It follows the whole bag, and so stands here once:
 * in each line it would render them all at every press.
 */
function useLimitNotice() {
  const { showPopupIfNeeded } = useMoreProductsDisabled();
  const condiments = useAppSelector(select.bag.condiments);
  const limit = useAppSelector(select.user.maxAllowedItems);
  const toastOptions = useToastOptions({ useBottomCTAOffset: true, useTabBarOffset: true });

  return useEventCallback((line: BagLine, name: string) => {
    const isLastCondiment = condiments.includes(line) && sumOf(condiments, ({ quantity }) => quantity) + 1 === limit;
    if (!isLastCondiment) return showPopupIfNeeded(line.productId, name);
    showToast(t('menu.productDetails.condimentsLimit', { value: limit }), EToastTypes.SUCCESS, undefined, toastOptions);
  });
}

export function BagItems({ onOfferApply }: { onOfferApply: () => void }) {
  const lines = useAppSelector(shownLines);
  const hasUnavailable = useAppSelector((state) => unavailableLines(state).size > 0);
  const suggestions = useActiveAutoSuggestion();
  const announceLimit = useLimitNotice();
  usePriceRefresh();

  return (
    <>
      {lines.length > 0 ? <BagSectionHeader title={t('bag.orderSummary')} /> : null}
      {hasUnavailable && isBrandIn(SHOW_ITEMS_UNAVAILABLE_UNDER_ORDER_SUMMARY) ? (
        <ParagraphHint style={styles.unavailable}>{t('bag.bagItemsUnavailableHeader')}</ParagraphHint>
      ) : null}
      {lines.map((line) => (
        <BagListItem
          key={line.lineItemId}
          line={line}
          suggestions={isBrandIn(AUTO_SUGGESTION_FEATURE) ? suggestions : undefined}
          onOfferApply={onOfferApply}
          announceLimit={announceLimit}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  unavailable: { ...brandedCommonStyle.bagItemsUnavailable, marginTop: 10, marginHorizontal: 20 },
});
