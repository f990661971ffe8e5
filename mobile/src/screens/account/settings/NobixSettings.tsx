/*
 * Renders the switch for push notifications, which combines two facts: the customer's opt-in in
 * the store and the phone's permission. `usePushSwitch` rereads the permission whenever the screen
 * gains focus or the app returns to the foreground. A change either updates the opt-in directly
 * or, without permission, opens a modal whose completions lead back to the same read.
 */
import { EPushState, setPushState } from '@corvane/core';
import { isBrowser } from '@corvane/platform';
import {
  Divider,
  HeaderTwo,
  ParagraphSmall,
  patchTestId,
  Subheader2,
  Switch,
  useAppState,
  useEventCallback,
} from '@corvane/ui-kit';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logSubscribeToPushNotifications, logUnsubscribeToPushNotifications } from '../../../analytics/events/account';
import { t } from '../../../locales/t';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { requestPermissionSettingsWithResult } from '../../../utils/permissions/permissions';
import { EAuthorizationStatus, getPushAuthorizationStatus } from '../../../utils/permissions/pushAuthorization';

/**
 * The result is ignored, because a return from the system settings brings the app to the
 * foreground, and that triggers `readPermission`.
 */
const offerSystemSettings = () =>
  void requestPermissionSettingsWithResult({
    title: t('settings.turnOffOnPhone.title'),
    description: t('settings.turnOffOnPhone.description'),
    cancelButtonText: t('rewards.settingsAlert.cancelButtonText'),
    actionButtonText: t('rewards.settingsAlert.actionButtonText'),
  });

function usePushSwitch() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const hasOptedIn = useAppSelector(select.user.pushState) === EPushState.ENABLED;
  // Stays undefined until a read succeeds. The switch's display treats undefined as "not refused",
  // while `change` treats it as "not allowed yet".
  const [isAllowed, setIsAllowed] = useState<boolean>();
  // Keeps the switch on while the modal is open, when the opt-in may still be missing.
  const [isAsking, setIsAsking] = useState(false);

  // A failed read keeps the last known permission, and the `catch` lets the final step run anyway.
  // That step checks the focus because the app can return to the foreground while the modal still
  // covers this screen; the switch must not jump back to off then.
  const readPermission = useEventCallback(() => {
    void getPushAuthorizationStatus()
      .then((status) => setIsAllowed(status === EAuthorizationStatus.AUTHORIZED))
      .catch(() => undefined)
      .then(() => navigation.isFocused() && setIsAsking(false));
  });
  // `useFocusEffect` runs again when its callback changes, so `readPermission` must keep its
  // identity between renders. Otherwise a read that sets state could start the next read.
  useFocusEffect(readPermission);
  useAppState({ onForeground: readPermission });

  function change(turnsOn: boolean) {
    if (!turnsOn) {
      dispatch(setPushState(EPushState.DISABLED));
      logUnsubscribeToPushNotifications();
      // This switch doesn't change the phone's permission. In browsers, the app can't open the system settings.
      if (isAllowed && !isBrowser) offerSystemSettings();
    } else if (isAllowed) {
      dispatch(setPushState(EPushState.ENABLED));
      logSubscribeToPushNotifications();
    } else {
      // Nothing is dispatched in this branch. Both ways out of the modal reread the permission,
      // and the switch then shows what the store and the phone say.
      setIsAsking(true);
      navigation.navigate('REWARDS_PUSH_MODAL', {
        continueCompletion: readPermission,
        notNowCompletion: readPermission,
      });
    }
  }

  // With an opt-in and a permission still unknown, the switch is on, so it doesn't flicker while
  // the screen opens. With an opt-in and a refused permission, it is off unless the modal is being
  // shown.
  return { isOn: isAsking || (hasOptedIn && isAllowed !== false), change };
}

export function NobixSettings() {
  const { isOn, change } = usePushSwitch();

  return (
    <>
      <HeaderTwo role="heading" testID="pushNotifications header">
        {t('settings.pushNotifications')}
      </HeaderTwo>
      <Divider color="grey.4" />
      <View style={styles.row}>
        <View style={styles.texts}>
          <Subheader2 testID="rewardsAndPromotions subheader">{t('settings.rewardsAndPromotions')}</Subheader2>
          <ParagraphSmall testID="rewardsAndPromotions description">{t('settings.rewardsDescription')}</ParagraphSmall>
        </View>
        <Switch
          value={isOn}
          onValueChange={change}
          accessibilityLabel={t('settings.rewardsAndPromotions')}
          testID={patchTestId('rewardsAndPromotions toggle', false, isOn)}
        />
      </View>
      <Divider color="grey.4" />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  texts: { flex: 1, gap: 6 },
});
