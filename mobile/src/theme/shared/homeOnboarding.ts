/*
 * Places the parts of the home screen's onboarding overlay, and sets the opacity of its pressed
 * buttons.
 */
import type { ComponentThemeEntry, HomeOnboardingProps, ThemeStyles } from '@corvane/ui-kit';
import { DEFAULT_OPACITY } from '../constants';
import { shareOfWindowHeight, shareOfWindowWidth } from '../windowLengths';

/**
 * A constant, so that each style below can use the shorthand `position`.
 */
const position = 'absolute';

/**
 * The `zIndex` values stack the layers: backdrop, circles, arrows, then texts with the close
 * button. A negative second argument moves a text back from that share of the window.
 */
const commonStyles: ThemeStyles = {
  backdropContainer: { position, zIndex: 1 },
  circlesContainer: { position, zIndex: 2 },
  arrowsContainer: { position, zIndex: 3 },
  textsAndCloseButtonContainer: { position, zIndex: 4, inset: 0 },
  profileTextContainer: { position, top: 85, left: shareOfWindowWidth(1, -190) },
  rewardsTextContainer: { position, top: shareOfWindowHeight(1, -120), left: shareOfWindowWidth(0.5, -135) },
  bagTextContainer: { position, top: shareOfWindowHeight(1, -160), left: shareOfWindowWidth(1, -150) },
  closeButton: { position, top: 20, left: 35 },
};

export const homeOnboarding: ComponentThemeEntry<HomeOnboardingProps> = {
  baseStyles: commonStyles,
  baseProps: { buttonActiveOpacity: DEFAULT_OPACITY },
};
