import { ParagraphSmallStrong, Touchable } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { centred, underlined } from '../../../theme/textStyle';
import { openStoreList } from '../../../utils/stores/openLocations';

export function SelectLocationReminder() {
  return (
    <Touchable testID="selectLocationMessage container" onPress={() => openStoreList()} style={styles.card}>
      <ParagraphSmallStrong style={centred}>
        <ParagraphSmallStrong style={underlined}>{t('menu.selectLocationLink')}</ParagraphSmallStrong>
        {t('menu.selectLocationLinkText')}
      </ParagraphSmallStrong>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 76, justifyContent: 'center', borderRadius: 6, backgroundColor: palette.secondary.main },
});
