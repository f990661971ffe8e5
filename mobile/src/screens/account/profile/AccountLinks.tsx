/*
 * Shows the links below the profile form for changing the password and deleting the account. The
 * password link depends on an e-mail address in the store, so it appears or goes with the profile.
 * The deletion link is there for all brands but leads to different pages: Nobix has its own screen
 * and logs the step, and the other brands go to a web view.
 */
import { SecondaryLink } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { logDeletionStep } from '../deletion/logDeletionStep';

const { Nobix } = BRAND_IDS;

export function AccountLinks() {
  const navigation = useNavigation<ScreenProps<'PROFILE'>['navigation']>();
  const email = useAppSelector(select.user.email);

  function startDeletion() {
    if (!isBrandIn(Nobix)) return navigation.navigate('DELETE_ACCOUNT_WEBVIEW');
    // Logged before the navigation, so that the press counts as the first step, whatever happens
    // on the next screen.
    logDeletionStep('1', 'Account Delete CTA');
    navigation.navigate('REMOVE_ACCOUNT');
  }

  // Without an e-mail address, the deletion link is the row's only child, and `space-between` then
  // puts it at the start.
  return (
    <View style={styles.row}>
      {/* The link for a new password is sent by e-mail. */}
      {email ? (
        <SecondaryLink
          text={t('profile.form.changePassword')}
          testID="changeAccountPasswordButton"
          hitSlop={12}
          onPress={() => navigation.navigate('CHANGE_PASSWORD')}
          textStyle={styles.text}
        />
      ) : null}
      <SecondaryLink
        text={t('deleteAccount.deleteAccount')}
        testID={isBrandIn(Nobix) ? 'deleteAccountButton' : 'deleteAccountPasswordButton'}
        hitSlop={12}
        onPress={startDeletion}
        textStyle={styles.text}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 16,
    rowGap: 24,
    marginTop: 4,
  },
  text: { fontSize: 14, lineHeight: 16 },
});
