/*
 * Shows one loyalty message, looked up in the store by the id in the route params, inside a
 * blurred modal. The screen component works out the name for analytics, the background and the
 * style set, then hands the text part to `Message` and each button to `ActionButton`. Style sets
 * come from `getModalStyles`, keyed by the message id. Closing, following the extra link and
 * pressing a button each log their own event and navigate, and the order of the navigation calls
 * matters.
 */
import { type CommunicationModalContent, ECommunicationModalType, ECTAType } from '@corvane/core';
import { haptics, isNearWhite } from '@corvane/platform';
import {
  AnimationPlayer,
  BlurModal,
  Image,
  LargeBlockTitle,
  Paragraph,
  ParagraphSmall,
  ParagraphSmallStrong,
  PrimaryButton,
  SecondaryButton,
  Touchable,
} from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  logCommunicationModalCloseEvent,
  logCommunicationModalEvent,
  logCommunicationModalImpression,
} from '../../../analytics/events/modals';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { BigFlame } from '../../../assets/animations/bigFlame';
import { BUTTON_RADIUS } from '../../../config/constants/layout';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { EModalScreens } from '../../../config/navigation/routes';
import { useNavigationHandlerFromAPIData } from '../../../navigation/links/useNavigationHandlerFromAPIData';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { centred, font, underlined } from '../../../theme/textStyle';
import { getModalStyles, type LoyaltyMessageStyles } from './getModalStyles';

type ButtonEntry = NonNullable<CommunicationModalContent['buttons']>[number];

const FLAME_VIBRATION = [0, 100, 200, 100, 200, 200, 500];

/** Shows a message of the loyalty program, for example when a member has reached a new tier. */
export function CommunicationModal({ route, navigation }: ScreenProps<'COMMUNICATION_MODAL'>) {
  const { modalId } = route.params;
  // The lookup can come back empty, which is why every later use of `content` is guarded. The
  // modal then still opens and can be closed, but without text or buttons.
  const content = useAppSelector(select.communicationModals.NKV_getCommunicationModalById(modalId));
  // `??` skips only null and undefined: a missing heading falls back to the id, whereas an empty
  // heading is kept as the name.
  const modalName = content?.heading ?? content?.id ?? '';
  const looks = getModalStyles(content?.id ?? modalId);
  // Here `||` is used so that an empty colour string also falls back to white. The result also
  // decides the close icon: near-white backgrounds keep its default colour, others get a white
  // one.
  const background = content?.backgroundColor || palette.common.white;

  // Depends on the name alone, so a render that leaves the name unchanged logs no further
  // impression.
  useEffect(() => {
    logCommunicationModalImpression(modalName);
  }, [modalName]);

  function handleModalClose() {
    navigation.goBack();
    logCommunicationModalCloseEvent(modalName);
  }

  function handleLinkClicked() {
    const { modal, linkText } = content?.linkWithExtraModal ?? {};
    // Without a modal to open, the press neither logs nor navigates.
    if (!modal) return;
    logCommunicationModalEvent(modalName, linkText);
    // `replace` takes this message off the stack. Closing the benefits modal with `goBack`
    // therefore returns to the screen beneath, not to this message.
    navigation.replace(EModalScreens.MEMBER_BENEFIT_MODAL, { modal });
  }

  return (
    <BlurModal
      onRequestClose={handleModalClose}
      renderBackground={() =>
        content?.backgroundImage ? (
          <Image uri={content.backgroundImage} resizeMode="cover" style={StyleSheet.absoluteFill} />
        ) : null
      }
      renderContent={() => (content ? <Message content={content} onPressLink={handleLinkClicked} /> : null)}
      renderButtons={() =>
        content?.buttons?.map((entry, index) => (
          <ActionButton key={index} entry={entry} modalName={modalName} looks={looks} />
        ))
      }
      styles={{
        container: [{ backgroundColor: background }, looks.card],
        closeIconWrap: looks.close,
        closeIcon: isNearWhite(background) ? undefined : { color: palette.common.white },
      }}
    />
  );
}

/**
 * Each part is drawn only if its field is filled. The flame is tied to one message id; it plays
 * once, and the vibration waits for `onLoaded` so that it does not start before the animation is
 * ready.
 */
function Message({ content, onPressLink }: { content: CommunicationModalContent; onPressLink: () => void }) {
  const { id, logo, subHeading, heading, bodyText, subText, linkWithExtraModal } = content;
  const looks = getModalStyles(id);

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={looks.content}>
      {logo ? <Image uri={logo} resizeMode="contain" style={looks.logo} /> : null}
      {id === ECommunicationModalType.EarningEliteTierStatusApp ? (
        <View style={styles.flame}>
          <AnimationPlayer
            source={BigFlame}
            loop={false}
            resizeMode="cover"
            onLoaded={() => haptics.vibrate(FLAME_VIBRATION)}
          />
        </View>
      ) : null}
      {subHeading ? <LargeBlockTitle style={[centred, looks.subHeading]}>{subHeading}</LargeBlockTitle> : null}
      {heading ? (
        <LargeBlockTitle role="heading" style={[centred, looks.heading]}>
          {heading}
        </LargeBlockTitle>
      ) : null}
      {bodyText ? <Paragraph style={[styles.bodyText, looks.bodyText]}>{bodyText}</Paragraph> : null}
      {subText ? <ParagraphSmall style={[styles.subText, looks.smallText]}>{subText}</ParagraphSmall> : null}
      {linkWithExtraModal?.linkText ? (
        <Touchable hitSlop={12} onPress={onPressLink} style={styles.link}>
          <ParagraphSmallStrong style={[centred, underlined, looks.smallText]}>
            {linkWithExtraModal.linkText}
          </ParagraphSmallStrong>
        </Touchable>
      ) : null}
    </ScrollView>
  );
}

/**
 * A component of its own because the link handler comes from a hook: hooks cannot be called inside
 * the `map` callback, where the number of calls would vary with the number of buttons.
 */
function ActionButton({
  entry,
  modalName,
  looks,
}: {
  entry: ButtonEntry;
  modalName: string;
  looks: LoyaltyMessageStyles;
}) {
  const navigation = useNavigation();
  const followLink = useNavigationHandlerFromAPIData(ERouteNames.COMMUNICATION_MODAL, entry.ctaLink);
  const Button = entry.type === ECTAType.Primary ? PrimaryButton : SecondaryButton;

  function press() {
    logCommunicationModalEvent(modalName, entry.text);
    // The modal has to leave before the link is followed. In the reverse order, `goBack` could
    // remove the screen that the link has just opened.
    navigation.goBack();
    followLink();
  }

  return (
    <Button text={entry.text} onPress={press} style={[styles.button, looks.button]} textStyle={looks.buttonText} />
  );
}

/**
 * In the style arrays these come before the entries from `looks`, so a message type can override
 * them. In `bodyText` the explicit size of 16 follows the `font` spread and wins over any size in
 * it.
 */
const styles = StyleSheet.create({
  flame: { alignSelf: 'center', width: 93, height: 110, marginTop: -15, marginBottom: 15 },
  bodyText: { ...font('paragraph'), ...centred, fontSize: 16 },
  subText: { ...centred, marginTop: 50 },
  link: { marginTop: 26, marginBottom: 44 },
  button: { marginTop: 14, borderRadius: BUTTON_RADIUS },
});
