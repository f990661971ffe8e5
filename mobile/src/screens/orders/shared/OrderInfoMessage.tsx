import { ParagraphSmallStrong, Subheader2 } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';

const Message = byBrand({ [BRAND_IDS.Nobix]: Subheader2 }, ParagraphSmallStrong);

/** Replaces the order's items if their details are unavailable. */
export function OrderInfoMessage() {
  return <Message style={styles.message}>{t('orders.orderDetailsUnavailableMessage')}</Message>;
}

const styles = StyleSheet.create({
  message: { textAlign: 'center', color: '#9D1A1E', paddingVertical: 20 },
});
