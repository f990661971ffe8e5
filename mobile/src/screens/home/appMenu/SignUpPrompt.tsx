import { ELoginOptions } from '@corvane/core';
import { AuthCTA } from '@corvane/ui-kit';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { appMenuStyle } from '../../../components/account/appMenuStyle';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { MEDIUM_BUTTON_HEIGHT } from '../../../config/constants/layout';
import { useAuthorization } from '../../../hooks/account/useAuthorization';
import { t } from '../../../locales/t';
import { FilledButton } from '../../../theme/shared/appButtons';

type Props = {
  /** The page's name in the analytics of the sign-in. */
  originalRoute: ERouteNames;
  /** Runs before the identity provider's page opens. */
  onPress?: (loginOption: ELoginOptions) => void;
  style?: StyleProp<ViewStyle>;
};

/** The button to sign up, and under it the link for a customer who has an account. */
export function SignUpPrompt({ originalRoute, onPress, style }: Props) {
  const { getAuth } = useAuthorization();

  function start(loginOption: ELoginOptions) {
    onPress?.(loginOption);
    void getAuth({ loginOption, originalRoute });
  }

  return (
    <View style={style}>
      <FilledButton
        text={t('common.signup')}
        testID="Signup Button"
        onPress={() => start(ELoginOptions.SIGNUP)}
        style={styles.signUp}
      />
      <AuthCTA
        title={t('authCTA.alreadyHaveAccount')}
        buttonText={t('common.signin')}
        testID="Sign In CTA"
        hitSlop={{ top: 20, bottom: 20, left: 10, right: 10 }}
        onPress={() => start(ELoginOptions.SIGNIN)}
        style={styles.signIn}
        styles={{ paragraph: appMenuStyle.authCTAParagraph, signInBtn: appMenuStyle.authCTASignInBtn }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  signUp: { height: MEDIUM_BUTTON_HEIGHT, ...(isBrandIn(BRAND_IDS.Nobix) && { borderRadius: 24 }) },
  signIn: { alignItems: 'center', paddingVertical: 20 },
});
