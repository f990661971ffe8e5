import { HeaderOne, Modal, Paragraph, PrimaryButton, Subheader1Stylized } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { size } from '../../../theme/textStyle';

type Part = 'close' | 'modal' | 'kicker' | 'header' | 'message' | 'content' | 'button';

export type NoticeTestIDs = Partial<Record<Part, string>>;

export type Notice = {
  /** A short line above the header. */
  kicker?: string;
  header: string;
  message: string;
  buttonText: string;
  /** Stands between the message and the button: mostly a picture. */
  children?: ReactNode;
};

type Props = Notice & {
  testIDs: NoticeTestIDs;
  onClose: () => void;
  /** Without it the button closes the sheet. */
  onPress?: () => void;
  closesOnBackdrop?: boolean;
};

export const INFO_TEST_IDS: NoticeTestIDs = {
  close: 'CheckIn Info - modalCloseButton',
  modal: 'CheckIn Info - modalPromptContainer',
  header: 'CheckIn Info - Title',
  message: 'CheckIn Info - Message',
  content: 'CheckIn Info - Image',
  button: 'CheckIn Info - Button',
};

/** The sheet in which every step of a check-in tells the customer something. */
export function CheckInNotice(props: Props) {
  const { kicker, header, message, buttonText, children, testIDs, onClose, onPress, closesOnBackdrop } = props;

  return (
    <Modal
      showCloseIcon={false}
      closesOnBackdrop={closesOnBackdrop}
      closeTestId={testIDs.close}
      modalTestId={testIDs.modal}
      onRequestClose={onClose}
      contentStyle={styles.sheet}
    >
      {kicker ? (
        <Subheader1Stylized color="primary.main" textAlign="center" testID={testIDs.kicker}>
          {kicker}
        </Subheader1Stylized>
      ) : null}
      <HeaderOne role="heading" textAlign="center" testID={testIDs.header} style={styles.header}>
        {header}
      </HeaderOne>
      <Paragraph textAlign="center" testID={testIDs.message}>
        {message}
      </Paragraph>
      <View testID={testIDs.content} style={styles.content}>
        {children}
      </View>
      <PrimaryButton text={buttonText} testID={testIDs.button} onPress={onPress ?? onClose} />
    </Modal>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 10 },
  header: size(30, 32),
  content: { alignItems: 'center', gap: 6, marginVertical: 20 },
});
