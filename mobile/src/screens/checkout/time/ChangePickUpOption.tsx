import type { EPickUpOptions } from '@corvane/core';
import { PrimaryButton } from '@corvane/ui-kit';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Screen } from '../../../components/screen/Screen';
import { useCloseScreen } from '../../../hooks/screen/useCloseScreen';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { PickupOptions } from './PickupOptions';

export function ChangePickUpOption() {
  const dispatch = useAppDispatch();
  const [chosen, setChosen] = useState<EPickUpOptions>();

  const confirm = useCloseScreen(() => dispatch(slices.checkout.actions.setOptionForPickUp(chosen)));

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
      <PickupOptions chosen={chosen} onChoose={setChosen} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { margin: 20 },
});
