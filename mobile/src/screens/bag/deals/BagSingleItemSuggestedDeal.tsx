/*
 * Shows a one-line strip with the name of a deal and a link that applies it. Pressing the link
 * counts what the deal still lacks, puts that many units of the suggested product in the bag,
 * redeems the offer, and then tells the parent and analytics. The press can stop at the first
 * step, in which case the bag is left as it was.
 */
import { addToBagQuick, type RootState } from '@corvane/core';
import { ParagraphHint, ParagraphSmall } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { logApplyDealsSuggestion } from '../../../analytics/events/deals';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { getSuggestedStep } from '../../../hooks/deals/suggestedStep';
import { useAskToCancelInstoreCode, useRedeemDeal } from '../../../hooks/deals/useRedeemDeal';
import { useBogoLabel } from '../../../hooks/product/useBogoLabel';
import { t } from '../../../locales/t';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { productIdsForSuggestions } from '../../../store/select/bagOffers';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { UnderlinedButton } from '../../../theme/shared/appButtons';
import { font, size } from '../../../theme/textStyle';
import type { DealSuggestion } from '../../../utils/offers/dealSuggestions';

type Props = { suggestion: DealSuggestion; onOfferApply: () => void };

const isNobix = isBrandIn(BRAND_IDS.Nobix);
/**
 * Picked once at module load, so the component type stays the same between renders and React
 * doesn't remount the text.
 */
const Name = isNobix ? ParagraphSmall : ParagraphHint;

/** Suggests a deal such as "Two wraps for $5". The button also adds as many units as the deal still needs. */
export function BagSingleItemSuggestedDeal({ suggestion, onOfferApply }: Props) {
  const { offer, suggestedMenuId: productId } = suggestion;
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const askAboutCode = useAskToCancelInstoreCode(offer);
  const redeem = useRedeemDeal(offer);
  const product = useAppSelector(select.product.byId(productId));
  // The lowest price is also what `apply` hands to `addToBagQuick` for the units it adds.
  const { price, type: priceType } = useAppSelector(select.product.lowestPrice(productId));
  const { total } = useBogoLabel({ productId });
  // Used for the test id. `filter(Boolean)` drops a missing name or total, so that no stray space
  // is left.
  const label = [product.displayName, total].filter(Boolean).join(' ');

  function apply() {
    // Has to come first: a truthy answer ends the press before units are added or the offer is
    // redeemed.
    if (askAboutCode()) return;
    // Read at the moment of the press, not through a selector. The count below then fits the
    // current bag, and the strip doesn't render again for each change of the state.
    const state = getState();
    const missing = getSuggestedStep(offer, productIdsForSuggestions(state), select.menu.products(state));
    // Units for the "buy" part and the "get" part are added up, because both are filled with the
    // same product. If 0 are missing to buy and 2 to get, `quantity` is 2.
    const quantity = missing.buyIdsToSelect + missing.getIdsToSelect;
    // A bag that already meets the deal gives 0. Nothing is added then, but the offer is still
    // redeemed below.
    if (quantity > 0) {
      dispatch(addToBagQuick({ productId, quantity, price, priceType, listName: ERouteNames.BAG_LIST }));
    }
    // Redeemed after the units are dispatched, so that the deal is applied to a bag that already
    // has them.
    redeem();
    onOfferApply();
    logApplyDealsSuggestion(offer.name);
  }

  return (
    <View testID={`${label} - auto-suggest - container`} style={styles.strip}>
      <Name textAlign="center" transform={isNobix ? 'capitalize' : 'none'} testID="autoDiscountLabel">
        {offer.name ? `${offer.name}.\u00a0` : null}
      </Name>
      <UnderlinedButton
        text={t('bag.applyDeal')}
        testID="applyRewardLinkLabel"
        hitSlop={12}
        throttleMS={500}
        onPress={apply}
        style={styles.link}
        textStyle={styles.linkText}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 12,
    borderColor: palette.grey[4],
    ...(isNobix
      ? { borderBottomWidth: 1, backgroundColor: palette.grey[1] }
      : { borderWidth: 1, backgroundColor: palette.grey[2] }),
  },
  link: { height: 18 },
  linkText: isNobix
    ? { ...font('link'), ...size(14, 16), color: palette.primary.main }
    : { ...font('paragraph'), ...size(12, 18), color: palette.primary.light },
});
