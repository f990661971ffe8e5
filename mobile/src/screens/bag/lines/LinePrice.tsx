import { inDollars } from '@corvane/format';
import {
  ParagraphHint,
  ParagraphHintStrong,
  ParagraphSmall,
  ParagraphSmallStrong,
  ProductTitle,
} from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_PROMOCODE } from '../../../config/features/offers';
import { t } from '../../../locales/t';
import type { LinePromotions } from '../../../store/select/linePromotion';
import { BagLineTitleText } from './lineStyles';

const isNobix = isBrandIn(BRAND_IDS.Nobix);
const NewPrice = isNobix ? ProductTitle : ParagraphSmallStrong;
const OldPrice = isNobix ? ParagraphHint : ParagraphSmall;
const NEW_PRICE_COLOR = byBrand(
  { [BRAND_IDS.Mervos]: 'primary.light', [BRAND_IDS.Nobix]: 'primary.main' },
  'error.main',
);

function PromoBagItem({ originalPrice, newPrice }: { originalPrice: number; newPrice: number }) {
  const was = inDollars(originalPrice);

  return (
    <View style={styles.twoPrices}>
      <NewPrice color={NEW_PRICE_COLOR} transform={isNobix ? 'uppercase' : undefined} testID={`${newPrice}-price`}>
        {newPrice > 0 ? inDollars(newPrice) : t('menu.productDetails.free')}
      </NewPrice>
      <OldPrice
        textDecorationLine="line-through"
        accessibilityLabel={t('bag.wasPrice', { price: was })}
        testID={`${originalPrice}-price`}
        style={styles.oldPrice}
      >
        {was}
      </OldPrice>
    </View>
  );
}

type Props = { name: string; price: number; newPrice?: number; menuPrice?: number };

export function LinePrice({ name, price, newPrice, menuPrice }: Props) {
  if (newPrice !== undefined) return <PromoBagItem originalPrice={price} newPrice={newPrice} />;

  const isFree = isNobix && price === 0;
  // If the menu has no price for the dish, the customer saves nothing, so don't highlight "Free".
  return (
    <BagLineTitleText color={isFree && menuPrice ? 'primary.main' : undefined} testID={`${name}-price`}>
      {isFree ? t('bag.free') : inDollars(price)}
    </BagLineTitleText>
  );
}

type Names = Pick<LinePromotions, 'offerName' | 'autoDiscountName' | 'promoCodeName'>;

export function PromotionName({ offerName, autoDiscountName, promoCodeName }: Names) {
  if (promoCodeName && isBrandIn(BRANDS_WITH_PROMOCODE)) {
    return (
      <ParagraphHintStrong color="primary.main" testID="promoCodeReminderLabel" style={styles.promotion}>
        {t('bag.promoCodeName', { name: promoCodeName })}
      </ParagraphHintStrong>
    );
  }
  if (!isNobix || !(offerName || autoDiscountName)) return null;
  return (
    <ParagraphHintStrong
      color="primary.main"
      transform={offerName ? 'capitalize' : undefined}
      testID="rewardProductCardOfferName"
      style={styles.promotion}
    >
      {offerName ?? autoDiscountName}
    </ParagraphHintStrong>
  );
}

const styles = StyleSheet.create({
  twoPrices: { alignItems: 'flex-end' },
  // At `Nobix`, move the next row (size or calories) up, beside the old price.
  oldPrice: { marginBottom: isNobix ? -16 : 0 },
  promotion: { marginTop: 4 },
});
