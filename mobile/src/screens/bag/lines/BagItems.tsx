import { ParagraphHint } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { AUTO_SUGGESTION_FEATURE, SHOW_ITEMS_UNAVAILABLE_UNDER_ORDER_SUMMARY } from '../../../config/features/bag';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { brandedCommonStyle } from '../../../theme/brandedCommonStyle';
import { BagSectionHeader } from '../BagSectionHeader';
import { shownLines, unavailableLines } from '../bagSelectors';
import { useActiveAutoSuggestion } from '../deals/useActiveAutoSuggestion';
import { BagListItem } from './BagListItem';

export function BagItems({ onOfferApply }: { onOfferApply: () => void }) {
  const lines = useAppSelector(shownLines);
  const hasUnavailable = useAppSelector((state) => unavailableLines(state).size > 0);
  const suggestions = useActiveAutoSuggestion();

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
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  unavailable: { ...brandedCommonStyle.bagItemsUnavailable, marginTop: 10, marginHorizontal: 20 },
});
