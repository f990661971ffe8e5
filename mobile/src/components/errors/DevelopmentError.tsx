import { ScrollView, StyleSheet, Text } from 'react-native';

/**
 * Shows the error message during development, instead of the page that customers would see. The terminal shows where in
 * the code the error was thrown. After a fix, the page renders again.
 */
export const DevelopmentError = ({ error }: { error: unknown }) => (
  <ScrollView contentContainerStyle={styles.page}>
    <Text style={styles.text}>{String(error)}</Text>
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { padding: 20 },
  text: { fontFamily: 'monospace', fontSize: 14 },
});
