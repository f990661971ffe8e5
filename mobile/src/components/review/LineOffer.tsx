/*
 * Shows an offer on an order line in two ways: as a name alone, or as a label with the amount
 * saved. Both read the kind of offer from `type` first and from `offerType` only if `type` is
 * missing, and both use the saving color.
 */
import { ETallyDiscountProvidedType, type PricedLine, type TallyDiscount } from '@corvane/core';
import { inDollars } from '@corvane/format';
import { LARGEST_SCALE_IN_SMALL_SPACES, LargestTextScale, ParagraphHintStrong } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../locales/t';
import { getSavingOnLine } from '../../utils/review/lineDiscount';
import { joinParts } from '../../utils/texts/joinParts';
import { savingColor } from './reviewStyles';

const { CERTIFICATE, OFFER_CODE, PROMO_CODE } = ETallyDiscountProvidedType;

/**
 * Only a promo code gets a prefix. Its code is preferred, and the offer's name fills in when the
 * code is missing or empty.
 */
export function AppliedOfferName({ offer: { type, offerType, promocode, name } }: { offer: TallyDiscount }) {
  const text = (type ?? offerType) === PROMO_CODE ? joinParts([t('bag.promocode'), promocode || name], ': ') : name;
  return <ParagraphHintStrong style={styles.saving}>{text}</ParagraphHintStrong>;
}

/**
 * An offer code that carries a code is labelled as a promo code; without one, it shares the
 * general label with certificates. Other kinds, including `PROMO_CODE`, show their own name.
 */
function labelOf({ type, offerType, promocode, name }: TallyDiscount) {
  const kind = type ?? offerType;
  if (kind === OFFER_CODE && promocode) return t('bag.promocode');
  return kind === OFFER_CODE || kind === CERTIFICATE ? t('bag.offersDiscounts') : name;
}

/** Don't use this component if the line's price already includes the saving. */
export function LineSaving({ line, offer }: { line: PricedLine; offer: TallyDiscount }) {
  const saving = getSavingOnLine(line, offer);
  // Only undefined means that there is nothing to show. A saving of 0 still gets a row, so don't
  // shorten this to a falsy check.
  if (saving === undefined) return null;

  return (
    <View style={styles.row}>
      <LargestTextScale value={LARGEST_SCALE_IN_SMALL_SPACES}>
        <ParagraphHintStrong testID="orderDescriptionDiscountName" style={[styles.saving, styles.label]}>
          {labelOf(offer)}
        </ParagraphHintStrong>
        <ParagraphHintStrong testID="orderDescriptionDiscountValue" style={styles.saving}>
          {`-${inDollars(saving)}`}
        </ParagraphHintStrong>
      </LargestTextScale>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  label: { flex: 1 },
  saving: { color: savingColor },
});
