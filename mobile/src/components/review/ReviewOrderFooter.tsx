/*
 * Lists the amounts of an order, from the payment and subtotal through fees, discounts, tip and
 * tax to the total, with the fees' disclaimers at the end. `ReviewOrderFooter` decides which rows
 * appear and hands ready texts to `ReviewOrderFooterItem`. Most amounts arrive as formatted
 * strings, but fees and discounts are worked out here from the lines and offers. Asterisks link a
 * fee's row to its disclaimer, except in the driver tip mode, where rows can have an info button
 * instead.
 */
import type { Fee, PricedLine, TallyDiscount } from '@corvane/core';
import { inDollars } from '@corvane/format';
import {
  Announcement,
  Divider,
  Icon,
  LARGEST_SCALE_OF_AMOUNTS,
  LargestTextScale,
  ParagraphHint,
  Text,
  Touchable,
} from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { isBrandIn } from '../../config/brand';
import { EFeesWithInfoIcon } from '../../config/constants/orders';
import { CHECKOUT_NOBIX_ONLY_FEATURE } from '../../config/features/checkout';
import { ORDER_DETAILS_PAYMENT_ENABLED } from '../../config/features/payment';
import type { FeeKind } from '../../config/navigation/params/bag';
import { EModalScreens } from '../../config/navigation/routes';
import { t } from '../../locales/t';
import { calculateFee, splitDiscounts } from '../../utils/review/totals';
import { reviewStyles } from './reviewStyles';

/** Amounts such as `subTotal` are strings with two decimals and without a dollar sign. */
export type TotalsProps = {
  items: readonly PricedLine[];
  offers: readonly TallyDiscount[];
  subTotal?: string;
  totalTax?: string;
  totalPrice?: string;
  discountsApplied?: number;
  tip?: string;
  fees?: readonly Fee[];
  /** How the order was paid. Only for a placed order. */
  payment?: string;
  isDelivery?: boolean;
};

/**
 * The keys are fee types. A type that isn't listed gives undefined, and its row then has no info
 * button.
 */
const EXPLAINED_FEES: Partial<Record<string, FeeKind>> = {
  [EFeesWithInfoIcon.SERVICE]: 'service',
  [EFeesWithInfoIcon.DELIVERY]: 'delivery',
  [EFeesWithInfoIcon.RETAIL_DELIVERY]: 'retail_delivery',
};

/** Returns "**" for the fee with the second disclaimer, and "" for a fee without a disclaimer. */
const markOf = (fee: Fee, fees: readonly Fee[]) =>
  '*'.repeat(fees.filter(({ legalDisclaimer }) => legalDisclaimer).indexOf(fee) + 1);

type RowProps = {
  title: string;
  value: string;
  style?: StyleProp<TextStyle>;
  info?: FeeKind;
  /** If true, screen readers say each new value. */
  isAnnounced?: boolean;
};

/**
 * `title` is only for screen readers, which would otherwise hear the same label for each fee's
 * button.
 */
function FeeInfoButton({ title, info }: { title: string; info: FeeKind }) {
  const navigation = useNavigation();
  const explain = () => navigation.navigate(EModalScreens.FEE_MODAL, { info });

  return (
    <Touchable accessibilityLabel={t('reviewOrder.aboutFee', { title })} hitSlop={12} onPress={explain}>
      <Icon name="info" size={16} color="common.black" />
    </Touchable>
  );
}

/**
 * Both test ids contain the title, so they change with the translation and, for a fee, with its
 * asterisks.
 */
function ReviewOrderFooterItem({ title, value, style, info, isAnnounced }: RowProps) {
  return (
    <View testID="reviewOrderFooterItemContainer" style={styles.row}>
      {isAnnounced ? <Announcement onlyChanges text={`${title} ${value}`} /> : null}
      <Text numberOfLines={2} testID={`reviewOrder${title}`} style={[reviewStyles.text, styles.title, style]}>
        {title}
      </Text>
      {info ? <FeeInfoButton title={title} info={info} /> : null}
      <Text testID={`reviewOrder${title}Price`} style={[reviewStyles.text, styles.value, style]}>
        {value}
      </Text>
    </View>
  );
}

