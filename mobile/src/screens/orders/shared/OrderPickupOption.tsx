import type { OrderRecord } from '@corvane/core';
import { Icon, Image, ParagraphSmall, ParagraphSmallStrong } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { isDeliveryOrder } from '../../../utils/orders/orderFacts';
import { useSelectedPickUpOption } from './useSelectedPickUpOption';

const brandedPickupOptionTextColor = byBrand({ [BRAND_IDS.Nobix]: 'common.accent' }, undefined);

/** Only used at `Mervos`. */
export function OrderPickupOption({ order, time }: { order: OrderRecord; time?: string }) {
  const option = useSelectedPickUpOption(order);
  if (isDeliveryOrder(order)) return null;

  return (
    <View style={styles.row}>
      {option ? (
        <Image uri={option.image?.url} resizeMode="contain" style={styles.picture} />
      ) : (
        <Icon name="bag-active" size={18} color="common.black" />
      )}
      <ParagraphSmallStrong testID={`PickupType - ${order.fulfillment?.fulfillmentType}`} style={styles.text}>
        {option ? option.title : t('checkout.pickupSubtype')}
        {time ? <ParagraphSmall>{`: ${time}`}</ParagraphSmall> : null}
      </ParagraphSmallStrong>
    </View>
  );
}

/** Only used at `Nobix`. */
export function PickupOptionLabel({ order }: { order: OrderRecord }) {
  const option = useSelectedPickUpOption(order);
  if (!option) return null;

  return (
    <View style={styles.row}>
      <Image uri={option.image?.url} resizeMode="contain" style={styles.picture} />
      <ParagraphSmallStrong size={16} color={brandedPickupOptionTextColor} testID={`PickupSubType - ${option.title}`}>
        {option.title}
      </ParagraphSmallStrong>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  picture: { width: 18, height: 18 },
  text: { flexShrink: 1 },
});
