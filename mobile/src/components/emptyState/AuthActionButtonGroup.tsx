/*
 * Offers signed-out customers a link for sign-in and one for sign-up, with a divider between them.
 * Both start the same `getAuth` flow and differ only in the login option. The sign-in state comes
 * from the store, so the links disappear when the customer signs in.
 */
import { ELoginOptions } from '@corvane/core';
import { Divider, SecondaryLink } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import type { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { useAuthorization } from '../../hooks/account/useAuthorization';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

type Props = {
  /** The page that shows these links. Analytics events contain the page's name. */
  originalRoute: ERouteNames;
  /** If true, the link for sign-up comes before the one for sign-in. */
  areButtonsInReverseOrder?: boolean;
};

/** Shows nothing to signed-in customers. */
export function AuthActionButtonGroup({ originalRoute, areButtonsInReverseOrder = false }: Props) {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  // Must stay above the early return, because React needs the same hooks in the same order on each
  // render.
  const { getAuth } = useAuthorization();
  if (isLoggedIn) return null;

  // The login option also serves as the test id, so changing its value affects tests that look for
  // the links.
  const link = (text: string, loginOption: ELoginOptions) => (
    <SecondaryLink
      text={text}
      testID={loginOption}
      hitSlop={12}
      onPress={() => void getAuth({ loginOption, originalRoute })}
      textStyle={styles.text}
    />
  );

  // The reversed order is only visual. Sign-in stays first in the element tree, which can matter
  // for the order in which screen readers and the keyboard reach the links.
  return (
    <View style={[styles.row, areButtonsInReverseOrder && styles.reversed]}>
      {link(t('common.signin'), ELoginOptions.SIGNIN)}
      <Divider vertical color="grey.4" style={styles.divider} />
      {link(t('common.signup'), ELoginOptions.SIGNUP)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 20, marginTop: 20 },
  reversed: { flexDirection: 'row-reverse' },
  divider: { height: 20 },
  text: { fontSize: 14 },
});
