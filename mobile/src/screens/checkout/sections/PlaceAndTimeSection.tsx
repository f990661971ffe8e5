/*
 * Stacks the checkout location above the pickup information, with a divider between them for the
 * brands that enable it.
 */
import { Divider } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { CHECKOUT_TOP_DIVIDER_ENABLED } from '../../../config/features/checkout';
import { checkoutStyles } from '../checkoutStyles';
import type { SectionProps } from '../checkoutTypes';
import { CheckoutLocation } from '../location/CheckoutLocation';
import { PickupInfo } from '../time/PickupInfo';

export function PlaceAndTimeSection({ order, time }: SectionProps) {
  return (
    <>
      <CheckoutLocation />
      {isBrandIn(CHECKOUT_TOP_DIVIDER_ENABLED) ? (
        <Divider color="grey.4" style={[checkoutStyles.divider, styles.divider]} />
      ) : null}
      <PickupInfo order={order} time={time} />
    </>
  );
}

/**
 * This style comes second in the divider's array, so its top margin of 24 wins over one from the
 * shared divider style.
 */
const styles = StyleSheet.create({
  divider: { marginTop: 24 },
});
