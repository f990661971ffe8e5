/*
 * Shows how a delivery is to be handed over: the customer's note or drop-off option, and for some
 * brands also the restaurant's delivery steps. A cancelled order gets a shortened version,
 * whatever the brand. Otherwise the brand decides between a section with steps, a section with
 * plain text, and nothing.
 */
import { dropOffInstructionsOf, EInstructionType, EOrderOption, NO_ITEMS, type OrderRecord } from '@corvane/core';
import { Divider, Paragraph, ParagraphStrong } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { CHECKOUT_NOBIX_ONLY_FEATURE } from '../../../config/features/checkout';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { formatDropOffInstructions } from '../../../utils/orders/dropOffInstructions';
import { stageOf } from '../../../utils/orders/orderFacts';
import { DropOffInstructions } from '../shared/DropOffInstructions';
import { SectionTitle } from '../shared/SectionTitle';
import { PickupInstructions } from './PickupInstructions';

export function DeliveryInfo({ order }: { order: OrderRecord }) {
  // The other instructions in `getGroupedInstructions` tell customers how to pick up an order.
  const steps =
    useAppSelector(select.order.getGroupedInstructions)[EInstructionType.DEFAULT]?.[EOrderOption.DELIVERY] ?? NO_ITEMS;
  // Comes after the selector hook, which has to run at each render, even when a cancelled order
  // doesn't use the steps.
  if (stageOf(order) === 'cancelled') return <DropOffInstructions order={order} hidesNote />;

  // The option comes first and the note second. With "Leave at Door" and "Ring twice" the note
  // wins; if the note is empty, `||` falls back to "Leave at Door".
  const [first, second] = formatDropOffInstructions(dropOffInstructionsOf(order));
  // The customer's note, or else the drop-off option, such as "Leave at Door".
  const noteOrOption = second || first;
  const title = <SectionTitle>{t('orders.orderDetails.deliveryInfo')}</SectionTitle>;

  // Either the text or one step is enough to show the section. The divider is drawn even when the
  // section is left out.
  if (isBrandIn(CHECKOUT_NOBIX_ONLY_FEATURE)) {
    return (
      <>
        {noteOrOption || steps.length > 0 ? (
          <View style={styles.section}>
            {title}
            <DropOffInstructions order={order} />
            <PickupInstructions instructions={steps} />
          </View>
        ) : null}
        <Divider color="grey.4" />
      </>
    );
  }
  // From here on only ZAQ shows something, and only if there is a note or an option.
  if (!noteOrOption || !isBrandIn(BRAND_IDS.ZAQ)) return null;

  return (
    <View style={styles.section}>
      {title}
      <View>
        <ParagraphStrong>{t('orders.orderDetails.specialInstructions')}</ParagraphStrong>
        <Paragraph>{noteOrOption}</Paragraph>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: 14 } });
