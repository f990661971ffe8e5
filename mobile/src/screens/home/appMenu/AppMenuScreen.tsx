import { deviceInfo, os } from '@corvane/platform';
import { Divider, HeaderTwo, InfoCard, Modal, ParagraphSmall } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ACTIVE_ICON_COLOR, cardBorder, USER_ICON_COLOR } from '../../../components/account/appMenuStyle';
import { LinkList } from '../../../components/account/LinkList';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { brandedHeaderRightUserIcon } from '../../../navigation/headers/brandedHeaderConfig';
import { useGetDealsCount } from '../../../navigation/headers/useGetDealsCount';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { asWritten, upper } from '../../../theme/textStyle';
import { SignUpPrompt } from './SignUpPrompt';
import { TeacherBanner } from './TeacherBanner';
import { useAppMenuLinks } from './useAppMenuLinks';

const { Mervos, Nobix } = BRAND_IDS;
const isNobix = isBrandIn(Nobix);

/** Not the restaurant's menu of dishes, but the links that open from the header's right button. */
export function AppMenuScreen() {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const links = useAppMenuLinks();
  const { goBack } = useNavigation();

  return (
    <Modal
      aria-label={t('more.navTitle')}
      onRequestClose={goBack}
      closeTestId="Account Menu - modalCloseButton"
      modalTestId="Account Menu - modalPromptContainer“"
    >
      {isLoggedIn ? <MemberSection /> : null}
      <Divider color="grey.4" />
      <LinkList links={links} />
      <ParagraphSmall testID="appVersion" style={styles.version}>
        {t('more.version', { version: deviceInfo.readableVersion() })}
      </ParagraphSmall>
      {!isLoggedIn ? <SignUpPrompt /> : null}
    </Modal>
  );
}

function AppMenuGreetUser({ greetingTitle, userName }: { greetingTitle: string; userName: string }) {
  return (
    <HeaderTwo role="heading" numberOfLines={isNobix ? 1 : 2} testID="profileGreetingText" style={styles.greeting}>
      {`${greetingTitle} ${userName}`}
    </HeaderTwo>
  );
}

function MemberSection() {
  const navigation = useNavigation();
  const name = useAppSelector(select.user.name);
  const isVerifiedTeacher = useAppSelector(select.user.isVerifiedTeacher);
  const offersVerification = useAppSelector(select.applicationConfig.isTeacherVerificationEnabled);
  const dealsCount = useGetDealsCount();

  return (
    <View style={styles.member}>
      {name ? <AppMenuGreetUser greetingTitle={t('more.greetingWord')} userName={name} /> : null}
      <InfoCard
        title={t('account.myAccount')}
        subtitle={t('account.accountInfo')}
        iconName={brandedHeaderRightUserIcon.iconName}
        iconColor={USER_ICON_COLOR}
        isIconActive={!!dealsCount}
        activeIconColor={ACTIVE_ICON_COLOR}
        onPress={() => navigation.navigate('ACCOUNT_STACK', { screen: 'ACCOUNT' })}
        style={cardBorder}
      />
      {isNobix ? (
        <TeacherBanner isTeacherVerificationEnabled={offersVerification} isVerifiedTeacher={isVerifiedTeacher} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  member: { gap: 16, marginBottom: 24 },
  greeting: byBrand<object>(
    {
      [Mervos]: { ...upper, fontFamily: 'MervosSirloin-Regular', ...(os === 'ios' && { fontWeight: '400' }) },
      [Nobix]: asWritten,
    },
    upper,
  ),
  version: { marginTop: 20 },
});
