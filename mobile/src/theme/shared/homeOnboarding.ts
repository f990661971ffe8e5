import type { ComponentThemeEntry, HomeOnboardingProps, ThemeStyles } from '@corvane/ui-kit';
import { DEFAULT_OPACITY, DEVICE_HEIGHT as height, DEVICE_WIDTH as width } from '../constants';

const position = 'absolute';

const commonStyles: ThemeStyles = {
  backdropContainer: { position, zIndex: 1 },
  circlesContainer: { position, zIndex: 2 },
  arrowsContainer: { position, zIndex: 3 },
  textsAndCloseButtonContainer: { position, zIndex: 4, width, height },
  profileTextContainer: { position, top: 85, left: width - 190 },
  rewardsTextContainer: { position, top: height - 120, left: width / 2 - 135 },
  bagTextContainer: { position, top: height - 160, left: width - 150 },
  closeButton: { position, top: 20, left: 35 },
};

export const homeOnboarding: ComponentThemeEntry<HomeOnboardingProps> = {
  baseStyles: commonStyles,
  baseProps: { height, width, buttonActiveOpacity: DEFAULT_OPACITY },
};
