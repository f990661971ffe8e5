import { callNumber, getPhoneNumberExtracted, Icon, inlineLinkProps, ParagraphSmallStrong } from '@corvane/ui-kit';
import { StyleSheet, Text, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_HEADER_TIMESLOTS } from '../../../config/features/hours';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { colors } from '../../../theme/colors/colors';
import { openStoreList } from '../../../utils/stores/openLocations';

/** The chosen store has no times left: what the customer can do instead. */
export function UnavailableTimeBanner() {
  const phone = useAppSelector(select.user.storeContactDetails)?.phone;

  return (
    <View style={styles.banner}>
      <Icon name="warning" size={14} color={colors.filledBtnText} style={styles.icon} />
      <ParagraphSmallStrong lineHeight={15} color={colors.filledBtnText} style={styles.text}>
        {phone ? (
          <>
            {t('navigation.timeSlotsBanned')}{' '}
            <Text {...inlineLinkProps(() => callNumber(getPhoneNumberExtracted(phone)))} style={styles.link}>
              {phone}
            </Text>
          </>
        ) : (
          t('navigation.timeSlotsBannedMissingPhone')
        )}
        {isBrandIn(BRANDS_WITH_HEADER_TIMESLOTS) && (
          <>
            {phone ? t('navigation.or') : null}
            <Text {...inlineLinkProps(() => openStoreList())} style={styles.link}>
              {t('navigation.selectDifferentStore')}
            </Text>
          </>
        )}
        .
      </ParagraphSmallStrong>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 20,
    paddingVertical: 16,
    backgroundColor: colors.primary,
  },
  icon: { marginVertical: 3, marginHorizontal: 4 },
  text: { flex: 1, marginLeft: 8 },
  link: { fontSize: 13, textDecorationLine: 'underline' },
});
