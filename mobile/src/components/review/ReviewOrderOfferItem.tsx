import type { TallyDiscount } from '@corvane/core';
import { Image, ParagraphHint, ProductTitle } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../config/brand';
import { MONTH_WITH_DAY } from '../../config/constants/dateFormats';
import { BRANDS_THAT_USE_DISPLAY_TIME_FOR_OFFERS } from '../../config/features/offers';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { format } from '../../utils/formatInZone';
import { reviewStyles } from './reviewStyles';

const YEAR_LENGTH = '/2026'.length;

export function ReviewOrderOfferItem({ offer }: { offer: TallyDiscount & { endDate?: string; image?: string } }) {
  const { displayExpirationDate, imageUrl } = useAppSelector(select.user.offerByUserId(offer.code));
  const expiry =
    displayExpirationDate && isBrandIn(BRANDS_THAT_USE_DISPLAY_TIME_FOR_OFFERS)
      ? displayExpirationDate.slice(0, -YEAR_LENGTH)
      : format(offer.endDate, MONTH_WITH_DAY);

  return (
    <View style={reviewStyles.row}>
      <Image
        uri={offer.image ?? imageUrl}
        resizeMode="contain"
        testID="reviewOrderItemImage"
        style={reviewStyles.picture}
      />
      <View style={styles.texts}>
        <ProductTitle transform="none" textAlign="left">
          {offer.name}
        </ProductTitle>
        {expiry ? <ParagraphHint color="grey.6">{`${t('common.expires')} ${expiry}`}</ParagraphHint> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, justifyContent: 'center', gap: 2 },
});
