import { ScrollView, StyleSheet, Text } from 'react-native';

/** Takes the place of the customer's page while one develops. The terminal shows the code, which is drawn once mended. */
export const DevelopmentError = ({ error }: { error: unknown }) => (
  <ScrollView contentContainerStyle={styles.page}>
    <Text style={styles.text}>{String(error)}</Text>
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { padding: 20 },
  text: { fontFamily: 'monospace', fontSize: 14 },
});
