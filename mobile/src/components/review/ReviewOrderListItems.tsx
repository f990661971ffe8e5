import { NO_ITEMS, type PricedLine, type TallyDiscount } from '@corvane/core';
import { LARGEST_SCALE_OF_NAMES, LargestTextScale } from '@corvane/ui-kit';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../config/brand';
import { ORDER_ITEMS_TO_SHOW } from '../../config/constants/orders';
import { CHECKOUT_NOBIX_ONLY_FEATURE } from '../../config/features/checkout';
import { REVIEW_ORDER_OFFER_ITEMS_ENABLED } from '../../config/features/offers';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { getLineDiscount } from '../../utils/review/lineDiscount';
import { ExpandMore } from './ExpandMore';
import { ReviewOrderFooter, type TotalsProps } from './ReviewOrderFooter';
import { type LineOptions, ReviewOrderItem } from './ReviewOrderItem';
import { ReviewOrderOfferItem } from './ReviewOrderOfferItem';

type LinesProps = LineOptions & {
  items: readonly PricedLine[];
  offers: readonly TallyDiscount[];
  /** Shows only the first lines. `isDisplayExpandButton={false}` hides the button that shows the others. */
  hasLimit?: boolean;
  isDisplayExpandButton?: boolean;
};

type Props = Omit<LinesProps & TotalsProps, 'offers'> & {
  offers?: readonly TallyDiscount[];
  removeTotals?: boolean;
  /** Shown between the lines and the totals, such as checkout's tip selector. */
  children?: ReactNode;
};

function Lines({ items, offers, hasLimit, isDisplayExpandButton = true, ...options }: LinesProps) {
  const isNewOrderSystem = useAppSelector(select.remoteConfig.newOMSMigrationFlagEnabled);
  const [isExpanded, setIsExpanded] = useState(false);
  const shown = hasLimit && !isExpanded ? items.slice(0, ORDER_ITEMS_TO_SHOW) : items;
  const length = items.length - shown.length;
  const saysViewAll = options.isDelivery && isBrandIn(CHECKOUT_NOBIX_ONLY_FEATURE);

  return (
    <>
      {shown.map((item) => {
        const { offer, discount } = getLineDiscount(item, offers, isNewOrderSystem);
        return <ReviewOrderItem key={item.lineItemId} {...options} item={item} offer={offer} discount={discount} />;
      })}
      {length > 0 && isDisplayExpandButton ? (
        <ExpandMore
          text={saysViewAll ? t('common.viewAllItems', { length }) : t('common.plusMore', { length })}
          onPress={() => setIsExpanded(true)}
          containerStyles={styles.expand}
        />
      ) : null}
    </>
  );
}

export function ReviewOrderListItems(props: Props) {
  // Read the items only from the props, because the current bag doesn't contain the items of a placed order.
  const { items, removePrice, removeTotals, isDelivery, children } = props;
  const offers = props.offers ?? NO_ITEMS;
  const showsOffers = isBrandIn(REVIEW_ORDER_OFFER_ITEMS_ENABLED) && !removePrice;

  return (
    <View style={styles.list}>
      <LargestTextScale value={LARGEST_SCALE_OF_NAMES}>
        {/* Don't pass `{...props}`, or each new tip or total would render all lines again. */}
        <Lines
          items={items}
          offers={offers}
          hasLimit={props.hasLimit}
          isDisplayExpandButton={props.isDisplayExpandButton}
          isDisplayPromoLabel={props.isDisplayPromoLabel}
          isDisplayImage={props.isDisplayImage}
          showAppliedOffer={props.showAppliedOffer}
          removePrice={removePrice}
          isDelivery={isDelivery}
        />
        {/* Don't use `omsOfferCode` as the key, because certificates of the same kind share it. */}
        {showsOffers ? offers.map((offer, index) => <ReviewOrderOfferItem key={index} offer={offer} />) : null}
      </LargestTextScale>
      {children}
      {removeTotals ? null : <ReviewOrderFooter {...props} offers={offers} />}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { width: '100%' },
  expand: { marginBottom: 16 },
});
