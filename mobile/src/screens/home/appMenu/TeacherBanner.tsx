/*
 * Shows a card about the teacher offer in one of two states. A verified teacher sees a check mark
 * with a short confirmation, and other customers see a link that opens the verification page. Both
 * flags come from the parent, so the banner holds no state and changes only when the parent
 * renders it with new values.
 */
import { Icon, ParagraphHintStrong, ParagraphSmall, ProductTitle, Touchable } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { TeacherIcon } from '../../../assets/images/drawings/signs';
import { cardBorder } from '../../../components/account/appMenuStyle';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { asWritten, underlined } from '../../../theme/textStyle';

type Props = { isTeacherVerificationEnabled: boolean; isVerifiedTeacher: boolean };

export function TeacherBanner({ isTeacherVerificationEnabled, isVerifiedTeacher }: Props) {
  const navigation = useNavigation();
  // Verified teachers keep the banner even when verification is switched off. An unverified
  // customer gets past this line only if verification is enabled, so the link below needs no check
  // of its own.
  if (!isTeacherVerificationEnabled && !isVerifiedTeacher) return null;

  return (
    <View testID="teacherBanner" style={styles.banner}>
      <TeacherIcon width={44} height={44} testID="teacherBanner-icon" />
      <View style={styles.texts}>
        <ProductTitle testID="teacherBanner-title" style={styles.title}>
          {t('components.teacherBanner.title')}
        </ProductTitle>
        <ParagraphSmall testID="teacherBanner-subtitle">{t('components.teacherBanner.subtitle')}</ParagraphSmall>
        {isVerifiedTeacher ? (
          <View style={styles.verified}>
            <Icon name="check" size={12} color="secondary.light" testID="teacherBanner-verifiedIcon" />
            <ParagraphHintStrong color="secondary.light">{t('components.teacherBanner.verified')}</ParagraphHintStrong>
          </View>
        ) : (
          <Touchable testID="teacherBanner-button" hitSlop={12} onPress={() => navigation.navigate('SHEERID_WEBVIEW')}>
            <ParagraphHintStrong style={styles.verify}>{t('components.teacherBanner.verify')}</ParagraphHintStrong>
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * `cardBorder` is spread first, so the border width and color given here win over its own. In
 * `texts`, `flex: 1` takes the width left beside the icon, and `flex-start` keeps the link only as
 * wide as its words.
 */
const styles = StyleSheet.create({
  banner: {
    ...cardBorder,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: palette.grey[4],
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: 2 },
  title: { ...asWritten, textAlign: 'left' },
  verified: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 4 },
  verify: { ...underlined, paddingVertical: 4 },
});
