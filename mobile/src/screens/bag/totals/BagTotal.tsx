import { isEmptyRecord } from '@corvane/core';
import { inDollars } from '@corvane/format';
import { Divider } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { useSelectorAsTimePasses } from '../../../hooks/time/useAsTimePasses';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { TInfo } from '../../../utils/offers/offerKinds';
import { BagDescriptionRow } from './BagDescriptionRow';
import { bagTotals } from './bagTotals';

/** Only checkout knows the amounts, so these rows just announce the fees. */
function FeeRows() {
  const isDelivery = useAppSelector((state) => !isEmptyRecord(select.user.deliveryAddress(state)));
  const hasWholeAddress = useAppSelector((state) => !!select.user.deliveryAddressString(state));

  if (isBrandIn(BRAND_IDS.ZAQ)) {
    const title = isDelivery ? t('bag.deliveryTitle') : t('bag.serviceTitle');
    return <BagDescriptionRow id="fees" title={title} value={t('bag.deliveryValue')} />;
  }
  if (!isBrandIn(BRAND_IDS.Nobix) || !hasWholeAddress) return null;
  return (
    <>
      <BagDescriptionRow id="fees" title={t('bag.deliveryTitle')} value={t('bag.deliveryValue')} fee={TInfo.DELIVERY} />
      <BagDescriptionRow id="fees" title={t('bag.serviceTitle')} value={t('bag.serviceValue')} fee={TInfo.SERVICE} />
    </>
  );
}

function SavingRow({ id, title, amount }: { id: string; title: string; amount: number }) {
  return <BagDescriptionRow id={id} kind="saving" title={title} value={`-${inDollars(amount)}`} />;
}

export function BagTotal() {
  const { subtotal, discounts, promoShare, total } = useSelectorAsTimePasses(bagTotals);

  return (
    <View style={styles.footer}>
      <Divider color="grey.4" style={styles.divider} />
      <BagDescriptionRow id="subTotal" title={t('bag.subtotalTitle')} value={inDollars(subtotal)} />
      <FeeRows />
      {discounts > 0 ? (
        <SavingRow id="discountsApplied" title={t('bag.discountsAppliedTitle')} amount={discounts} />
      ) : null}
      {promoShare > 0 ? (
        <SavingRow id="promoApplied" title={t('bag.promoCodeAppliedTitle')} amount={promoShare} />
      ) : null}
      <BagDescriptionRow id="tax" title={t('bag.taxTitle')} value={t('bag.taxValue')} />
      <BagDescriptionRow id="total" kind="total" title={t('bag.totalTitle')} value={inDollars(total)} />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { marginTop: 40, marginHorizontal: 20 },
  divider: { marginBottom: 14 },
});
