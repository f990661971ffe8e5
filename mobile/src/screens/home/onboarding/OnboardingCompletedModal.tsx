import { StyleSheet, View } from 'react-native';
import { SkateIcon } from '../../../assets/images/drawings/signs';
import { NoticeSheet } from '../../../components/sheets/NoticeSheet';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { useCloseWhenOnboarded } from './useCloseWhenOnboarded';

const TEST_ID = 'Onboarding Completed Modal';

export function OnboardingCompletedModal({ route, navigation }: ScreenProps<'ONBOARDING_COMPLETED'>) {
  useCloseWhenOnboarded();

  function finish() {
    navigation.goBack();
    route.params?.onSubmit?.();
  }

  return (
    <NoticeSheet
      title={t('onboarding.modal.title')}
      text={t('onboarding.modal.subtitle')}
      buttonText={t('common.letsGo')}
      showCloseIcon={false}
      onClose={finish}
      testIDs={{
        sheet: `${TEST_ID} - Close`,
        title: `${TEST_ID} - Title`,
        text: `${TEST_ID} - Subtitle`,
        button: `${TEST_ID} - Button`,
      }}
    >
      <View style={styles.drawing}>
        <SkateIcon />
      </View>
    </NoticeSheet>
  );
}

const styles = StyleSheet.create({
  drawing: { alignItems: 'center', marginTop: 24 },
});
