/*
 * Renders the bag's warnings: condiments without a dish, a total above the limit, and lines that
 * are unavailable or need a choice. Each banner selects its condition from the store, passes it
 * through a hook of `StableLinesProvider` and renders nothing if the result doesn't call for a
 * warning. The first two also depend on the brand. Hooks run before the early returns, so their
 * order stays the same in each render.
 */
import { type RootState, roundPriceToString } from '@corvane/core';
import { Banner, ParagraphHintStrong, ParagraphStrong } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { byBrand, isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { TOTAL_EXCEEDED_BANNER_HEIGHT } from '../../config/constants/bag';
import { CONDIMENTS_IN_BAG_WITHOUT_ITEMS, TOTAL_EXCEEDED_BANNER } from '../../config/features/bag';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { palette } from '../../theme/colors/palette';
import { countLinesMissingChoices, unavailableLines } from './bagSelectors';
import { useStableTextPresence, useStableWhilePressing } from './StableLinesProvider';
import { isTotalExceeded } from './totals/bagTotals';
import { useIsOnlineOrderingAvailable } from './useIsOnlineOrderingAvailable';

function Warning({ text, testID }: { text: string; testID: string }) {
  return (
    <View style={styles.warning}>
      <ParagraphStrong role="alert" color="common.white" textAlign="center" testID={testID}>
        {text}
      </ParagraphStrong>
    </View>
  );
}

/** Condiments can't be ordered alone. */
export function BagCondimentsWithoutItems() {
  // Both parts are needed: a bag with no dish and a count of 0 is simply empty and gets no
  // warning.
  const hasOnlyCondiments = useStableWhilePressing(
    useAppSelector((state) => select.bag.hasNoDish(state) && select.bag.badgeCount(state) > 0),
  );
  if (!hasOnlyCondiments || !isBrandIn(CONDIMENTS_IN_BAG_WITHOUT_ITEMS)) return null;

  return <Warning text={t('bag.condimentsInBagWithoutItems')} testID="redOrderImpossibilityWarningLabel" />;
}

/**
 * Has two forms with the same limit in the text. Mervos shows a banner that also gives a phone
 * number for larger orders, and the other brands with this feature show the plain warning.
 */
export function TotalExceededBanner() {
  const isExceeded = useStableWhilePressing(useAppSelector(isTotalExceeded));
  // Formatted inside the selector, so the component receives a string and rerenders only if the
  // visible limit changes, not for each store update.
  const limit = useAppSelector((state) => roundPriceToString(select.user.maxOrderTotalAmount(state)));
  const { phoneNumberFormatted } = useIsOnlineOrderingAvailable();
  if (!isExceeded || !isBrandIn(TOTAL_EXCEEDED_BANNER)) return null;

  if (!isBrandIn(BRAND_IDS.Mervos)) {
    return <Warning text={t('bag.totalExceededString', { limit })} testID="redOrderRestrictionWarningLabel" />;
  }
  return (
    <Banner
      role="alert"
      text={t('checkout.maxOrderAmountError', { maxAmount: limit, phoneNumber: phoneNumberFormatted })}
      height="auto"
      backgroundColor="common.black"
      textColor="common.white"
      textAlign="center"
      style={styles.callUs}
    />
  );
}

/**
 * The result is a string or undefined, which compares by value, so store updates that leave the
 * text the same cause no rerender.
 */
function countText(state: RootState): string | undefined {
  const unfinished = countLinesMissingChoices(state);
  // Lines missing a choice are subtracted because they count among the unavailable ones. With 5
  // unavailable lines, 2 of them unfinished, the text reports 3 unavailable. With 2 and 2, nothing
  // remains and the text reports 2 unfinished lines instead. With 0 and 0, there is no text.
  const unavailable = unavailableLines(state).size - unfinished;
  if (unavailable > 0) return t('bag.unavailableCountDescription', { count: unavailable });
  return unfinished > 0 ? t('bag.unfinishedCountDescription', { count: unfinished }) : undefined;
}

/** If no line is unavailable, says how many lines need a choice. */
export function BagUnavailableItemCountBanner() {
  const text = useStableTextPresence(useAppSelector(countText));
  if (!text) return null;

  return (
    <View style={styles.count}>
      <ParagraphHintStrong role="alert" size={14} color="common.white" textAlign="center">
        {text}
      </ParagraphHintStrong>
    </View>
  );
}

/**
 * The warnings have a minimum height instead of a fixed one, so longer translations can wrap and
 * make them grow.
 */
const styles = StyleSheet.create({
  warning: {
    minHeight: 40,
    justifyContent: 'center',
    paddingVertical: 5,
    paddingHorizontal: 20,
    backgroundColor: palette.primary.dark,
  },
  callUs: { minHeight: TOTAL_EXCEEDED_BANNER_HEIGHT, paddingVertical: 8, paddingHorizontal: 20 },
  count: { padding: 10, backgroundColor: byBrand({ [BRAND_IDS.Mervos]: palette.primary.main }, palette.error.main) },
});
