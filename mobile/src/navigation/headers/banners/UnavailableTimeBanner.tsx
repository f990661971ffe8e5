import { getStorePhoneNumberFormatted } from '@corvane/format';
import {
  callNumber,
  getInlineLinkProps,
  getPhoneNumberExtracted,
  Icon,
  ParagraphSmallStrong,
  Text,
} from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_HEADER_TIMESLOTS } from '../../../config/features/hours';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { colors } from '../../../theme/colors/colors';
import { openStoreList } from '../../../utils/stores/openLocations';

const offersOtherStores = isBrandIn(BRANDS_WITH_HEADER_TIMESLOTS);

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Text {...getInlineLinkProps(onPress)} style={styles.link}>
    {text}
  </Text>
);

function OfflineMessage() {
  const phone = useAppSelector(select.user.storeContactDetails)?.phone;

  return (
    <>
      {phone ? (
        <>
          {t('navigation.timeSlotsBanned')}{' '}
          <Link text={getStorePhoneNumberFormatted(phone)} onPress={() => callNumber(getPhoneNumberExtracted(phone))} />
        </>
      ) : (
        t('navigation.timeSlotsBannedMissingPhone')
      )}
      {offersOtherStores && (
        <>
          {phone ? t('navigation.or') : null}
          <Link text={t('navigation.selectDifferentStore')} onPress={() => openStoreList()} />
        </>
      )}
      .
    </>
  );
}

const ClosedMessage = ({ text }: { text: string }) => (
  <>
    {text} {offersOtherStores && <Link text={t('closedRestaurant.chooseAnother')} onPress={() => openStoreList()} />}
  </>
);

/** Can contain links to call the store or to choose another store. */
export function UnavailableTimeBanner() {
  const closedText = useTimeDependentSelector(select.user.closedNotice);

  return (
    <View style={styles.banner}>
      <Icon name="warning" size={14} color={colors.filledBtnText} style={styles.icon} />
      <ParagraphSmallStrong lineHeight={15} color={colors.filledBtnText} style={styles.text}>
        {closedText ? <ClosedMessage text={closedText} /> : <OfflineMessage />}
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
