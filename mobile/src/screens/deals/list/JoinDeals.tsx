/*
 * Invites guests to sign up or sign in before they can see deals. Both buttons go through `open`,
 * which differs just in the login option. The picture is exported because the empty list of deals
 * shows it, too.
 */
import { ELoginOptions } from '@corvane/core';
import { AuthCTA, EmptyLayoutContent, Image } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { EmptyDealsContainer } from '../../../assets/images/pictures';
import { Screen } from '../../../components/screen/Screen';
import { useAuthorization } from '../../../hooks/account/useAuthorization';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { FilledButton } from '../../../theme/shared/appButtons';

export const DealsPicture = () => <Image source={EmptyDealsContainer} resizeMode="contain" style={styles.picture} />;

/** If the menu's data contains an `infoBanner`, its texts replace the default texts. */
export function JoinDeals() {
  const { title, header, description } = useAppSelector(select.menu.infoBanner);
  const { getAuth } = useAuthorization();

  // One banner text is enough to drop both default texts. With a title "A" and a header "B", the
  // heading is "A" above "B"; with "A" alone, `filter(Boolean)` prevents an empty second line. A
  // banner without a description leaves the subtitle undefined.
  const hasBanner = !!(title || header || description);
  // The route tells the authorization where the customer started.
  const open = (loginOption: ELoginOptions) => void getAuth({ loginOption, originalRoute: ERouteNames.JOIN_DEALS });

  return (
    <Screen scroll={{ contentContainerStyle: styles.page }}>
      <EmptyLayoutContent
        above
        title={hasBanner ? [title, header].filter(Boolean).join('\n') : t('deals.authDealsTitle')}
        subtitle={hasBanner ? description : t('deals.authDealsSubtitle')}
      >
        <DealsPicture />
      </EmptyLayoutContent>
      <FilledButton text={t('common.join')} onPress={() => open(ELoginOptions.SIGNUP)} />
      <AuthCTA
        title={t('deals.loginText')}
        buttonText={t('common.signin')}
        onPress={() => open(ELoginOptions.SIGNIN)}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center', padding: 16, gap: 16 },
  picture: { width: 60, height: 60, marginBottom: 20 },
});
