import { GradientWrapper } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SCREEN_HORIZONTAL_PADDING } from '../../../config/constants/layout';

const FADE_HEIGHT = 24;
const STOPS = [0, 0.12, 1];

export function FadingFooter({ children }: { children: ReactNode }) {
  return (
    <GradientWrapper locations={STOPS} style={styles.footer}>
      {children}
    </GradientWrapper>
  );
}

const styles = StyleSheet.create({
  footer: {
    position: 'relative',
    gap: 12,
    marginTop: -FADE_HEIGHT,
    paddingTop: FADE_HEIGHT + 4,
    paddingBottom: 12,
    paddingHorizontal: SCREEN_HORIZONTAL_PADDING,
  },
});
