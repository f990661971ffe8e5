/*
 * Draws the order part of an activity entry: the ordered dishes with their nested parts, the
 * titles of the rewards used, and the amounts. Dishes and amounts go through `AmountRow`, which is
 * also exported for the points summary of the details screen. Parts of a dish are drawn by a
 * component that calls itself for each deeper level.
 */
import type { PointsActivityEntry, PointsActivityLine } from '@corvane/core';
import { inDollars } from '@corvane/format';
import { type ColorToken, Divider, HeaderThree, ParagraphSmall, ParagraphSmallStrong } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../locales/t';

const DOT_FOR_LIST_ITEM = '• ';

type RowProps = { label: string; value?: string; isBold?: boolean; labelColor?: ColorToken; valueColor?: ColorToken };

/**
 * `accessible` groups label and value into one element, so a screen reader reads them together.
 * The label takes the free width and pushes the value to the right edge.
 */
export function AmountRow({ label, value, isBold, labelColor, valueColor }: RowProps) {
  const Line = isBold ? ParagraphSmallStrong : ParagraphSmall;

  return (
    <View accessible style={styles.row}>
      <Line color={labelColor} style={styles.label}>
        {label}
      </Line>
      <Line color={valueColor}>{value}</Line>
    </View>
  );
}

/** A part of an ordered dish, such as a topping or a combo's drink, with its own parts below. */
function TorchingChildItem({ childItem }: { childItem: PointsActivityLine }) {
  // A missing quantity counts as 1, and the count is written only above 1: 2 gives "2x " before
  // the name, 1 gives the bare name. A part without a price, or with a price of 0, shows no
  // amount.
  const { quantity = 1, description = '', value, childItems } = childItem;
  // Lowercasing first is needed because the replacement touches only the first character of each
  // word: "EXTRA CHEESE" becomes "extra cheese" and then "Extra Cheese".
  const name = description.toLowerCase().replace(/(^|\s)\S/g, (start) => start.toUpperCase());

  // Deeper parts are rendered beside the padded view, not inside it, so each level has the same
  // indent of 8 instead of moving further right.
  return (
    <>
      <View style={styles.child}>
        <AmountRow
          label={`${DOT_FOR_LIST_ITEM}${quantity > 1 ? `${quantity}x ` : ''}${name}`}
          value={value ? inDollars(value) : undefined}
        />
      </View>
      {childItems?.map((child, index) => (
        <TorchingChildItem key={index} childItem={child} />
      ))}
    </>
  );
}

export function ActivityOrderSummary({ entry }: { entry: PointsActivityEntry }) {
  // An entry without a transaction yields undefined fields, which leaves out the dishes and the
  // amount rows.
  const { details, total, tax, pointsEligibleTotal } = entry.transaction ?? {};
  // The set shows an offer title once even if several offers carry it. Certificate titles are
  // added afterwards without such merging, so two equal certificates give two lines.
  const offerTitles = new Set(entry.offers?.map(({ title }) => title));
  const rewardTitles = [...offerTitles, ...(entry.certificates ?? []).map(({ title }) => title)];

  // `total` is the amount before tax. With a total of 20 and a tax of 1.5 the rows show 20, 1.5
  // and 21.5. If the tax is 0 or missing, both the tax row and the sum row are left out, since the
  // sum would repeat the subtotal.
  return (
    <>
      <HeaderThree role="heading">{t('orders.orderDetails.orderSummary')}</HeaderThree>
      {details?.map(({ quantity = 1, description = '', value, childItems }, index) => (
        <View key={index} style={styles.group}>
          <AmountRow isBold label={`${quantity}x ${description}`} value={inDollars(value)} />
          {childItems?.map((child, childIndex) => (
            <TorchingChildItem key={childIndex} childItem={child} />
          ))}
        </View>
      ))}
      {rewardTitles.map((title, index) => (
        <ParagraphSmall key={index} color="common.green">
          {title}
        </ParagraphSmall>
      ))}
      <Divider />
      <View style={styles.group}>
        {total ? <AmountRow label={t('reviewOrder.subtotalTitle')} value={inDollars(total)} /> : null}
        {tax ? <AmountRow label={t('reviewOrder.taxTitle')} value={inDollars(tax)} /> : null}
        {total && tax ? <AmountRow isBold label={t('reviewOrder.totalTitle')} value={inDollars(total + tax)} /> : null}
        {pointsEligibleTotal ? (
          <AmountRow
            isBold
            label={t('torchingRewards.pointsActivity.pointsActivityEligibleSpendTotal')}
            value={inDollars(pointsEligibleTotal)}
            labelColor="common.green"
            valueColor="common.green"
          />
        ) : null}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  label: { flex: 1 },
  group: { gap: 6 },
  child: { paddingLeft: 8 },
});
