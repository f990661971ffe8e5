/*
 * Lists the amounts at the foot of the bag: subtotal, fees, savings, tax and total. The figures
 * come from `bagTotals`, and each line is drawn by `BagDescriptionRow`. The `ArePricesLoading`
 * context switches all rows to skeletons together and silences the spoken total meanwhile.
 */
import { isEmptyRecord } from '@corvane/core';
import { inDollars } from '@corvane/format';
import {
  Announcement,
  BagFooterSkeleton,
  Divider,
  Icon,
  LARGEST_SCALE_OF_AMOUNTS,
  LargestTextScale,
  Paragraph,
  ParagraphSmall,
  Subheader3,
  Touchable,
} from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import type { FeeKind } from '../../../config/navigation/params/bag';
import { EModalScreens } from '../../../config/navigation/routes';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { colors } from '../../../theme/colors/colors';
import { TInfo } from '../../../utils/offers/offerKinds';
import { ArePricesLoading } from '../ArePricesLoading';
import { bagTotals } from './bagTotals';

/** Shows texts instead of amounts, because only checkout knows the fees. */
function FeeRows() {
  // Two different tests of the address: this one asks whether the record has any entries, the next
  // whether there is a text for it. ZAQ's title depends on the first, Nobix's rows on the second.
  const isDelivery = useAppSelector((state) => !isEmptyRecord(select.user.deliveryAddress(state)));
  const hasWholeAddress = useAppSelector((state) => !!select.user.deliveryAddressString(state));

  // ZAQ has a single fee row, whose title depends on whether there is a delivery address.
  if (isBrandIn(BRAND_IDS.ZAQ)) {
    const title = isDelivery ? t('bag.deliveryTitle') : t('bag.serviceTitle');
    return <BagDescriptionRow id="fees" title={title} value={t('bag.deliveryValue')} />;
  }
  // Nobix shows its two fees once the address text exists. A brand that is neither ZAQ nor Nobix
  // gets no fee rows.
  if (!isBrandIn(BRAND_IDS.Nobix) || !hasWholeAddress) return null;
  return (
    <>
      <BagDescriptionRow id="fees" title={t('bag.deliveryTitle')} value={t('bag.deliveryValue')} fee={TInfo.DELIVERY} />
      <BagDescriptionRow id="fees" title={t('bag.serviceTitle')} value={t('bag.serviceValue')} fee={TInfo.SERVICE} />
    </>
  );
}

/**
 * Expects a positive amount, because the minus sign is put in front of the formatted text here.
 */
function SavingRow({ id, title, amount }: { id: string; title: string; amount: number }) {
  return <BagDescriptionRow id={id} kind="saving" title={title} value={`-${inDollars(amount)}`} />;
}

type Props = {
  id: string;
  title: string;
  /**
   * Ready to show: a formatted amount, or words for fees and tax.
   */
  value: string;
  kind?: 'saving' | 'total';
  /** Adds an icon that opens an explanation of this fee. */
  fee?: FeeKind;
};

/**
 * Nobix uses the smaller paragraph; the other brands get the default.
 */
const PlainText = byBrand({ [BRAND_IDS.Nobix]: ParagraphSmall }, Paragraph);

function BagDescriptionRow({ id, title, value, kind, fee }: Props) {
  const navigation = useNavigation();
  // Read from the context, so callers need not pass a loading flag to each row.
  const isLoading = useContext(ArePricesLoading);
  // Comes after the hooks, whose number must not change between renders. It hides the title and
  // the icon too, not just the value.
  if (isLoading) return <BagFooterSkeleton styles={SKELETON} />;

  const RowText = kind === 'total' ? Subheader3 : PlainText;
  // Each kind is also a key of `styles`. `saving` changes the colour, while `total` sets a size on
  // top of its larger text component.
  const style = kind && styles[kind];
  return (
    <View style={styles.row}>
      <View style={styles.title}>
        <RowText numberOfLines={2} testID={`${id}Text`} style={style}>
          {title}
        </RowText>
        {fee ? (
          <Touchable
            aria-label={t('bag.aboutFee', { fee: title })}
            hitSlop={12}
            onPress={() => navigation.navigate(EModalScreens.FEE_MODAL, { info: fee })}
          >
            <Icon name="info" size={16} color="common.black" />
          </Touchable>
        ) : null}
      </View>
      <RowText numberOfLines={2} testID={`${id}Amount`} style={style}>
        {value}
      </RowText>
    </View>
  );
}

/**
 * Shared by loaded rows and skeletons, so change it here for both. It has to stay above the two
 * objects that read it while the module loads.
 */
const ROW_HEIGHT = byBrand({ [BRAND_IDS.Nobix]: 36 }, 40);

/** The skeleton needs a loaded row's minimum height, or the page would jump when the prices have loaded. */
const SKELETON = {
  bagFooterRowContainerSkeleton: {
    minHeight: ROW_HEIGHT,
    alignItems: 'center',
    paddingHorizontal: 0,
    marginVertical: 0,
  },
  bagFooterSubtotalTextSkeleton: { height: 20 },
  bagFooterSubtotalValueSkeleton: { height: 20 },
} as const;

export function BagTotal() {
  // The totals depend on the clock as well as on the store: a promo code that expires raises the
  // total without any action.
  const { subtotal, discounts, promoShare, total } = useTimeDependentSelector(bagTotals);
  const isLoading = useContext(ArePricesLoading);

  // The subtotal is the amount before savings, so the rows add up: 20.10 less discounts of 1.10
  // and a promo share of 5 gives a total of 14. A saving of 0 has no row. The announcement gets no
  // text during loading, so a total that may still change isn't read out.
  return (
    <View style={styles.footer}>
      <LargestTextScale value={LARGEST_SCALE_OF_AMOUNTS}>
        <Announcement onlyChanges text={isLoading ? undefined : `${t('bag.totalTitle')} ${inDollars(total)}`} />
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
      </LargestTextScale>
    </View>
  );
}

/**
 * `saving` and `total` are looked up by a row's `kind`, so renaming them here means renaming the
 * kinds.
 */
const styles = StyleSheet.create({
  footer: { marginTop: 40, marginHorizontal: 20 },
  divider: { marginBottom: 14 },
  row: { minHeight: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  total: { fontSize: 18, lineHeight: 24 },
  // ZAQ's yellow primary color is illegible on white.
  saving: { color: byBrand({ [BRAND_IDS.ZAQ]: colors.success }, colors.primary) },
});
