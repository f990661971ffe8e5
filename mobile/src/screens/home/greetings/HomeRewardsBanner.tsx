/*
 * Greets a logged-in customer by name above the marketing tiles and logs a banner impression.
 * While authorization is loading, a skeleton stands in for the text, so no greeting with an
 * outdated or missing name appears. Guests see nothing, but their impression is logged too.
 */
import { Subheader1Stylized, TextSkeleton } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { logBannerImpressionEvent } from '../../../analytics/events/banners';
import { BANNER_TYPE } from '../../../analytics/vocabulary/parameterValues';
import { useAuthorization } from '../../../hooks/account/useAuthorization';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { tidyGreeting } from '../../../utils/texts/tidyGreeting';

/** Despite the name, shows no rewards, but the greeting on Nobix's home. */
export function HomeRewardsBanner() {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const name = useAppSelector(select.user.name);
  const { isLoading } = useAuthorization();

  // This must stay above the early return, because React needs the same hooks in each render. It
  // runs after the first render and again when one of the listed values changes.
  useEffect(() => {
    logBannerImpressionEvent(t('menu.banner.whatsNew'), BANNER_TYPE.SECONDARY, isLoggedIn, t('common.homeScreen'));
  }, [isLoggedIn, name, isLoading]);

  if (!isLoggedIn) return null;

  return (
    <View style={styles.greeting}>
      <View style={styles.band} />
      {isLoading ? (
        <TextSkeleton rowStyle={styles.skeleton} />
      ) : (
        <Subheader1Stylized color="primary.main">
          {tidyGreeting(t('menu.banner.greetings', { name }))}
        </Subheader1Stylized>
      )}
    </View>
  );
}

/**
 * `minHeight` keeps the same room for the skeleton and the text, so the content below does not
 * jump. The band is positioned absolutely and adds nothing to the height.
 */
const styles = StyleSheet.create({
  greeting: { minHeight: 48, justifyContent: 'flex-end', paddingHorizontal: 20 },
  // Taller than the greeting, so that the colored band also lies behind the marketing tiles below.
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 220, backgroundColor: palette.grey[1] },
  skeleton: { width: 120, height: 20 },
});
