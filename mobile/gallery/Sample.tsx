/*
 * Gives gallery pages a common frame: a scrolling column and, for its contents, titled blocks
 * around the widgets on display.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View, type ViewStyle } from 'react-native';

export const LONG_TEXT = 'Double smoked brisket sandwich with extra crispy onions and a side of slow-cooked beans';

/** A single orange pixel. */
export const SAMPLE_PICTURE = 'data:image/gif;base64,R0lGODlhAQABAIAAAP+MAAAAACwAAAAAAQABAAACAkQBADs=';

/** Don't use this for a page with a long list, which scrolls itself. */
export function Page({ children }: { children: ReactNode }) {
  // With `handled`, a tap on a button while the keyboard is open presses the button, instead of
  // only closing the keyboard.
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      {children}
    </ScrollView>
  );
}

interface SampleProps {
  title: string;
  row?: boolean;
  style?: ViewStyle;
  children: ReactNode;
}

/**
 * `style` comes last in the array, so a sample can override both the default gap and the row
 * layout.
 */
export function Sample({ title, row, style, children }: SampleProps) {
  return (
    <View>
      <Text style={styles.title}>{title}</Text>
      <View style={[styles.body, row && styles.row, style]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 20, gap: 24 },
  title: { fontSize: 11, color: '#6B7280', marginBottom: 8 },
  body: { gap: 10 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
