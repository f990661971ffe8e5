import type { AppliedOffer } from '@corvane/core';
import { ParagraphHint, ProductCard } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { UnderlinedButton } from '../../../theme/shared/appButtons';
import { getExpiryText } from '../../../utils/offers/offerLabels';
import { cardMargins, cardStyle } from '../lines/lineLook';

function BagOfferItem({ item }: { item: AppliedOffer }) {
  const dispatch = useAppDispatch();
  const expiry = getExpiryText({ endDateTime: item.endDate });

  return (
    <View role="group" aria-label={item.name} style={[cardStyle, cardMargins]}>
      <ProductCard image={item.image} displayName={item.name} imageStyle={styles.picture} style={styles.content}>
        {expiry ? <ParagraphHint color="grey.6">{expiry}</ParagraphHint> : null}
        <UnderlinedButton
          text={t('bag.remove')}
          onPress={() => dispatch(slices.bag.actions.removeOfferFromBagAction(item.id))}
          style={styles.remove}
        />
      </ProductCard>
    </View>
  );
}

/** The applied offers, for a brand that lists them under the lines. */
export function DiscountBagItems() {
  const offers = useAppSelector(select.bag.appliedDiscounts);
  const takesOrders = useAppSelector(select.user.orderAheadAvailable);
  return takesOrders ? offers.map((offer) => <BagOfferItem key={offer.id} item={offer} />) : null;
}

const styles = StyleSheet.create({
  content: { flexBasis: 'auto' },
  picture: { resizeMode: 'contain' },
  remove: { alignSelf: 'flex-start' },
});
