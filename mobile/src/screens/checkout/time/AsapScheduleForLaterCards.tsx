import { ASAP, EPickupType, isDateValid, type RootState } from '@corvane/core';
import { ContentfulRichText, OptionItem, ParagraphHint, ParagraphSmall } from '@corvane/ui-kit';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import {
  BRANDS_WITH_CLIENT_SIDE_TIMESLOT_CALCULATION,
  SHOW_READY_IN_MINUTES_FOR_ASAP,
} from '../../../config/features/hours';
import { useAsTimePasses } from '../../../hooks/time/useAsTimePasses';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { hasAsapSwitch } from '../../../store/select/requestParts';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { underlined, upper } from '../../../theme/textStyle';
import { getSelectedDateFormattedString } from '../../../utils/hours/chosenTime';
import { getTimesFilter } from '../../../utils/hours/getTimesFilter';
import { checkoutStyles } from '../checkoutStyles';
import { getEstimatedTime } from './getEstimatedTime';
import { ScheduleForLaterModal } from './schedule/ScheduleForLaterModal';
import type { CheckoutTime } from './useCheckoutTime';

const { setPickUpType } = slices.checkout.actions;

/** Whether the order would now be sent as one for as soon as possible. */
const asapStatus = (state: RootState) =>
  hasAsapSwitch(state) ? select.checkout.currentAsapStatus(state) : select.checkout.isAsapSelected(state);

/** A brand without a list of times has no earliest time but "ASAP" itself. */
function earliestTime({ times, timezone }: CheckoutTime): string {
  if (isBrandIn(BRANDS_WITH_CLIENT_SIDE_TIMESLOT_CALCULATION) || times.length === 0) return ASAP;
  return times.find(getTimesFilter('', timezone)) ?? new Date().toISOString();
}

function ScheduledNotice({ time, isDelivery }: { time: string; isDelivery: boolean }) {
  const interval = useAsTimePasses(() => getEstimatedTime(time, Date.now()));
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
  const dispatch = useAppDispatch();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const pickupType = useAppSelector(select.checkout.pickupType);
  const countsAsAsap = useAppSelector(asapStatus);
  const hasServerSlots = useAppSelector(select.checkout.getBrandsWithTimeSlots);
  const preparationTime = useAppSelector(select.user.storePreparationTime);
  const asapMessage = useAppSelector(isDelivery ? select.checkout.deliveryInfo : select.checkout.pickupInfo)?.message;

  const { isClosedNow, showError, timezone, slotMinutes } = time;
  const isAsapChosen = pickupType === EPickupType.ASAP && countsAsAsap;
  const isScheduled = pickupType === EPickupType.SCHEDULE_FOR_LATER;
  const scheduledText = useAsTimePasses(() =>
    isScheduled ? getSelectedDateFormattedString(time.time, timezone, timezone, slotMinutes) : '',
  );

  useEffect(() => {
    if (countsAsAsap) dispatch(setPickUpType(EPickupType.ASAP));
  }, [dispatch, countsAsAsap]);

  function chooseAsap() {
    // Choosing it again is how the customer gets a new time after the old one was refused.
    if (isAsapChosen && !showError) return;
    dispatch(setPickUpType(EPickupType.ASAP));
    time.onTimeSelect(earliestTime(time));
  }

  function openSheet() {
    time.resetCurrentTime();
    setIsSheetOpen(true);
  }

  function schedule(slot: string) {
    setIsSheetOpen(false);
    dispatch(setPickUpType(EPickupType.SCHEDULE_FOR_LATER));
    time.onTimeSelect(slot);
  }

  const canSchedule = hasServerSlots || time.scheduleTimes.some(isDateValid);
  const showsReadyTime = !isDelivery && !isClosedNow && isBrandIn(SHOW_READY_IN_MINUTES_FOR_ASAP);

  return (
    <>
      <View role="radiogroup" style={styles.cards}>
        <View style={styles.column}>
          <OptionItem
            option={{
              title: t('checkout.asap'),
              description: showsReadyTime ? t('checkout.asapDescLabel', { prepTime: preparationTime }) : undefined,
              featureFlag: !isClosedNow,
            }}
            isActive={isAsapChosen && !isClosedNow}
            handleSelect={chooseAsap}
            styles={{ ...cardStyles, title: upper }}
          />
        </View>
        <View style={styles.column}>
          <OptionItem
            option={{
              title: t('checkout.scheduleForLater'),
              description: scheduledText || t('checkout.setDateTimeLabel'),
              featureFlag: canSchedule,
            }}
            isActive={isScheduled}
            handleSelect={openSheet}
            descriptionLines={3}
            styles={cardStyles}
          >
            {isScheduled ? (
              <ParagraphHint onPress={openSheet} style={styles.changeLink}>
                {isDelivery ? t('checkout.changeDeliveryTime') : t('checkout.changePickupTime')}
              </ParagraphHint>
            ) : null}
          </OptionItem>
        </View>
      </View>

      {isScheduled && !showError ? <ScheduledNotice time={time.time} isDelivery={isDelivery} /> : null}
      {isClosedNow && !isScheduled ? (
        <ParagraphSmall color="error.secondary" testID="please select date&time for the future order">
          {t('checkout.storeClosed')}
        </ParagraphSmall>
      ) : null}
      {countsAsAsap ? (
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

const cardStyles = StyleSheet.create({
  container: { flexGrow: 1 },
  optionItem: { flexGrow: 1 },
  radioBtn: { marginLeft: 6 },
});

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', gap: 10 },
  column: { flex: 1 },
  changeLink: { ...underlined, marginTop: 6 },
  message: { color: palette.grey[6] },
});
