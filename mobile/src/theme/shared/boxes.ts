/*
 * Offers small style fragments to spread into larger theme styles. `framed` and `borderBelow` name
 * their color by theme path, so they suit ui-kit themes, not plain React Native styles.
 */
import type { ThemeStyle } from '@corvane/ui-kit';

export const centredContent = { alignItems: 'center', justifyContent: 'center' } satisfies ThemeStyle;
export const centredRow = { flexDirection: 'row', alignItems: 'center' } satisfies ThemeStyle;
export const fullSize = { width: '100%', height: '100%' } satisfies ThemeStyle;
export const framed = { borderWidth: 1, borderColor: 'grey.4', borderRadius: 6 } satisfies ThemeStyle;
export const borderBelow = { borderBottomWidth: 1, borderBottomColor: 'grey.4' } satisfies ThemeStyle;

/**
 * `leftCorners(6)` rounds both left corners by 6 and leaves the right ones alone.
 */
export const leftCorners = (radius: number) => ({ borderTopLeftRadius: radius, borderBottomLeftRadius: radius });
export const rightCorners = (radius: number) => ({ borderTopRightRadius: radius, borderBottomRightRadius: radius });
