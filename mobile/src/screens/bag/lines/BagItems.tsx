/*
 * Renders the lines of the bag under a header, with a hint if some are unavailable for more than a
 * missing choice. Deal suggestions are read once for the list, matched to each line, and shown
 * above or below the dish. While prices load, a skeleton covers each line, which stays mounted
 * underneath.
 */
import { type BagLine, isDeepEqual, PriceType } from '@corvane/core';
import { ItemSkeleton, ParagraphHint } from '@corvane/ui-kit';
import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { AfterFirstPaint } from '../../../components/screen/AfterFirstPaint';
import { isBrandIn } from '../../../config/brand';
import { AUTO_SUGGESTION_FEATURE, BRANDS_WITH_BADGE_ON_AUTOSUGGEST } from '../../../config/features/bag';
import { DEAL_SUGGESTION_SHOWN_ONLY_FOR_FIRST_ELIGIBLE_PRODUCT_IN_BAG } from '../../../config/features/offers';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { brandedCommonStyle } from '../../../theme/brandedCommonStyle';
import type { SuggestionsByKind } from '../../../utils/offers/dealSuggestions';
import { ArePricesLoading } from '../ArePricesLoading';
import { BagSectionHeader } from '../BagSectionHeader';
import { countLinesMissingChoices, shownLines, unavailableLines } from '../bagSelectors';
import { AutoSuggestCard } from '../deals/AutoSuggestCard';
import { BagSingleItemSuggestedDeal } from '../deals/BagSingleItemSuggestedDeal';
import { useActiveAutoSuggestion } from '../deals/useActiveAutoSuggestion';
import { useStableWhilePressing } from '../StableLinesProvider';
import { BagItem } from './BagItem';
import { cardMargins, cardStyle } from './lineStyles';
import { RemovableLine } from './RemovableLine';

type Props = { line: BagLine; suggestions?: SuggestionsByKind; onOfferApply: () => void };

// Compare the props deeply, because a new discount can replace lines with equal copies.
const MemoBagItem = memo(BagItem, isDeepEqual);

/**
 * If a product is in two lines, the brands in this list show its deal only at the suggested line,
 * and the others show it at both, because they compare the product. Without suggestions, the
 * default `{}` makes both results `undefined`.
 */
function suggestionsFor({ lineItemId, productId }: BagLine, { begunDeal, oneProductDeal }: SuggestionsByKind = {}) {
  const isShownHere = isBrandIn(DEAL_SUGGESTION_SHOWN_ONLY_FOR_FIRST_ELIGIBLE_PRODUCT_IN_BAG)
    ? oneProductDeal?.suggestedLineItemId === lineItemId
    : oneProductDeal?.suggestedMenuId === productId;
  // The two deals are matched independently, so one line can have a card above the dish and
  // another one below it.
  return {
    dealOnProduct: isShownHere ? oneProductDeal : undefined,
    dealToComplete: begunDeal?.suggestedMenuId === productId ? begunDeal : undefined,
  };
}

/**
 * There is room for one badge, so a suggestion takes precedence over the happy hour. Brands
 * outside the list show neither.
 */
function badgeOf(line: BagLine, hasSuggestion: boolean): string | undefined {
  if (!isBrandIn(BRANDS_WITH_BADGE_ON_AUTOSUGGEST)) return undefined;
  if (hasSuggestion) return t('autoSuggest.badge');
  return line.priceType === PriceType.HAPPY_HOUR ? t('bag.happyHour') : undefined;
}

function BagListItem({ line, suggestions, onOfferApply }: Props) {
  // Only `aria-busy` and the skeleton depend on this flag. The skeleton is positioned absolutely
  // over the line and takes its size, so nothing moves when it disappears.
  const isLoading = useContext(ArePricesLoading);
  // The dish gets only the line and a badge text, not the suggestions, so `MemoBagItem` can skip a
  // render if those two are equal.
  const { dealOnProduct, dealToComplete } = suggestionsFor(line, suggestions);

  // Without the line under the skeleton, the page would jump and lose the keyboard focus.
  return (
    <View aria-busy={isLoading} style={cardMargins}>
      <RemovableLine lineItemId={line.lineItemId}>
        <View style={cardStyle}>
          {dealOnProduct ? <BagSingleItemSuggestedDeal suggestion={dealOnProduct} onOfferApply={onOfferApply} /> : null}
          <MemoBagItem line={line} badge={badgeOf(line, !!(dealOnProduct ?? dealToComplete))} />
          {dealToComplete ? <AutoSuggestCard offer={dealToComplete.offer} /> : null}
        </View>
      </RemovableLine>
      {isLoading ? (
        <View testID="bagLineSkeleton" style={[StyleSheet.absoluteFill, cardStyle]}>
          <AfterFirstPaint>
            <ItemSkeleton style={styles.skeleton} />
          </AfterFirstPaint>
        </View>
      ) : null}
    </View>
  );
}

export function BagItems({ onOfferApply }: { onOfferApply: () => void }) {
  const lines = useAppSelector(shownLines);
  // Lines that only miss a choice don't count here, because their own strip names the group to
  // choose from. With three unavailable lines and two of them missing choices, 3 > 2 shows the
  // hint. With two and two, it stays hidden.
  const hasUnavailable = useStableWhilePressing(
    useAppSelector((state) => unavailableLines(state).size > countLinesMissingChoices(state)),
  );
  // This hook runs at each brand, because it can't be called conditionally. The brand is checked
  // below, where the suggestions are passed on.
  const suggestions = useActiveAutoSuggestion();

  // The key is the ID of the line, because several lines can contain the same product.
  return (
    <>
      {lines.length > 0 ? <BagSectionHeader title={t('bag.orderSummary')} /> : null}
      {hasUnavailable ? (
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

/**
 * The skeleton fills the overlay, which is as high as the line, and `overflow` cuts off what
 * doesn't fit over a short one.
 */
const styles = StyleSheet.create({
  unavailable: { ...brandedCommonStyle.bagItemsUnavailable, marginTop: 10, marginHorizontal: 20 },
  skeleton: { height: '100%', marginHorizontal: 0, marginBottom: 0, overflow: 'hidden' },
});
