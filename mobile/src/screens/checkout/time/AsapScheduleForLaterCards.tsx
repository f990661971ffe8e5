/*
 * Shows two cards for choosing when the order should be ready: as soon as possible or at a
 * scheduled time. The chosen time, its status and any problem belong to the `time` object from the
 * parent, and the cards change them only through `chooseTime` and `schedule`. The one local state
 * is whether the scheduling sheet is open. A slot confirmed there closes the sheet and goes to
 * `schedule`, and the new status then decides which card is active and which message appears
 * below.
 */
import {
  ContentfulRichText,
  LARGEST_SCALE_IN_SMALL_SPACES,
  LargestTextScale,
  OptionItem,
  ParagraphHint,
  ParagraphSmall,
} from '@corvane/ui-kit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { ASAP_LABEL, TIME_FORMAT } from '../../../config/constants/time';
import { BRANDS_WITH_ASAP_TEXT_AND_TIME } from '../../../config/features/hours';
import { useTimeDependentValue } from '../../../hooks/time/useTimeDependentValue';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { lacksTimeSlots } from '../../../store/listeners/checkout/loadTimeSlots';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { underlined, upper } from '../../../theme/textStyle';
import { getSelectedDateFormattedString } from '../../../utils/hours/chosenTime';
import { format } from '../../../utils/time/formatInZone';
import { checkoutStyles } from '../checkoutStyles';
import { getEstimatedTime } from './getEstimatedTime';
import { ScheduleForLaterModal } from './schedule/ScheduleForLaterModal';
import type { CheckoutTime } from './useCheckoutTime';

/** `ZAQ` shows the time of day, other brands the minutes. */
function asapDescription(checkoutTime: CheckoutTime, isDelivery: boolean): string | undefined {
  const { time, status, timezone, minutesUntilReady } = checkoutTime;
  // `time` is the selected time, so it describes ASAP only while that is the status. With a
  // scheduled order it would put the scheduled time on the ASAP card.
  if (isBrandIn(BRANDS_WITH_ASAP_TEXT_AND_TIME))
    return status === 'asap' ? format(time, TIME_FORMAT, timezone) : undefined;
  // The label speaks of minutes of preparation, so it is left out for deliveries and when there is
  // nothing to wait for. A pickup that is ready in 15 minutes passes 15 as `prepTime`.
  if (isDelivery || minutesUntilReady === 0) return undefined;
  return t('checkout.asapDescLabel', { prepTime: minutesUntilReady });
}

function ScheduledNotice({ time, isDelivery }: { time: string; isDelivery: boolean }) {
  // The current time is read inside the callback, so each new evaluation measures the interval
  // from that moment and not from the first render.
  const interval = useTimeDependentValue(() => getEstimatedTime(time, Date.now()));
  // Lower case, because the word is inserted into the text of the label.
  const kind = (isDelivery ? t('orders.delivery') : t('orders.pickup')).toLowerCase();

  return (
    <View style={checkoutStyles.notice}>
      <ParagraphSmall textAlign="center" testID="Select next day early morning label">
        {t('checkout.scheduleForLaterFooterLabel', { kind, interval })}
      </ParagraphSmall>
    </View>
  );
}

export function AsapScheduleForLaterCards({ time, isDelivery }: { time: CheckoutTime; isDelivery: boolean }) {
  // The sheet is mounted only while this is true, so anything it keeps in its own state starts
  // afresh at each opening.
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  // Delivery and pickup have separate messages in the store. The result is undefined while there
  // is no such information, and it is shown only under an ASAP order.
  const asapMessage = useAppSelector(isDelivery ? select.checkout.deliveryInfo : select.checkout.pickupInfo)?.message;

  // Without the list of slots, the scheduling card's `featureFlag` is false and the link to change
  // the time is hidden. The flag also needs at least one available time and no reason for being
  // closed.
  const lacksList = useAppSelector(lacksTimeSlots);

  const { status, asapTime, problem, timezone, slotMinutes } = time;
  const isScheduled = status === 'scheduled';
  // Gives text only for a scheduled order. Otherwise the card falls back to the label that asks
  // for a date and time.
  const scheduledText = useTimeDependentValue(() =>
    isScheduled ? getSelectedDateFormattedString(time.time, timezone, slotMinutes) : '',
  );

  // Pressing the card when ASAP is already selected without a problem does nothing, which avoids
  // choosing the same time again.
  function chooseAsap() {
    // After a problem, such as a rejected time, a press on the selected "ASAP" tries again.
    if (status !== 'asap' || problem) time.chooseTime(ASAP_LABEL);
  }

  // The sheet closes at once, without waiting for the outcome. A problem with the slot therefore
  // shows up through `time.problem`, which hides the notice about the scheduled time.
  function schedule(slot: string) {
    setIsSheetOpen(false);
    time.schedule(slot);
  }

  return (
    <>
      <LargestTextScale value={LARGEST_SCALE_IN_SMALL_SPACES}>
        <View
          role="radiogroup"
          aria-label={isDelivery ? t('checkout.deliveryTime') : t('checkout.pickupTime')}
          style={styles.cards}
        >
          <View style={styles.column}>
            <OptionItem
              option={{
                title: t('checkout.asap'),
                description: asapTime ? asapDescription(time, isDelivery) : undefined,
                featureFlag: !!asapTime,
              }}
              isActive={status === 'asap'}
              handleSelect={chooseAsap}
              styles={{ ...cardStyles, title: upper }}
            />
          </View>
          <View style={styles.column}>
            <OptionItem
              option={{
                title: t('checkout.scheduleForLater'),
                description: scheduledText || t('checkout.setDateTimeLabel'),
                featureFlag: time.times.length > 0 && !lacksList && !time.whyClosed,
              }}
              isActive={isScheduled}
              handleSelect={() => setIsSheetOpen(true)}
              descriptionLines={3}
              styles={cardStyles}
            >
              {isScheduled && !lacksList ? (
                <ParagraphHint onPress={() => setIsSheetOpen(true)} style={styles.changeLink}>
                  {isDelivery ? t('checkout.changeDeliveryTime') : t('checkout.changePickupTime')}
                </ParagraphHint>
              ) : null}
            </OptionItem>
          </View>
        </View>
      </LargestTextScale>

      {isScheduled && !problem ? <ScheduledNotice time={time.time} isDelivery={isDelivery} /> : null}
      {status === 'asap' ? (
        <ContentfulRichText data={asapMessage} testID="pickupTimeStatementLabel" textStyle={styles.message} />
      ) : null}

      {isSheetOpen ? (
        <ScheduleForLaterModal
          time={time}
          isDelivery={isDelivery}
          onConfirm={schedule}
          onDismiss={() => setIsSheetOpen(false)}
        />
      ) : null}
    </>
  );
}

/**
 * The two columns stretch to the height of the taller one. `flexGrow` lets the card inside fill
 * its column, so both look equally tall even when one has more text.
 */
const cardStyles = StyleSheet.create({
  container: { flexGrow: 1 },
  optionItem: { flexGrow: 1 },
  radioBtn: { marginLeft: 6 },
});

/**
 * `flex: 1` gives both columns the same width, whatever their texts.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', gap: 10 },
  column: { flex: 1 },
  changeLink: { ...underlined, marginTop: 6 },
  message: { color: palette.grey[6] },
});
