/*
 * Draws the rewards page for guests out of one content object: a header over a background image, a
 * list of info cards, an optional link, and a bar with sign-up and sign-in buttons below the
 * scroll view. The content arrives as a prop and nothing is fetched or stored here. One flag
 * derived from the header texts, `isCompact`, sets the picture sizes in the header and is handed
 * down to the cards. Both buttons go through the same helper, which starts authorization with the
 * rewards route attached.
 */
import { ELoginOptions, type GuestRewardsPageContent } from '@corvane/core';
import { BackgroundImageHeader, BoxShadowContainer, GradientWrapper, Image, Text } from '@corvane/ui-kit';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { CARD_HEIGHT, LARGE_BUTTON_HEIGHT, SCREEN_HORIZONTAL_PADDING } from '../../../config/constants/layout';
import { useAuthorization } from '../../../hooks/account/useAuthorization';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { FilledButton, OutlinedButton, UnderlinedButton } from '../../../theme/shared/appButtons';
import { descriptions } from '../../../theme/sheets/descriptions';
import { headers } from '../../../theme/sheets/headers';
import { centred } from '../../../theme/textStyle';
import { openLink } from '../../../utils/navigation/openLink';

export function GuestRewardsContent({ content }: { content: GuestRewardsPageContent }) {
  const { backgroundImage, mainIcon, title, subtitle, infoCards, learnMore } = content;
  const { getAuth } = useAuthorization();
  // Two header texts need more room, so the pictures shrink only when both are present: the main
  // icon goes from 90 to 70 high and the card icons from 88 to 44. With just a title or just a
  // subtitle, the larger sizes stay. An empty string counts as absent, here and in the checks that
  // draw the texts.
  const isCompact = !!title && !!subtitle;

  // The two buttons differ only in the login option they pass. `void` drops the result of
  // `getAuth`, so the press handlers do not wait for authorization to finish.
  const signIn = (loginOption: ELoginOptions) => void getAuth({ loginOption, originalRoute: ERouteNames.REWARDS });

  return (
    <View style={styles.fill}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <BackgroundImageHeader imageUri={backgroundImage?.url} style={styles.header}>
          <Image
            testID="Rewards - logo"
            uri={mainIcon?.url}
            resizeMode="contain"
            style={[styles.picture, { height: isCompact ? 70 : 90 }]}
          />
          {subtitle ? <Text style={[headers.secondaryHeaderZaq, styles.headerText]}>{subtitle}</Text> : null}
          {title ? (
            <Text role="heading" style={[headers.primaryHeaderZaq, styles.headerText]}>
              {title}
            </Text>
          ) : null}
        </BackgroundImageHeader>
        {infoCards?.map((card) => (
          <RewardsCard
            key={card.title}
            title={card.title}
            description={card.description}
            imageUri={card.icon?.url}
            isCompact={isCompact}
          />
        ))}
        {learnMore?.title ? (
          <UnderlinedButton
            testID="LEARN MORE"
            text={learnMore.title}
            onPress={() => learnMore.url && void openLink(learnMore.url)}
          />
        ) : null}
      </ScrollView>
      <GradientWrapper style={styles.buttons}>
        <OutlinedButton
          testID="SIGN UP"
          text={t('common.signup')}
          onPress={() => signIn(ELoginOptions.SIGNUP)}
          style={styles.button}
        />
        <FilledButton
          testID="SIGN IN"
          text={t('common.signin')}
          onPress={() => signIn(ELoginOptions.SIGNIN)}
          style={styles.button}
        />
      </GradientWrapper>
    </View>
  );
}

type CardProps = { title?: string; description?: string; imageUri?: string; isCompact: boolean };

/**
 * The title serves as the React key in the parent and as part of the test IDs here, so the titles
 * in one content object need to differ from each other. The icon takes the full card width, and
 * `contain` fits it into the fixed height without cropping.
 */
function RewardsCard({ title, description, imageUri, isCompact }: CardProps) {
  return (
    <BoxShadowContainer testID={`${title} - Container`} style={[styles.card, isCompact && styles.compactCard]}>
      <Image
        testID={`image - ${title}`}
        uri={imageUri}
        resizeMode="contain"
        style={[styles.picture, { height: isCompact ? 44 : 88 }]}
      />
      <Text role="heading" testID={`title - ${title}`} style={[headers.cardHeaderZaq, centred]}>
        {title}
      </Text>
      <Text testID={`description - ${title}`} style={[descriptions.regularDescriptionZaq, centred]}>
        {description}
      </Text>
    </BoxShadowContainer>
  );
}

/**
 * `content` ends with a padding of LARGE_BUTTON_HEIGHT + 36, which matches the button bar: its top
 * padding of 30, its bottom padding of 6 and one button height. Change these values together. In a
 * compact card `paddingVertical` takes precedence over `padding`, giving 30 above and below but
 * still 20 at the sides.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, minHeight: 0 },
  content: { gap: 16, paddingBottom: LARGE_BUTTON_HEIGHT + 36 },
  header: { minHeight: 265, justifyContent: 'center', gap: 8 },
  headerText: { ...centred, paddingHorizontal: 20, color: palette.common.white },
  picture: { width: '100%' },
  card: {
    minHeight: CARD_HEIGHT,
    justifyContent: 'center',
    gap: 10,
    marginHorizontal: SCREEN_HORIZONTAL_PADDING,
    padding: 20,
    borderRadius: 6,
  },
  compactCard: { paddingVertical: 30 },
  buttons: { flexDirection: 'row', gap: 8, paddingTop: 30, paddingHorizontal: 16, paddingBottom: 6 },
  button: { flex: 1, height: LARGE_BUTTON_HEIGHT },
});
