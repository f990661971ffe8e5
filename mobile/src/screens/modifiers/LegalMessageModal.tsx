import { HeaderOne, Paragraph } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { logCloseTCModalEvent, logImpressionTCModalEvent } from '../../analytics/events/modals';
import { Screen } from '../../components/screen/Screen';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { t } from '../../locales/t';
import { useModalPageHeader } from '../../navigation/headers/useModalPageHeader';
import { palette } from '../../theme/colors/palette';
import { centred } from '../../theme/textStyle';

const logImpression = () => void logImpressionTCModalEvent();

export function LegalMessageModal({ route: { params } }: ScreenProps<'LEGAL_MESSAGE'>) {
  const standardTitle = t('menu.legalTermsAndConditions');
  useModalPageHeader({ onClose: logCloseTCModalEvent });
  useFocusEffect(logImpression);

  return (
    <Screen scroll={{ contentContainerStyle: styles.content }} style={styles.page}>
      <HeaderOne role="heading" testID={`modalTitle - ${standardTitle}`} style={centred}>
        {params.legalTitle ?? standardTitle}
      </HeaderOne>
      <Paragraph testID="legalMessage" style={centred}>
        {params.legalMessage}
      </Paragraph>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: palette.common.white },
  content: { gap: 20, paddingHorizontal: 20, paddingVertical: 32 },
});