/**
 * `markOf` needs the full list and the same fee objects, because it searches by identity. If the
 * first and third of three fees have disclaimers, they get "*" and "**"; the second gets -1 + 1 =
 * 0 asterisks and no paragraph.
 */
function FeesDisclaimer({ fees }: { fees: readonly Fee[] }) {
  return fees.map((fee, index) =>
    fee.legalDisclaimer ? (
      <ParagraphHint key={index} color="grey.6" style={styles.disclaimer}>
        {`${markOf(fee, fees)} ${fee.legalDisclaimer}`}
      </ParagraphHint>
    ) : null,
  );
}

export function ReviewOrderFooter(props: TotalsProps) {
  const { items, offers, subTotal, totalTax, totalPrice, tip, payment, fees = [] } = props;
  // This mode changes three things: the title of the tip, the fees' titles and whether fees can
  // have info buttons.
  const isDriverTipMode = !!props.isDelivery && isBrandIn(CHECKOUT_NOBIX_ONLY_FEATURE);
  const { promoCode, others } = splitDiscounts(props);

  // The minus sign is added here, so `amount` has to be positive. The calls below check this with
  // `> 0`.
  const savingRow = (title: string, amount: number) => (
    <ReviewOrderFooterItem title={title} value={`-${inDollars(amount)}`} style={reviewStyles.saving} />
  );

  // A fee needs a name or type and a numeric amount to get a row. An amount of 0 passes, because
  // only the type is tested.
  function feeRow(fee: Fee, index: number) {
    const name = fee.name || fee.type;
    if (!name || typeof fee.amount !== 'number') return null;
    // The value comes from `calculateFee`, not straight from `fee.amount`, since it also takes the
    // lines and offers into account. `trim` removes the space that stays behind when a fee has no
    // mark.
    return (
      <ReviewOrderFooterItem
        key={index}
        title={isDriverTipMode ? name : `${name} ${markOf(fee, fees)}`.trim()}
        value={inDollars(calculateFee(fee, items, offers))}
        info={isDriverTipMode ? EXPLAINED_FEES[fee.type] : undefined}
      />
    );
  }

  // The string amounts are tested for presence, not for value: a tax of "0.00" is a non-empty
  // string and shows "$0.00", while undefined or "" leaves the row out. The discounts are numbers
  // and disappear at 0. Only the total is announced, so a change that affects several rows is read
  // out once.
  return (
    <LargestTextScale value={LARGEST_SCALE_OF_AMOUNTS}>
      <Divider color="grey.4" style={styles.divider} />
      {payment && isBrandIn(ORDER_DETAILS_PAYMENT_ENABLED) ? (
        <ReviewOrderFooterItem title={t('reviewOrder.payment')} value={payment} />
      ) : null}
      {subTotal ? <ReviewOrderFooterItem title={t('reviewOrder.subtotalTitle')} value={`$${subTotal}`} /> : null}
      {fees.map(feeRow)}
      {others > 0 ? savingRow(t('reviewOrder.discountsAppliedTitle'), others) : null}
      {promoCode > 0 ? savingRow(t('bag.promoCodeAppliedTitle'), promoCode) : null}
      {tip ? (
        <ReviewOrderFooterItem
          title={isDriverTipMode ? t('reviewOrder.driverTipTitle') : t('reviewOrder.tipsTitle')}
          value={`$${tip}`}
        />
      ) : null}
      {totalTax ? <ReviewOrderFooterItem title={t('reviewOrder.taxTitle')} value={`$${totalTax}`} /> : null}
      {totalPrice ? (
        <ReviewOrderFooterItem
          isAnnounced
          title={t('reviewOrder.totalTitle')}
          value={`$${totalPrice}`}
          style={reviewStyles.total}
        />
      ) : null}
      <FeesDisclaimer fees={fees} />
    </LargestTextScale>
  );
}

/**
 * The automatic left margin of `value` pushes the amounts to the right edge, while `title` can
 * shrink and wrap.
 */
const styles = StyleSheet.create({
  divider: { marginBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4 },
  title: { flexShrink: 1 },
  value: { marginLeft: 'auto', textAlign: 'right' },
  disclaimer: { marginTop: 6 },
});
