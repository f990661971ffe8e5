/*
 * Draws the page for the code from the text message, while `useMfaOtp` holds the form, the status
 * and the calls to the back end. What the customer types reaches the hook through `control`, and
 * the hook answers with `canVerify`, which enables the Verify button, and with `status`, which
 * fills the coloured box. Verify and Resend hand control back to the hook. Two routes share the
 * page, and the route name decides whether the link for editing the number appears.
 */
import { isBrowser, os } from '@corvane/platform';
import {
  Divider,
  FormBase,
  HeaderTwo,
  Paragraph,
  PrimaryButton,
  SecondaryLink,
  Subheader2,
  Touchable,
} from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { BrandVerifierLogo } from '../../../assets/images/brandImages';
import { BrandMFAImageBackground } from '../../../assets/images/pictures';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { zaqBrandColors } from '../../../theme/colors/zaq';
import { QUANTUM_COMPONENT_ENCRYPT_PROPS } from '../../../theme/shared/privacy';
import { asWritten, centred, underlined } from '../../../theme/textStyle';
import { addAutoFill, themedColors } from '../forms/profileFields';
import { PanelPage } from '../PanelPage';
import { PHONE_CODE_LENGTH, type PhoneCodeScreenProps, useMfaOtp } from './useMfaOtp';

/**
 * Chosen once, when the module loads. A brand without an entry, such as Nobix, gets the empty
 * object and so the plain `PanelPage`.
 */
const BACKDROP = byBrand<ComponentProps<typeof PanelPage>>(
  {
    [BRAND_IDS.Mervos]: { backgroundColor: palette.primary.light, half: 'top' },
    [BRAND_IDS.ZAQ]: { picture: BrandMFAImageBackground },
  },
  {},
);

/**
 * `name` has to match the key in the schema and default values of `useMfaOtp`, or the typed code
 * won't reach them. The length limit and the mask, '999999' for a length of 6, come from the same
 * constant as the check in `canVerify`. A shorter mask of its own would keep Verify disabled for
 * good. 'sms-otp' is meant for the Android app; browsers know 'one-time-code', also on Android.
 */
const codeField = (autoFills: boolean) =>
  addAutoFill(
    autoFills,
    {
      name: 'mfaOtpCode',
      label: t('mfaCode.form.otpCode.label'),
      placeholder: t('mfaCode.form.otpCode.placeholder'),
      isRequired: true,
      // Phones offer the code from the text message only for the focused field.
      autoFocus: true,
      maxLength: PHONE_CODE_LENGTH,
      maskInputType: 'custom',
      maskOptions: { mask: '9'.repeat(PHONE_CODE_LENGTH) },
      keyboardType: os === 'android' ? 'numeric' : 'number-pad',
    },
    {
      autoComplete: os === 'android' && !isBrowser ? 'sms-otp' : 'one-time-code',
      textContentType: 'oneTimeCode',
      returnKeyType: 'done',
    },
  );

/** Despite the name, confirms a new phone number by the code from a text message. */
export function VerifyYourIdentityScreen(props: PhoneCodeScreenProps) {
  const autoFills = useAppSelector(select.remoteConfig.showAutoFillProfilePage);
  // `isSending` disables only Resend. Verify still goes off during a resend, because the hook
  // empties the field first and `canVerify` needs a full code.
  const { control, status, canVerify, isSending, handleSendMfaOtpCode, handleVerifyOtp } = useMfaOtp(props);
  const { goBack } = useNavigation();

  // The same box reports success and failure: `refused` comes after `status` in the style list, so
  // its red replaces the green. The space after the resend prompt is added by hand, because the
  // prompt and the link are separate elements in a row.
  return (
    <PanelPage {...BACKDROP}>
      <View style={styles.title}>
        <BrandVerifierLogo />
        <HeaderTwo role="heading" style={centred}>
          {t('common.verifyYourIdentity')}
        </HeaderTwo>
      </View>

      <View style={[styles.status, status.isError && styles.refused]}>
        <Subheader2 color="common.white" style={styles.statusText}>
          {status.text}
        </Subheader2>
      </View>

      <FormBase
        control={control}
        inputs={[codeField(autoFills)]}
        colors={themedColors}
        wrapperProps={QUANTUM_COMPONENT_ENCRYPT_PROPS}
      />
      <PrimaryButton text={t('common.verify')} isDisabled={!canVerify} onPress={() => void handleVerifyOtp()} />

      <View style={styles.resend}>
        <Paragraph style={styles.resendText}>{`${t('common.resendOtpCodePrompt')} `}</Paragraph>
        <Touchable disabled={isSending} hitSlop={12} onPress={handleSendMfaOtpCode}>
          <Paragraph style={[styles.resendText, underlined]}>{t('common.resend')}</Paragraph>
        </Touchable>
      </View>

      {props.route.name === 'MFA_VERIFY' ? (
        <>
          <Divider color="grey.4" style={styles.divider} />
          <SecondaryLink text={t('updateProfilePrompts.phoneForm.editPhone')} onPress={goBack} />
        </>
      ) : null}
    </PanelPage>
  );
}

const styles = StyleSheet.create({
  title: { alignItems: 'center', gap: 16 },
  status: {
    marginVertical: 20,
    paddingVertical: 14,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: zaqBrandColors.green,
  },
  refused: { backgroundColor: zaqBrandColors.red },
  statusText: { ...centred, ...asWritten, fontSize: 16 },
  resend: { flexDirection: 'row', justifyContent: 'center', flexWrap: 'wrap', marginTop: 20 },
  resendText: { fontSize: 15 },
  divider: { marginVertical: 20 },
});
