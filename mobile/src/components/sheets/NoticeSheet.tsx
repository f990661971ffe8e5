import { Modal, PrimaryButton, Subheader1Stylized, Text } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { MEDIUM_BUTTON_HEIGHT } from '../../config/constants/layout';
import { accentTextColor } from '../../theme/colors/palette';
import { descriptions } from '../../theme/sheets/descriptions';
import { headers } from '../../theme/sheets/headers';
import { capitalized, centred, size } from '../../theme/textStyle';

export type NoticeSheetProps = {
  subheader?: string;
  title: string;
  text: string;
  /** Shown between the text and the button, such as a picture. */
  children?: ReactNode;
  buttonText: string;
  isButtonDisabled?: boolean;
  /** By default, the button closes the sheet. */
  onPress?: () => void;
  onClose: () => void;
  showCloseIcon?: boolean;
  closesOnBackdrop?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  testIDs?: { sheet?: string; close?: string; subheader?: string; title?: string; text?: string; button?: string };
};

export function NoticeSheet(props: NoticeSheetProps) {
  const { subheader, title, text, children, buttonText, isButtonDisabled, onPress, onClose, testIDs = {} } = props;

  return (
    <Modal
      showCloseIcon={props.showCloseIcon}
      closesOnBackdrop={props.closesOnBackdrop}
      onRequestClose={onClose}
      modalTestId={testIDs.sheet}
      closeTestId={testIDs.close}
      footer={
        <PrimaryButton
          text={buttonText}
          isDisabled={isButtonDisabled}
          onPress={() => (onPress ?? onClose)()}
          testID={testIDs.button}
          style={styles.button}
        />
      }
    >
      {subheader ? (
        <Subheader1Stylized color={accentTextColor} testID={testIDs.subheader} style={styles.subheader}>
          {subheader}
        </Subheader1Stylized>
      ) : null}
      <Text role="heading" testID={testIDs.title} style={[styles.title, props.titleStyle]}>
        {title}
      </Text>
      <Text aria-live="polite" testID={testIDs.text} style={[styles.text, props.textStyle]}>
        {text}
      </Text>
      {children}
    </Modal>
  );
}

const isNobix = isBrandIn(BRAND_IDS.Nobix);

const styles = StyleSheet.create({
  subheader: { ...centred, marginBottom: 8 },
  title: { ...headers.secondaryHeader, ...(isNobix && { ...size(30, 30), ...capitalized, ...centred }) },
  text: { ...descriptions.regularDescription, marginTop: 16, ...(isNobix && { lineHeight: 20, ...centred }) },
  button: { height: MEDIUM_BUTTON_HEIGHT, marginTop: 32 },
});
