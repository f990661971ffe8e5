/*
 * Wraps the app's notice sheet for the check-in screens: it centers their picture or other content
 * below the texts and hides the close icon.
 */
import { StyleSheet, View } from 'react-native';
import { NoticeSheet, type NoticeSheetProps } from '../../../components/sheets/NoticeSheet';

/**
 * `content` is for the wrapper drawn here. Without it, the wrapper simply has no test id.
 */
export type CheckInNoticeTestIDs = NoticeSheetProps['testIDs'] & { content?: string };

/** `CheckInDrawer` reuses some of these test ids. */
export const CHECK_IN_INFO_TEST_IDS: CheckInNoticeTestIDs = {
  close: 'CheckIn Info - modalCloseButton',
  sheet: 'CheckIn Info - modalPromptContainer',
  title: 'CheckIn Info - Title',
  text: 'CheckIn Info - Message',
  content: 'CheckIn Info - Image',
  button: 'CheckIn Info - Button',
};

export function CheckInNotice({ children, ...sheet }: NoticeSheetProps & { testIDs: CheckInNoticeTestIDs }) {
  // `showCloseIcon` follows the spread, so a caller can't turn the icon back on.
  return (
    <NoticeSheet {...sheet} showCloseIcon={false}>
      <View testID={sheet.testIDs.content} style={styles.content}>
        {children}
      </View>
    </NoticeSheet>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 6, marginTop: 24 } });
