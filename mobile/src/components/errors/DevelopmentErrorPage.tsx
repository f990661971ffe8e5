import { ScrollView, StyleSheet, Text } from 'react-native';

/** The console shows where the error was thrown. */
export const DevelopmentErrorPage = ({ error }: { error: unknown }) => (
  <ScrollView contentContainerStyle={styles.page}>
    <Text style={styles.text}>{String(error)}</Text>
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { padding: 20 },
  text: { fontFamily: 'monospace', fontSize: 14 },
});
