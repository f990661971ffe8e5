import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { NoticeSheet } from '../../components/sheets/NoticeSheet';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_SUBHEADER_ON_PASS_CHANGE } from '../../config/features/account';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { t } from '../../locales/t';
import { queryApi } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { palette } from '../../theme/colors/palette';

const hasSubheader = isBrandIn(BRANDS_WITH_SUBHEADER_ON_PASS_CHANGE);

const sheetIDs = (name: string) => ({ close: `${name} - modalCloseButton`, sheet: `${name} - modalPromptContainer` });

/** Sends the customer an e-mail with a link, because the app itself never sees a password. */
export function ChangePassword({ navigation }: ScreenProps<'CHANGE_PASSWORD'>) {
  const email = useAppSelector((state) => select.user.userDetails(state).email);
  const [resetPassword, { isLoading }] = queryApi.hooks.useResetPasswordMutation();
  // A retry clears the mutation's own `error`, but the error text must stay visible during the retry.
  const [hasFailed, setHasFailed] = useState(false);

  async function sendLink() {
    if (!email) return;
    const { error } = await resetPassword({ email });
    if (error) setHasFailed(true);
    else navigation.replace('EMAIL_SENT');
  }

  return (
    <NoticeSheet
      subheader={hasSubheader ? t('profile.changePassword.subheader') : undefined}
      title={t('profile.changePassword.title')}
      text={hasFailed ? t('profile.changePassword.errorMessage') : t('profile.changePassword.description')}
      textStyle={hasFailed && { color: palette.error.main }}
      buttonText={hasFailed ? t('profile.changePassword.tryAgain') : t('profile.changePassword.emailMeTheLink')}
      isButtonDisabled={isLoading}
      onPress={() => void sendLink()}
      onClose={navigation.goBack}
      testIDs={{ ...sheetIDs('Change Your Password'), button: hasFailed ? 'tryAgain' : 'emailMeTheLink' }}
    />
  );
}

export function EmailSent() {
  return (
    <NoticeSheet
      subheader={hasSubheader ? t('profile.emailSent.subheader') : undefined}
      title={t('profile.emailSent.title')}
      text={t('profile.emailSent.description')}
      buttonText={t('profile.emailSent.ctaText')}
      onClose={useNavigation().goBack}
      testIDs={sheetIDs('Email Has Been Sent')}
    />
  );
}
