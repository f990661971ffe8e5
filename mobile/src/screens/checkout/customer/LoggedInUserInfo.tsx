import { getPhoneNumberFormatted } from '@corvane/format';
import { PrivacyWrapper } from '@corvane/platform';
import { Icon, Paragraph, ParagraphSmall, ParagraphSmallStrong, ParagraphStrong, Touchable } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { EQuantumPrivacy } from '../../../config/constants/logging';
import { EModalScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { underlined } from '../../../theme/textStyle';
import { missingContactText } from './missingContactFields';

/** Session recordings must mask or encrypt the children. */
function Private({ privacy, children }: { privacy: EQuantumPrivacy; children: ReactNode }) {
  const isRecorded = useAppSelector(select.remoteConfig.showQuantumMetric);
  return isRecorded ? <PrivacyWrapper privacy={privacy}>{children}</PrivacyWrapper> : children;
}

export function LoggedInUserInfo() {
  const navigation = useNavigation();
  const { firstName, lastName, phoneNumber, email } = useAppSelector(select.user.customerInfo);
  const warning = useAppSelector(missingContactText);

  return (
    <>
      <View style={styles.details}>
        <View style={styles.nameRow}>
          <View style={styles.name}>
            <Private privacy={EQuantumPrivacy.ENCRYPT}>
              <ParagraphStrong testID="profile - Name">{`${firstName} ${lastName}`}</ParagraphStrong>
            </Private>
          </View>
          <Touchable
            hitSlop={12}
            onPress={() => navigation.navigate(EModalScreens.EDIT_CUSTOMER_INFO)}
            style={styles.edit}
          >
            <Icon name="edit" size={14} color="common.black" />
            <ParagraphSmallStrong testID="profile - editLink" style={underlined}>
              {t('checkout.editLink')}
            </ParagraphSmallStrong>
          </Touchable>
        </View>
        <Private privacy={EQuantumPrivacy.MASK}>
          <Paragraph testID="profile - phonenumber">{getPhoneNumberFormatted(phoneNumber)}</Paragraph>
        </Private>
        <Private privacy={EQuantumPrivacy.ENCRYPT}>
          <Paragraph testID="profile - email">{email}</Paragraph>
        </Private>
      </View>
      {warning ? (
        <ParagraphSmall role="alert" style={styles.warning}>
          {warning}
        </ParagraphSmall>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  details: { gap: 2 },
  nameRow: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  name: { flex: 1 },
  edit: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 2 },
  // `ZAQ`'s primary color is yellow, which is illegible on white.
  warning: { marginTop: 12, color: byBrand({ [BRAND_IDS.ZAQ]: palette.error.main }, palette.primary.main) },
});
