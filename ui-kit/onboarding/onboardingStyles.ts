import type { FlatStyles } from '../styles/Style';
import { defineStyles } from '../theme/useThemed';

/** The default styles of `HomeOnboarding`, by part. The theme sets the positions. */
export const onboardingStyles = defineStyles({
  backdropContainer: { position: 'absolute' },
  circlesContainer: { position: 'absolute' },
  arrowsContainer: { position: 'absolute' },
  textsAndCloseButtonContainer: { position: 'absolute' },
  profileTextContainer: { position: 'absolute' },
  rewardsTextContainer: { position: 'absolute' },
  bagTextContainer: { position: 'absolute' },
  closeButton: { position: 'absolute' },
});

export type OnboardingStyles = FlatStyles<keyof typeof onboardingStyles>;
