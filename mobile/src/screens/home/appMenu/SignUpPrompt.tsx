import { ELoginOptions } from '@corvane/core';
import { AuthCTA } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { OPTIMIZELY_EVENTS } from '../../../analytics/experiments/experimentVocabulary';
import { useOptimizely } from '../../../analytics/experiments/useOptimizely';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { appMenuStyle } from '../../../components/account/appMenuStyle';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { MEDIUM_BUTTON_HEIGHT } from '../../../config/constants/layout';
import { useAuthorization } from '../../../hooks/account/useAuthorization';
import { t } from '../../../locales/t';
import { FilledButton } from '../../../theme/shared/appButtons';

const { SIGN_UP_CLICK, SIGN_IN_CLICK } = OPTIMIZELY_EVENTS;
const isNobix = isBrandIn(BRAND_IDS.Nobix);

export function SignUpPrompt() {
  const { getAuth } = useAuthorization();
  const { handleEventTrack } = useOptimizely();

  function start(loginOption: ELoginOptions, event: typeof SIGN_UP_CLICK | typeof SIGN_IN_CLICK) {
    handleEventTrack(event);
    void getAuth({ loginOption, originalRoute: ERouteNames.MAIN_NAVIGATION_MENU });
  }

  return (
    <View style={styles.block}>
      <FilledButton
        text={t('common.signup')}
        testID="Signup Button"
        onPress={() => start(ELoginOptions.SIGNUP, SIGN_UP_CLICK)}
        style={styles.signUp}
      />
      <AuthCTA
        title={t('authCTA.alreadyHaveAccount')}
        buttonText={t('common.signin')}
        testID="Sign In CTA"
        hitSlop={{ top: 20, bottom: 20, left: 10, right: 10 }}
        onPress={() => start(ELoginOptions.SIGNIN, SIGN_IN_CLICK)}
        style={styles.signIn}
        styles={{ paragraph: appMenuStyle.authCTAParagraph, signInBtn: appMenuStyle.authCTASignInBtn }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: isNobix ? 30 : 24 },
  signUp: { height: MEDIUM_BUTTON_HEIGHT, ...(isNobix && { borderRadius: 24 }) },
  signIn: { alignItems: 'center', paddingVertical: 20 },
});
