import { StyleSheet, View } from 'react-native';
import { NoticeSheet, type NoticeSheetProps } from '../../../components/sheets/NoticeSheet';

/** The test ids for each part of a `CheckInNotice`, the bottom sheet with a check-in message. */
export type CheckInNoticeTestIDs = NoticeSheetProps['testIDs'] & { content?: string };

/**
 * The test ids of `CheckInInfo`, the sheet with explanations about the check-in. `CheckInDrawer` reuses some of them.
 */
export const CHECK_IN_INFO_TEST_IDS: CheckInNoticeTestIDs = {
  close: 'CheckIn Info - modalCloseButton',
  sheet: 'CheckIn Info - modalPromptContainer',
  title: 'CheckIn Info - Title',
  text: 'CheckIn Info - Message',
  content: 'CheckIn Info - Image',
  button: 'CheckIn Info - Button',
};

/**
 * A bottom sheet with a message about the check-in for an order. The customer checks in after arriving at the
 * restaurant.
 */
export function CheckInNotice({ children, ...sheet }: NoticeSheetProps & { testIDs: CheckInNoticeTestIDs }) {
  return (
    <NoticeSheet {...sheet} showCloseIcon={false}>
      <View testID={sheet.testIDs.content} style={styles.content}>
        {children}
      </View>
    </NoticeSheet>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 6, marginTop: 24 } });
