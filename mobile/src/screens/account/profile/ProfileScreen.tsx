/*
 * Renders the page where a customer edits the account data, with account links and payment methods
 * below the form. `ProfileScreen` puts `Profile` inside `NeedsProfile`, and `Profile` takes the
 * form control, the stored values and the save handler from `useProfileForm`. The fields and
 * `ProfileCTAView` get the same `control`, so they work on one form state. If a save finds that
 * the new phone number is in use, the hook turns on the warning and calls back to scroll the page
 * up to it.
 */
import { FormBase, HeaderTwo, Loader, Paragraph } from '@corvane/ui-kit';
import { useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { WarningIconMervos, WarningIconZaq } from '../../../assets/images/drawings/signs';
import { AccountBanner } from '../../../components/account/AccountBanner';
import { NeedsProfile } from '../../../components/account/NeedsProfile';
import { PaymentMethods } from '../../../components/payments/PaymentMethods';
import { AfterFirstPaint } from '../../../components/screen/AfterFirstPaint';
import { Screen } from '../../../components/screen/Screen';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_AVATAR, PROFILE_HEADER_FONT } from '../../../config/features/account';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { QUANTUM_COMPONENT_ENCRYPT_PROPS } from '../../../theme/shared/privacy';
import { AvatarButton } from '../avatar/AvatarButton';
import { createProfileFields, themedColors } from '../forms/profileFields';
import { AccountLinks } from './AccountLinks';
import { ProfileCTAView } from './ProfileCTAView';
import { useProfileForm } from './useProfileForm';

/**
 * Chosen once, when the module loads, and not again at each render.
 */
const WarningIcon = isBrandIn(BRAND_IDS.Mervos) ? WarningIconMervos : WarningIconZaq;

/**
 * The form hook belongs in `Profile`, not here. In this component it would run even when
 * `NeedsProfile` doesn't render its children.
 */
export function ProfileScreen() {
  return (
    <NeedsProfile>
      <Profile />
    </NeedsProfile>
  );
}

function Profile() {
  const autoFills = useAppSelector(select.remoteConfig.showAutoFillProfilePage);
  // Null until the scroll view has mounted, hence the `?.` in `showWarning`.
  const page = useRef<ScrollView>(null);
  // The warning about the phone number is at the top of the page.
  const showWarning = () => page.current?.scrollTo({ y: 0 });
  // The outcome 'inUse' turns `showPhoneWarning` on, a 'failed' code request leaves it as it was,
  // and another outcome turns it off.
  const { control, stored, showPhoneWarning, isSaving, handleSaveUpdateProfile } = useProfileForm(showWarning);

  // The loader is a sibling of the page and doesn't replace it, so the form stays mounted during a
  // save and keeps what was typed.
  return (
    <>
      <Screen scroll={{ ref: page, showsVerticalScrollIndicator: false }}>
        <AccountBanner bannerText={t('profile.updateInfoMessage')} />
        <View style={styles.content}>
          <ProfileHeader title={t('profile.accountHeader')} testID="AccountInfo" />
          {showPhoneWarning ? (
            <View style={styles.warning}>
              <WarningIcon />
              <Paragraph role="alert" style={styles.warningText}>
                {t('profile.phoneNumberValidationMessage')}
              </Paragraph>
            </View>
          ) : null}
          {isBrandIn(BRANDS_WITH_AVATAR) ? <AvatarButton /> : null}
          <FormBase
            control={control}
            inputs={createProfileFields(autoFills, stored)}
            isOptionalLabelNeeded={isBrandIn(BRAND_IDS.Nobix)}
            colors={themedColors}
            wrapperProps={QUANTUM_COMPONENT_ENCRYPT_PROPS}
          />
          <AfterFirstPaint>
            <AccountLinks />
            <ProfileCTAView control={control} stored={stored} onPressSave={handleSaveUpdateProfile} />
            <ProfileHeader title={t('paymentMethods.title')} testID="PaymentMethods" />
            <PaymentMethods />
          </AfterFirstPaint>
        </View>
      </Screen>
      <Loader isActive={isSaving} />
    </>
  );
}

function ProfileHeader({ title, testID }: { title: string; testID: string }) {
  // For a brand outside `PROFILE_HEADER_FONT` the style is `false`, which React Native treats as
  // no style.
  return (
    <View style={styles.header}>
      <HeaderTwo role="heading" testID={testID} style={isBrandIn(PROFILE_HEADER_FONT) && styles.headerFont}>
        {title}
      </HeaderTwo>
    </View>
  );
}

/**
 * `flex: 1` gives the warning text the width left beside the icon, so a long message wraps inside
 * the row.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingTop: 8, paddingBottom: 100 },
  header: { minHeight: 68, justifyContent: 'center', paddingVertical: 12 },
  headerFont: { fontFamily: 'MervosSirloin', fontWeight: '400' },
  warning: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 20 },
  warningText: { flex: 1, fontSize: 16 },
});
