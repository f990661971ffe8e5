import { Banner } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { useSelectorAsTimePasses } from '../../hooks/time/useAsTimePasses';
import { t } from '../../locales/t';
import { select } from '../../store/select/select';

/** Says why checkout asks more than the menu and the bag have shown. */
export function HappyHourNotice() {
  const isShown = useSelectorAsTimePasses(select.bag.losesHappyHour);
  if (!isShown) return null;

  return (
    <Banner
      role="alert"
      text={t('bag.happyHourEndsFirst')}
      height="auto"
      backgroundColor="common.black"
      textColor="common.white"
      textAlign="center"
      style={styles.notice}
    />
  );
}

const styles = StyleSheet.create({ notice: { paddingVertical: 8, paddingHorizontal: 20 } });
