/*
 * Shows how to collect an order: a title, the selected pickup option for brands that have such
 * options, and the numbered steps. A hook combines the check-in state, the location permission and
 * the order's pickup option to look up configured steps in the app state. It passes them to
 * `getPickupSteps`, which has the last word on whether these or other steps are shown. The stall
 * number is returned along with the steps, because the list displays it too.
 */
import { EInstructionType, type OrderRecord } from '@corvane/core';
import { Divider, Image, ParagraphStrong } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_PICKUP_OPTIONS } from '../../../config/features/checkout';
import { ORDER_CHECK_IN_ENABLED } from '../../../config/features/orders';
import { useCheckInOrder } from '../../../hooks/orders/useCheckInOrder';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { canCheckIn, defaultPickupOptionOf, orderIdOf } from '../../../utils/orders/orderFacts';
import { PermissionResult } from '../../../utils/permissions/permissions';
import { SectionTitle } from '../shared/SectionTitle';
import { useLocationPermissions } from '../shared/useLocationPermissions';
import { useSelectedPickUpOption } from '../shared/useSelectedPickUpOption';
import { PickupInstructions } from './PickupInstructions';
import { getPickupSteps } from './pickupSteps';

const { DEFAULT, AUTHENTICATED_CHECKED_IN, AUTHENTICATED_LOCATION_NOT_SHARED } = EInstructionType;

/** After the check-in, all other types are ignored, because they may tell the customer to check in. */
const INSTRUCTION_TYPES_AFTER_ARRIVAL = [AUTHENTICATED_CHECKED_IN, AUTHENTICATED_LOCATION_NOT_SHARED];

function useGetPickUpInstructions(order: OrderRecord) {
  const { hasArrived, stallNumber } = useCheckInOrder(orderIdOf(order));
  const { permission } = useLocationPermissions();
  const hasCheckIn = isBrandIn(ORDER_CHECK_IN_ENABLED);
  // A customer counts as checked in here only with a numeric stall number, which is a different
  // test from `hasArrived`. For brands without check-in, the permission is never reported as
  // blocked; for the others, anything but `Granted` is.
  const type = useAppSelector(
    select.order.getInstructionType({
      isCheckedIn: typeof stallNumber === 'number',
      isGeolocationPermissionBlocked: hasCheckIn && permission !== PermissionResult.Granted,
    }),
  );
  // The option stored with the order comes first, then the store's default, and `DEFAULT` only if
  // both are null or undefined.
  const pickupOption = order.fulfillment?.fulfillmentSubType ?? defaultPickupOptionOf(order.storeData) ?? DEFAULT;

  const groupedSteps = useAppSelector(select.order.getGroupedInstructions);
  // Before arrival, `DEFAULT` backs up the current type. After arrival, there is no such backup:
  // the list holds the current type if it is allowed and is otherwise empty, which leaves
  // `configuredSteps` undefined.
  const types = hasArrived ? INSTRUCTION_TYPES_AFTER_ARRIVAL.filter((known) => known === type) : [type, DEFAULT];
  // Within a type, the steps for the exact option go before the general ones. Before arrival, the
  // search order is therefore type with option, type with `DEFAULT`, `DEFAULT` with option, and
  // `DEFAULT` with `DEFAULT`.
  const configuredSteps = types
    .flatMap((known) => [groupedSteps[known]?.[pickupOption], groupedSteps[known]?.[DEFAULT]])
    .find((steps) => steps !== undefined);

  return {
    instructions: getPickupSteps({
      order,
      configuredSteps,
      expectsCheckIn: canCheckIn(order) && !hasArrived,
      hasArrived,
      stallNumber,
    }),
    stallNumber,
  };
}

export function PickupSection({ order }: { order: OrderRecord }) {
  const option = useSelectedPickUpOption(order);
  const { instructions, stallNumber } = useGetPickUpInstructions(order);
  const isMervos = isBrandIn(BRAND_IDS.Mervos);

  return (
    <View style={styles.section}>
      {isMervos ? <Divider color="grey.4" style={styles.divider} /> : null}
      <SectionTitle>{t('orders.orderDetails.pickupInstructions')}</SectionTitle>
      {option && isBrandIn(BRANDS_WITH_PICKUP_OPTIONS) ? (
        <View style={styles.option}>
          <Image uri={option.image?.url} resizeMode="contain" style={styles.picture} />
          <ParagraphStrong color={isMervos ? 'common.black' : 'primary.main'}>{option.title}</ParagraphStrong>
        </View>
      ) : null}
      <PickupInstructions instructions={instructions} stallNumber={stallNumber} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 14 },
  divider: { marginBottom: 14 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  picture: { width: 20, height: 20 },
});
