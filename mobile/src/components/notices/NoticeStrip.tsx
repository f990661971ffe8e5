import { Banner } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';

/** Stands above what it is about, for as long as it holds. */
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
