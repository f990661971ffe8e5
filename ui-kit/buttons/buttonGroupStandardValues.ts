import type { ThemeComponents } from '../theme/ThemeObject';

/** The default theme entry of `ButtonGroup`, a row with a secondary and a primary button. */
export const buttonGroupStandardValues = {
  ButtonGroup: {
    baseStyles: {
      buttonsWrapper: { flexDirection: 'row', justifyContent: 'space-evenly', width: '100%' },
      primaryButton: { flex: 1 },
      secondaryButton: { marginRight: 1, flex: 1 },
    },
  },
} satisfies ThemeComponents;
