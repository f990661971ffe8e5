/*
 * Defines the app's named shadows once, and has the ui-kit turn each into the form that the
 * platform needs.
 */
import { toPlatformShadow } from '@corvane/ui-kit';
import { nobixBrandColors } from './colors/nobix';

/**
 * The pair is the offset to the right and down: [0, 5] drops the shadow straight down. Android
 * draws from `elevation`, iOS from the other values.
 */
const shadow = (color: string, [width, height]: [number, number], opacity: number, radius: number, elevation: number) =>
  toPlatformShadow({
    shadowColor: color,
    shadowOffset: { width, height },
    shadowOpacity: opacity,
    shadowRadius: radius,
    elevation,
  });

/** For React Native styles: `...shadows.cardShadow`. In the ui-kit's theme, write `shadow: 'cardShadow'`. */
export const shadows = {
  basicShadow: shadow('#000', [0, 3], 0.29, 4.65, 7),
  cardShadow: shadow('#000', [0, 0], 0.15, 30, 7),
  primaryShadow: shadow(nobixBrandColors.midnightDark, [0, 5], 0.1, 10, 10),
  secondaryShadow: shadow('#000', [1, 1], 0.14, 4.65, 7),
  disableShadow: shadow('transparent', [0, 0], 0, 0, 0),
};
