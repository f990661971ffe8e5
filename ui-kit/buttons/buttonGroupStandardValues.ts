/*
 * Theme values that place both buttons of a `ButtonGroup` in one row, equally wide and one point
 * apart.
 */
import type { ThemeComponents } from '../theme/ThemeObject';

export const buttonGroupStandardValues = {
  ButtonGroup: {
    baseStyles: {
      buttonsWrapper: { flexDirection: 'row', justifyContent: 'space-evenly', width: '100%' },
      primaryButton: { flex: 1 },
      secondaryButton: { marginRight: 1, flex: 1 },
    },
  },
} satisfies ThemeComponents;
