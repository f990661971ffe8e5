/*
 * Draws a black strip with centered white text, whose `alert` role lets screen readers announce it
 * when it appears.
 */
import { Banner } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';

export const NoticeStrip = ({ text }: { text: string }) => (
  <Banner
    role="alert"
    text={text}
    height="auto"
    backgroundColor="common.black"
    textColor="common.white"
    textAlign="center"
    style={styles.notice}
  />
);

const styles = StyleSheet.create({ notice: { paddingVertical: 8, paddingHorizontal: 20 } });
