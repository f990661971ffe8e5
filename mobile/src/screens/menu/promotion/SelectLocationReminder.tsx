import { ParagraphSmallStrong, Touchable } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { EAppRoutes, EModalScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { centred, underlined } from '../../../theme/textStyle';

export function SelectLocationReminder() {
  const navigation = useNavigation();

  return (
    <Touchable
      testID="selectLocationMessage container"
      onPress={() => navigation.navigate(EAppRoutes.LOCATIONS_STACK, { screen: EModalScreens.LOCATIONS })}
      style={styles.card}
    >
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
