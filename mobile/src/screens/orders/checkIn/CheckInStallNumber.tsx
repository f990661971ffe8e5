/*
 * Asks which stall the customer has parked in and sends that number with the order's id as the
 * check-in request. The digits live in local state, while the request's progress lives in a
 * mutation result shared with the header's close button, so both parts of the page react to the
 * same request. After a success a store listener takes over; after a failure `confirm` decides
 * between closing the screen, asking for another number and opening an error page. If the phone
 * turns out to be out of range, the check-in wrapper takes this screen's place.
 */
import { EPickUpOptions, inZone, type StoreState } from '@corvane/core';
import { withPlainDigits } from '@corvane/format';
import { os } from '@corvane/platform';
import {
  Divider,
  EToastTypes,
  FormattedTextInput,
  HeaderButtonLeft,
  HeaderThree,
  hideToast,
  LoadingOverlay,
  PrimaryButton,
  SecondaryLink,
  showToast,
  useEventCallback,
} from '@corvane/ui-kit';
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { Screen } from '../../../components/screen/Screen';
import { nonNumericCharactersRegexp } from '../../../config/constants/inputPatterns';
import { SCREEN_HORIZONTAL_PADDING } from '../../../config/constants/layout';
import { MFA_VALIDATION } from '../../../config/constants/orders';
import { pushPage } from '../../../config/navigation/navigationRef';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { EModalScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { queryApi } from '../../../store/appStore';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { centred, font } from '../../../theme/textStyle';
import { stageOf } from '../../../utils/orders/orderFacts';
import { ECheckInErrorCode, errorCodeOf } from './checkInError';
import { useDataForCheckInUILogic } from './useDataForCheckInUILogic';

/**
 * Also the length at which a number counts as complete. The field's `format` drops other
 * characters before it cuts, so "7a" becomes "7".
 */
const MAX_DIGITS = 2;
/**
 * The quotes keep the T as a plain letter, and `ZZ` adds the offset with a colon, as in -05:00.
 */
const TIME_WITH_OFFSET = "yyyy-MM-dd'T'HH:mm:ssZZ";

const { usePostOrderCheckInMutation } = queryApi.hooks;
/**
 * The fixed cache key lets separate callers share one mutation result. Without it, `HeaderLeft`
 * would hold its own idle mutation, and its `isLoading` would stay false while the screen's
 * request runs.
 */
const useCheckInCall = () => usePostOrderCheckInMutation({ fixedCacheKey: MFA_VALIDATION.POST_ORDER_MUTATION });

/** While the check-in request is pending, this button is disabled and invisible (white on white). */
function HeaderLeft({ tintColor, onPress }: { tintColor?: string; onPress?: () => void }) {
  const [, { isLoading }] = useCheckInCall();

  return (
    <HeaderButtonLeft
      closeButton
      accessibilityLabel={t('common.close')}
      iconColor={isLoading ? 'common.white' : tintColor}
      onPress={isLoading ? undefined : onPress}
    />
  );
}

/** Leaving the screen hides this toast, because it would cover the next screen. */
function useInvalidStallToast() {
  // Remembers whether the visible toast came from here, so that leaving the screen doesn't hide
  // another one. Nothing is drawn from it, so a ref is enough.
  const isShown = useRef(false);

  const hideInvalidStall = useEventCallback(() => {
    if (isShown.current) hideToast();
    isShown.current = false;
  });
  // On focus this does nothing but hand over `hideInvalidStall` as the cleanup, which runs on blur
  // and on unmount. The callback must keep its identity: a new one at each render would run the
  // cleanup and hide the toast while the screen is still open.
  useFocusEffect(useEventCallback(() => hideInvalidStall));

  function showInvalidStall() {
    showToast(t('checkInDrawer.stallInvalidError'), EToastTypes.INFO);
    isShown.current = true;
  }

  return { showInvalidStall, hideInvalidStall };
}

export function CheckInStallNumber({ route, navigation }: ScreenProps<'CHECKIN_STALL_NUMBER'>) {
  const { orderId } = route.params;
  const { getState } = useStore<StoreState>();
  const [stall, setStall] = useState('');
  // Stays `undefined` until the first attempt, so the empty field at the start doesn't count as
  // sent.
  const [sentStall, setSentStall] = useState<string>();
  const [postOrderCheckIn, { isLoading }] = useCheckInCall();
  const { showInvalidStall, hideInvalidStall } = useInvalidStallToast();
  // Leaving the store means exactly `false` here; any other value of `isInRangeOfPickupStore`
  // keeps the screen open.
  const { isInRangeOfPickupStore, checkInPickupOption } = useDataForCheckInUILogic(orderId);
  // During the check-in request, keep this screen open, or the confirmation screen couldn't open.
  const hasLeftStore = useIsFocused() && isInRangeOfPickupStore === false && !isLoading;

  useLayoutEffect(() => navigation.setOptions({ headerLeft: (props) => <HeaderLeft {...props} /> }), [navigation]);

  // Waits for focus, so an information page on top isn't disturbed. Replacing, not pushing, means
  // that going back from the wrapper doesn't return to this field.
  useEffect(() => {
    if (hasLeftStore) navigation.replace(EModalScreens.USER_CHECKIN_WRAPPER, { orderId });
  }, [hasLeftStore, navigation, orderId]);

  // The mutation resolves with an `error` field instead of throwing, so no `catch` is needed.
  async function confirm() {
    hideInvalidStall();
    setSentStall(stall);
    const timestamp = inZone(Date.now()).toFormat(TIME_WITH_OFFSET);
    // `Number` drops a leading zero: "07" is sent as 7.
    const { error } = await postOrderCheckIn({ orderId, stallNumber: Number(stall), timestamp });
    // After a success, `addPostOrderCheckInListener` replaces this screen with the confirmation.
    if (!error) return;
    // Read from the store after the wait, because the order may have changed since the render in
    // which the button was pressed.
    const order = select.order.byId(orderId)(getState());
    if (!order) return;
    const stage = stageOf(order);
    // The stage comes before the error code: once an order has ended, another stall number can't
    // help.
    if (stage !== 'inProgress') {
      navigation.goBack();
      showToast(t(`checkInDrawer.orderEnded.${stage}`), EToastTypes.INFO);
    } else if (errorCodeOf(error) === ECheckInErrorCode.SPOT_IS_INVALID) {
      // Only an invalid number is cleared. After other errors it stays in the field, ready to be
      // sent again.
      showInvalidStall();
      setStall('');
    } else {
      pushPage(EModalScreens.CHECKIN_RESPONSE_MODAL, { error });
    }
  }

  // The field is unmounted during the request, but the number survives in this component's state.
  // After a failure the field mounts again with `autoFocus`, and a number that was kept is
  // selected because it equals `sentStall`.
  if (isLoading) {
    return <LoadingOverlay isActive title={t('common.pleaseWait')} subtitle={t('checkInDrawer.checkinInProgress')} />;
  }

  // Express orders have no word for the option. A text such as "Confirm {option} Number" would
  // then keep two spaces in a row, which `textOf` reduces to one.
  const isExpress = checkInPickupOption === EPickUpOptions.MOBILEEXPRESS;
  const option = isExpress ? '' : t('checkInDrawer.inRangeOfPickUpStore.STALL');
  const textOf = (name: 'header' | 'findStallNumber' | 'ctaText') =>
    t(`checkInDrawer.inRangeOfPickUpStore.${name}`, { option }).replace('  ', ' ');

  return (
    <Screen
      scroll={{ contentContainerStyle: styles.page }}
      footer={
        <PrimaryButton
          text={textOf('ctaText')}
          testID="CheckIn Drawer - Button"
          isDisabled={!stall}
          onPress={() => void confirm()}
          style={styles.button}
        />
      }
    >
      <HeaderThree role="heading" textAlign="center">
        {textOf('header')}
      </HeaderThree>
      <FormattedTextInput
        accessibilityLabel={textOf('header')}
        testID="stallNumber"
        value={stall}
        format={(text) => withPlainDigits(text).replace(nonNumericCharactersRegexp, '').slice(0, MAX_DIGITS)}
        onChangeText={setStall}
        placeholder="0"
        placeholderTextColor={palette.grey[3]}
        selectionColor={palette.common.black}
        inputMode="numeric"
        returnKeyType="done"
        maxLength={MAX_DIGITS}
        allowFontScaling={false}
        autoCorrect={false}
        autoFocus
        // If the number is complete or was already sent, typing replaces it.
        selectTextOnFocus={stall === sentStall || stall.length === MAX_DIGITS}
        style={styles.field}
      />
      <Divider />
      <View style={styles.links}>
        <SecondaryLink
          text={textOf('findStallNumber')}
          testID="CheckIn InRange - findStallNumber"
          hitSlop={12}
          onPress={() =>
            navigation.navigate(EModalScreens.USER_CHECK_IN_INFO, {
              topic: isExpress ? 'expressNumber' : 'stallNumber',
            })
          }
        />
        <SecondaryLink
          text={t('checkInDrawer.inRangeOfPickUpStore.insidePickup')}
          testID="CheckIn InRange - insidePickup"
          hitSlop={12}
          onPress={() => navigation.navigate(EModalScreens.USER_CHECK_IN_INFO, { topic: 'insidePickup' })}
        />
      </View>
    </Screen>
  );
}

/**
 * Serves as both height and line height, so that one line of large digits fills the field.
 */
const FIELD_HEIGHT = os === 'android' ? 180 : 120;

const styles = StyleSheet.create({
  page: { gap: 16, paddingTop: 40, paddingHorizontal: 20 },
  field: {
    ...font('paragraph', '500'),
    ...centred,
    width: '100%',
    height: FIELD_HEIGHT,
    padding: 0,
    fontSize: 120,
    lineHeight: FIELD_HEIGHT,
    color: palette.primary.main,
    outlineWidth: 0,
    outlineStyle: 'solid',
  },
  links: { flexDirection: 'row', justifyContent: 'space-between' },
  button: { marginHorizontal: SCREEN_HORIZONTAL_PADDING, marginVertical: 16 },
});
