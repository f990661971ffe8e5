/*
 * Builds the rewards page with the offers to sign up or sign in. A remote-config flag chooses
 * between two layouts: a join banner above the featured deals, or a full-page invitation. Both
 * read the home page's main banner from the store but use different parts of it. The join banner
 * takes only the picture and brings its own texts, colour and links, while the invitation also
 * takes the colour and both links.
 */
import { EAppLinkAction, EAppLinkDispatchType, type HomeMainBanner } from '@corvane/core';
import { BackgroundImageHeader, HeaderTwo, Paragraph } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { NobixRewardBadge } from '../../../assets/images/drawings/rewards';
import { bannerColorNamed, MainBanner } from '../../../components/marketing/MainBanner';
import { Screen } from '../../../components/screen/Screen';
import { t } from '../../../locales/t';
import { useNavigationHandlerFromAPIData } from '../../../navigation/links/useNavigationHandlerFromAPIData';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { FilledButton, UnderlinedButton } from '../../../theme/shared/appButtons';
import { asWritten, centred, font, size } from '../../../theme/textStyle';
import { FeaturedDeals } from './FeaturedDeals';

/**
 * The two layouts are separate components because they call different hooks. If the flag changes
 * while the page is open, React swaps the whole component, so the order of hooks within each one
 * stays the same. Both layouts carry the same `testID`, so it can't tell them apart.
 */
export function NobixGuestUserRewardsScreen() {
  const showFeaturedDeals = useAppSelector(select.remoteConfig.showFeaturedDeals);
  if (!showFeaturedDeals) return <GuestRewards />;

  return (
    <Screen testID="GuestUserRewardContainer" scroll={{ showsVerticalScrollIndicator: false }}>
      <JoinBanner />
      <FeaturedDeals />
    </Screen>
  );
}

/**
 * A function rather than a constant, so the texts are looked up at each render and not once at
 * import. The colour comes from the translations too. Both links are fixed dispatch actions, so
 * they work whatever links the home page's banner holds. Without a picture, `uri` is undefined but
 * `backgroundImage` is still an object.
 */
const homeMainBanner = (uri?: string): HomeMainBanner => ({
  title: t('joinBanner.title'),
  secondaryTitle: t('joinBanner.secondaryTitle'),
  description: t('joinBanner.description'),
  ctaText1: t('joinBanner.ctaText1'),
  ctaLink1: { appAction: EAppLinkAction.DISPATCH, dispatchType: EAppLinkDispatchType.SIGN_UP },
  ctaSubtext2: t('joinBanner.ctaSubtext2'),
  ctaText2: t('joinBanner.ctaText2'),
  ctaLink2: { appAction: EAppLinkAction.DISPATCH, dispatchType: EAppLinkDispatchType.SIGN_IN },
  backgroundColor: t('joinBanner.backgroundColor'),
  backgroundImage: { uri },
});

/** Shows the same picture as the banner of the home page, but other texts. */
function JoinBanner() {
  // The picture may be missing, but the selector must return an object, or this destructuring
  // throws.
  const { backgroundImage } = useAppSelector(select.homeMainBanner.getHomeMainBanner);
  return <MainBanner data={homeMainBanner(backgroundImage?.uri)} imageStyle={styles.banner} />;
}

/** If the page shows featured deals, `JoinBanner` replaces this invitation. */
function GuestRewards() {
  const { ctaLink1, ctaLink2, backgroundColor, backgroundImage } = useAppSelector(
    select.homeMainBanner.getHomeMainBanner,
  );
  // The handlers follow the links of the home page's banner, while the button texts below are
  // fixed. `ctaLink1` must therefore lead to sign-up and `ctaLink2` to sign-in.
  const signUp = useNavigationHandlerFromAPIData(ERouteNames.GUEST_REWARDS, ctaLink1);
  const signIn = useNavigationHandlerFromAPIData(ERouteNames.GUEST_REWARDS, ctaLink2);

  return (
    <Screen scroll testID="GuestUserRewardContainer" style={{ backgroundColor: bannerColorNamed(backgroundColor) }}>
      <View style={styles.invitation}>
        <NobixRewardBadge testID="noRewardsScreen - badge" style={styles.badge} />
        <HeaderTwo role="heading" testID="rewardScreenTitle" style={[centred, size(34, 38)]}>
          {t('rewards.guestRewardsScreen.title')}
        </HeaderTwo>
        <Paragraph testID="rewardScreenSubTitle" style={[centred, size(16)]}>
          {t('rewards.guestRewardsScreen.subtitle')}
        </Paragraph>
        <FilledButton
          testID="joinNowRewardButton"
          text={t('rewards.guestRewardsScreen.createAccount')}
          onPress={signUp}
          style={styles.button}
          textStyle={styles.buttonText}
        />
      </View>
      <BackgroundImageHeader testID="rewards background" imageUri={backgroundImage?.uri} style={styles.picture}>
        <View style={styles.signIn}>
          <Paragraph testID="haveAnAccountLabel" style={size(14)}>
            {t('authCTA.alreadyHaveAccount')}
          </Paragraph>
          <UnderlinedButton
            testID="loginButton"
            text={t('common.signin')}
            hitSlop={12}
            onPress={signIn}
            style={styles.link}
            textStyle={font('link', '700')}
          />
        </View>
      </BackgroundImageHeader>
    </Screen>
  );
}

/**
 * The button's radius equals its height of 46. Anything from 23 up gives fully round ends, so a
 * taller button needs a larger radius only above a height of 92.
 */
const styles = StyleSheet.create({
  banner: { marginBottom: 10 },
  invitation: { gap: 12, marginTop: 100, marginBottom: 24, paddingHorizontal: 20 },
  badge: { alignSelf: 'center' },
  button: { height: 46, marginTop: 13, marginHorizontal: 50, borderRadius: 46 },
  buttonText: { ...font('button', '800'), ...asWritten },
  picture: { minHeight: 80 },
  signIn: { flexDirection: 'row', justifyContent: 'center', alignItems: 'baseline', gap: 6, marginTop: 26 },
  link: { height: 'auto' },
});
