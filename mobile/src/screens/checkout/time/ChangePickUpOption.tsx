/*
 * Lets the customer pick a pickup option and writes it to the store only on confirmation. Until
 * then the choice lives in local state, so leaving the page without confirming changes nothing.
 */
import type { EPickUpOptions } from '@corvane/core';
import { PrimaryButton } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Screen } from '../../../components/screen/Screen';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { PickupOptions } from './PickupOptions';

/** Only content from the back end, such as a banner, can open this page. */
export function ChangePickUpOption() {
  const dispatch = useAppDispatch();
  const { goBack } = useNavigation();
  // Starts undefined, not with the stored option, so the button stays disabled until the customer
  // picks one here.
  const [chosen, setChosen] = useState<EPickUpOptions>();

  function confirm() {
    // Dispatched before going back, so the store already has the new option when the previous
    // screen returns.
    dispatch(slices.checkout.actions.setOptionForPickUp(chosen));
    goBack();
  }

  const footer = (
    <PrimaryButton
      text={t('common.confirm')}
      testID="ChangePickUpOption-confirm-button"
      isDisabled={!chosen}
      onPress={confirm}
    />
  );
  return (
    <Screen scroll footer={footer} style={styles.screen}>
      <PickupOptions title={t('orders.orderDetails.changePickUpOption')} chosen={chosen} onChoose={setChosen} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { margin: 20 },
});
