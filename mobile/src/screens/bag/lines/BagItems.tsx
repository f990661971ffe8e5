import { type BagLine, sumOf } from '@corvane/core';
import { EToastTypes, ParagraphHint, showToast, useEventCallback, useToastOptions } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { AUTO_SUGGESTION_FEATURE, SHOW_ITEMS_UNAVAILABLE_UNDER_ORDER_SUMMARY } from '../../../config/features/bag';
import { useMoreProductsDisabled } from '../../../hooks/bag/quantityLimits';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { brandedCommonStyle } from '../../../theme/brandedCommonStyle';
import { BagSectionHeader } from '../BagSectionHeader';
import { shownLines, unavailableLines } from '../bagSelectors';
import { useActiveAutoSuggestion } from '../deals/useActiveAutoSuggestion';
import { BagListItem } from './BagListItem';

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
