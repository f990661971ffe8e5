import { buttonGroupStandardValues } from '../buttons/buttonGroupStandardValues';
import { typographyStandardValues } from '../typography/typographyStandardValues';
import type { ThemeObject } from './ThemeObject';

const shadow = (shadowColor: string, [width, height]: [number, number], opacity: number, radius: number) => ({
  shadowColor,
  shadowOffset: { width, height },
  shadowOpacity: opacity,
  shadowRadius: radius,
});

/** The defaults, into which `createTheme` merges a brand's theme. */
export const baseTheme: ThemeObject = {
  palette: {
    mode: 'light',
    common: { black: '#000000', white: '#FFFFFF' },
    fallback: { main: '#6CFF00' },
  },
  components: { ...typographyStandardValues, ...buttonGroupStandardValues },
  overlays: {
    basic: { position: 'absolute', zIndex: 1, height: '100%', width: '100%' },
  },
  shadows: {
    basicShadow: { ...shadow('#000', [0, 3], 0.29, 4.65), elevation: 7 },
    cardShadow: { ...shadow('#000', [0, 0], 0.15, 30), elevation: 7 },
    primaryShadow: { ...shadow('secondary.dark', [0, 5], 0.1, 10), elevation: 10 },
    secondaryShadow: { ...shadow('#000', [1, 1], 0.14, 4.65), elevation: 7 },
    disableShadow: { ...shadow('transparent', [0, 0], 0, 0), elevation: 0 },
  },
};
