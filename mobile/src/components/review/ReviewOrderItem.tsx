/*
 * Shows one line of an order with its quantity, name, prices, choices and offer. `useReviewLine`
 * turns the priced line into texts and rows, and this component decides which of them appear.
 * Those decisions combine the caller's options with lists of brands, so the same props can look
 * different at another brand. The only state is whether a shortened list of modifiers has been
 * opened.
 */
import type { PricedLine, TallyDiscount } from '@corvane/core';
import { BagItemComponents, Image, ParagraphHintStrong, ProductTitle } from '@corvane/ui-kit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { ORDER_ITEMS_TO_SHOW } from '../../config/constants/orders';
import { BRANDS_TO_SHOW_PRODUCT_NAME_WITH_SIZE } from '../../config/features/bag';
import {
  BRANDS_WITH_EXPANDED_LINK_FOR_PRODUCT_MODIFIERS,
  CHECKOUT_SHOW_PRODUCT_IMAGE,
} from '../../config/features/checkout';
import {
  DISCOUNTED_PRICE_ENABLED,
  DISPLAY_ATOP_APPLIED_OFFER,
  DISPLAY_BOTTOM_APPLIED_OFFER,
  REVIEW_ORDER_PROMO_CODE_OFFER,
} from '../../config/features/offers';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { BagItemSizeRow } from '../bagLine/BagItemSizeRow';
import { ExpandMore } from './ExpandMore';
import { AppliedOfferName, LineSaving } from './LineOffer';
import { LinePrices } from './LinePrices';
import { reviewStyles } from './reviewStyles';
import { useReviewLine } from './useReviewLine';

export type LineOptions = {
  /** Shows "Deal applied" on a discounted line, if the brand uses this label. */
  isDisplayPromoLabel?: boolean;
  /**
   * Hides the line's price and the prices beside its modifiers and parts. The name of the offer
   * goes too, unless `showAppliedOffer` is set.
   */
  removePrice?: boolean;
  /** Shows the product's picture, even at a brand that usually shows none. */
  isDisplayImage?: boolean;
  /** Keeps the name of a line's offer, which `removePrice` would otherwise hide together with the prices. */
  showAppliedOffer?: boolean;
  /**
   * Lets some brands shorten a long list of modifiers, and turns on the dots before the rows at
   * `Nobix`.
   */
  isDelivery?: boolean;
};

type Props = LineOptions & {
  item: PricedLine;
  offer?: TallyDiscount;
  /** The line's average discount per unit. 0 if there is no discount, or if it isn't known. */
  discount: number;
};

export function ReviewOrderItem(props: Props) {
  const { item, offer, discount, isDisplayPromoLabel, removePrice, isDisplayImage, showAppliedOffer, isDelivery } =
    props;
  const { name, title, isCombo, unitPrice, menuSaving, modifierRows, partRows } = useReviewLine(item);
  const { image } = useAppSelector(select.product.imageById(item.productId));
  // Nothing sets this back to false, so an opened list stays open as long as the component is
  // mounted.
  const [isExpanded, setIsExpanded] = useState(false);

  const isNobix = isBrandIn(BRAND_IDS.Nobix);
  const isFolded = isDelivery && !isExpanded && isBrandIn(BRANDS_WITH_EXPANDED_LINK_FOR_PRODUCT_MODIFIERS);
  // If `ORDER_ITEMS_TO_SHOW` were 3, a folded line with five modifiers would show three and offer
  // a link for the other two. With three or fewer, `slice` returns them all, `hiddenCount` is 0
  // and no link appears. An unfolded line also ends up with 0.
  const shownModifiers = isFolded ? modifierRows.slice(0, ORDER_ITEMS_TO_SHOW) : modifierRows;
  const hiddenCount = modifierRows.length - shownModifiers.length;
  // Shared by the two lists below, so that modifiers and parts look alike.
  const rowLook = { isCombo, linkColor: 'grey.6', showDot: isNobix && isDelivery };
  // An unknown discount arrives as 0, so the offer isn't named then, even if `offer` is set. With
  // `removePrice` and without `showAppliedOffer`, the middle condition is false and the name is
  // hidden.
  const namesOffer = discount !== 0 && (showAppliedOffer || !removePrice) && isBrandIn(DISPLAY_BOTTOM_APPLIED_OFFER);

  // Brands outside `DISCOUNTED_PRICE_ENABLED` pass a discount of 0, so `LinePrices` leaves the
  // offer out of the price. `LineSaving` then has its own row at the brands in
  // `REVIEW_ORDER_PROMO_CODE_OFFER`. A brand in both lists would show the same saving twice.
  // Modifiers show prices only at `ZAQ` and `Nobix`, while the prices of the parts depend on
  // `removePrice` alone.
  return (
    <View style={reviewStyles.row}>
      {isDisplayImage || isBrandIn(CHECKOUT_SHOW_PRODUCT_IMAGE) ? (
        <Image
          fadesIn
          uri={image}
          resizeMode="contain"
          testID={`${name}-reviewOrderItemImage`}
          style={reviewStyles.picture}
        />
      ) : null}
      <ProductTitle transform="none" testID={`${title}-reviewOrderItemQuantity`}>{`${item.quantity}x`}</ProductTitle>
      <View style={styles.description}>
        <View style={styles.titleRow}>
          <View testID={`${title}-reviewOrderItemName`} style={styles.description}>
            <ProductTitle transform="none" textAlign="left" numberOfLines={3}>
              {title}
            </ProductTitle>
            {isDisplayPromoLabel && discount !== 0 && isBrandIn(DISPLAY_ATOP_APPLIED_OFFER) ? (
              <ParagraphHintStrong color="primary.light">{t('orders.orderDetails.dealApplied')}</ParagraphHintStrong>
            ) : null}
            {isBrandIn(BRANDS_TO_SHOW_PRODUCT_NAME_WITH_SIZE) ? null : (
              <BagItemSizeRow productId={item.productId} labelColor={isNobix ? 'common.black' : undefined} />
            )}
          </View>
          {removePrice ? null : (
            <LinePrices
              title={title}
              quantity={item.quantity}
              unitPrice={unitPrice}
              menuSaving={menuSaving}
              discount={isBrandIn(DISCOUNTED_PRICE_ENABLED) ? discount : 0}
            />
          )}
        </View>
        <BagItemComponents
          {...rowLook}
          items={shownModifiers}
          removePrice={removePrice || !isBrandIn([BRAND_IDS.ZAQ, BRAND_IDS.Nobix])}
        />
        {hiddenCount > 0 ? (
          <ExpandMore text={t('common.plusMore', { length: hiddenCount })} onPress={() => setIsExpanded(true)} />
        ) : null}
        <BagItemComponents {...rowLook} items={partRows} removePrice={removePrice} />
        {offer && namesOffer ? <AppliedOfferName offer={offer} /> : null}
        {offer && isBrandIn(REVIEW_ORDER_PROMO_CODE_OFFER) ? <LineSaving line={item} offer={offer} /> : null}
      </View>
    </View>
  );
}

/**
 * `description` is used twice: for the whole column beside the quantity, and inside it for the
 * name. There, `flex: 1` gives the name the space that the prices leave over.
 */
const styles = StyleSheet.create({
  description: { flex: 1, gap: 2 },
  titleRow: { flexDirection: 'row', gap: 12 },
});
