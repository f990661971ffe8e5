/*
 * Renders the title of a prompt form and, when there is one, a text below it.
 */
import { HeaderTwo, Paragraph } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { asWritten, centred, size } from '../../../theme/textStyle';

/**
 * An empty `text` counts as missing, so no blank paragraph adds its margin of 20.
 */
export function PromptHeading({ title, text, testID }: { title: string; text?: string; testID?: string }) {
  return (
    <>
      <HeaderTwo role="heading" testID={testID} style={styles.title}>
        {title}
      </HeaderTwo>
      {text ? <Paragraph style={styles.text}>{text}</Paragraph> : null}
    </>
  );
}

const styles = StyleSheet.create({
  title: { ...size(30, 32), ...centred, ...asWritten, marginBottom: 12 },
  text: { ...size(14, 20), ...centred, marginBottom: 20 },
});
