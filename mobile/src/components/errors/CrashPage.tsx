import { ErrorPage, SecondaryLink } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { t } from '../../locales/t';
import { colors } from '../../theme/colors/colors';

type Props = { onRetry: () => void; onClose?: () => void };

/** Don't read the Redux store here. If the store's data has caused the crash, this page would crash, too. */
export function CrashPage({ onRetry, onClose }: Props) {
  const { top, bottom } = useSafeAreaInsets();

  return (
    <View role="alert" style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <ErrorPage title={t('welcome.error.title')} subtitle={t('common.genericError')} onPressLink={onRetry} />
      {onClose ? <SecondaryLink text={t('common.close')} onPress={onClose} style={styles.close} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  close: { alignSelf: 'center', marginBottom: 24 },
});
