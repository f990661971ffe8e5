/*
 * Shows a title, a message and a small closing text in a blurred modal, all taken from the route
 * params, with an optional button that opens a link.
 */
import { BlurModal, ParagraphSmall, PrimaryButton, SmallBlockTitle } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { centred, font, size } from '../../../theme/textStyle';
import { openLink } from '../../../utils/navigation/openLink';

/** An "experience" is an event or a product of the brand. */
export function ExperienceInfoModal({ route }: ScreenProps<'EXPERIENCE_INFO_MODAL'>) {
  // `modal` may be missing, so each text is read with `?.` and left out when empty; the modal
  // itself can still be closed.
  const { modal, link } = route.params;
  const { goBack } = useNavigation();

  const renderContent = () => (
    <ScrollView contentContainerStyle={styles.content}>
      {modal?.title ? (
        <SmallBlockTitle role="heading" style={centred}>
          {modal.title}
        </SmallBlockTitle>
      ) : null}
      {modal?.message ? <ParagraphSmall style={styles.message}>{modal.message}</ParagraphSmall> : null}
      {modal?.bottomText ? <ParagraphSmall style={styles.bottomText}>{modal.bottomText}</ParagraphSmall> : null}
    </ScrollView>
  );

  // The button depends on its text, not on the link: with a text but no link it appears and a
  // press does nothing. A press opens the link without closing the modal.
  const renderButtons = () =>
    modal?.buttonText ? <PrimaryButton text={modal.buttonText} onPress={() => link && void openLink(link)} /> : null;

  return <BlurModal onRequestClose={goBack} renderContent={renderContent} renderButtons={renderButtons} />;
}

/**
 * `size` is spread after `font`, so its values win where both set the same property.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingTop: 12, paddingBottom: 24 },
  message: { ...font('paragraph'), ...size(16, 20), ...centred },
  bottomText: { ...font('paragraph'), ...size(12, 16), ...centred, width: '60%' },
});
