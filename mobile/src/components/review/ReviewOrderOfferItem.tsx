import type { TallyDiscount } from '@corvane/core';
import { Image, ParagraphHint, ProductTitle } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { getExpiryText } from '../../utils/offers/offerLabels';
import { reviewStyles } from './reviewStyles';

export function ReviewOrderOfferItem({ offer }: { offer: TallyDiscount & { endDate?: string; image?: string } }) {
  const { displayExpirationDate, imageUrl } = useAppSelector(select.user.offerByUserId(offer.code));
  const expiry = getExpiryText({ endDateTime: offer.endDate, displayExpirationDate });

  return (
    <View style={reviewStyles.row}>
      <Image
        fadesIn
        uri={offer.image ?? imageUrl}
        resizeMode="contain"
        testID="reviewOrderItemImage"
        style={reviewStyles.picture}
      />
      <View style={styles.texts}>
        <ProductTitle transform="none" textAlign="left">
          {offer.name}
        </ProductTitle>
        {expiry ? <ParagraphHint color="grey.6">{expiry}</ParagraphHint> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, justifyContent: 'center', gap: 2 },
});
