import type { AppLinkCta } from '@corvane/core';
import { BackgroundImageHeader, CardNameContext, Image, Text } from '@corvane/ui-kit';
import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ERouteNames } from '../../analytics/vocabulary/ERouteNames';
import { MEDIUM_BUTTON_HEIGHT } from '../../config/constants/layout';
import { useNavigationHandlerFromAPIData } from '../../navigation/links/useNavigationHandlerFromAPIData';
import { palette } from '../../theme/colors/palette';
import { OutlinedButton } from '../../theme/shared/appButtons';
import { descriptions } from '../../theme/sheets/descriptions';
import { headers } from '../../theme/sheets/headers';

type Props = {
  /** A URL. Without a URL, the bundled picture `cardImage` is shown. */
  backgroundImage?: string;
  cardImage?: ImageSourcePropType;
  /** A URL. Without a URL, the bundled icon `iconSource` is shown. */
  icon?: string;
  iconSource?: ImageSourcePropType;
  title?: string;
  description?: string;
  buttonText?: string;
  onButtonPress?: () => void;
  /** Currently never set. If true, the button runs `primaryCTAAction` instead of `onButtonPress`. */
  isFromEarnMoreInfo?: boolean;
  primaryCTAAction?: AppLinkCta;
  style?: StyleProp<ViewStyle>;
};

const CARD_HEIGHT = 209;

/** Half of the card's button extends below the card, so leave room there. */
export function CarouselCard(props: Props) {
  const { backgroundImage, cardImage, icon, iconSource, title, description, buttonText, style } = props;
  const followAction = useNavigationHandlerFromAPIData(ERouteNames.EARN_POINTS_INFO, props.primaryCTAAction);
  const onPress = props.isFromEarnMoreInfo ? followAction : props.onButtonPress;

  return (
    <View style={[styles.card, style]}>
      <BackgroundImageHeader
        imageUri={backgroundImage}
        imageSource={cardImage}
        imageStyle={styles.picture}
        style={styles.content}
      >
        <Image uri={icon} source={iconSource} resizeMode="contain" style={styles.icon} />
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={3} style={styles.description}>
          {description}
        </Text>
      </BackgroundImageHeader>
      {buttonText && onPress ? (
        <CardNameContext value={title}>
          <OutlinedButton text={buttonText} onPress={onPress} style={styles.button} />
        </CardNameContext>
      ) : null}
    </View>
  );
}

const onPicture = { color: palette.common.white, textAlign: 'center', paddingHorizontal: 20 } as const;

const styles = StyleSheet.create({
  card: { height: CARD_HEIGHT, alignItems: 'center' },
  picture: { borderRadius: 6 },
  content: { alignSelf: 'stretch', paddingVertical: 30 },
  icon: { width: '100%', height: 44, marginBottom: 17 },
  title: { ...headers.cardHeaderZaq, ...onPicture, marginBottom: 6 },
  description: { ...descriptions.regularDescriptionZaq, ...onPicture },
  button: { position: 'absolute', bottom: -MEDIUM_BUTTON_HEIGHT / 2, minWidth: 140, height: MEDIUM_BUTTON_HEIGHT },
});
