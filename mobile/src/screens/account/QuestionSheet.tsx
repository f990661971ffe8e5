import { ButtonGroup, Modal, Paragraph, SmallBlockTitle, Subheader1Stylized } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, type TextStyle } from 'react-native';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { MEDIUM_BUTTON_HEIGHT } from '../../config/constants/layout';
import { accentTextColor } from '../../theme/colors/palette';
import { centred } from '../../theme/textStyle';

type Answer = { text: string; onPress: () => void };

export type QuestionSheetStyles = { subheader?: TextStyle; title?: TextStyle; text?: TextStyle };

type Props = {
  subheader: string;
  title: string;
  text?: string;
  left: Answer;
  right: Answer;
  look?: QuestionSheetStyles;
};

/** The right button is the prominent one. */
export function QuestionSheet({ subheader, title, text, left, right, look }: Props) {
  const { goBack } = useNavigation();

  return (
    <Modal onRequestClose={goBack}>
      <Subheader1Stylized color={accentTextColor} style={[styles.subheader, look?.subheader]}>
        {subheader}
      </Subheader1Stylized>
      <SmallBlockTitle role="heading" style={[centred, look?.title]}>
        {title}
      </SmallBlockTitle>
      {text ? <Paragraph style={[styles.text, look?.text]}>{text}</Paragraph> : null}
      <ButtonGroup
        secondaryText={left.text}
        onSecondaryClick={left.onPress}
        primaryText={right.text}
        onPrimaryClick={right.onPress}
        style={styles.buttons}
        styles={{ secondaryButton: styles.button, primaryButton: styles.button }}
      />
    </Modal>
  );
}

const styles = StyleSheet.create({
  subheader: { ...centred, marginBottom: 8 },
  text: { ...centred, marginTop: 16 },
  buttons: { marginTop: 32 },
  button: { height: isBrandIn(BRAND_IDS.Nobix) ? MEDIUM_BUTTON_HEIGHT : 60, paddingHorizontal: 8 },
});
