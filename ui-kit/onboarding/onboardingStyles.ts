/*
 * Base styles for the parts of the onboarding overlay, each taken out of the layout flow so that
 * coordinates can place it.
 */
import type { FlatStyles } from '../styles/Style';
import { defineStyles } from '../theme/useThemed';

/** The theme adds coordinates, such as `top` and `left`. */
export const defaultOnboardingStyles = defineStyles({
  backdropContainer: { position: 'absolute' },
  circlesContainer: { position: 'absolute' },
  arrowsContainer: { position: 'absolute' },
  textsAndCloseButtonContainer: { position: 'absolute' },
  profileTextContainer: { position: 'absolute' },
  rewardsTextContainer: { position: 'absolute' },
  bagTextContainer: { position: 'absolute' },
  closeButton: { position: 'absolute' },
});

/**
 * The names come from the object above, so a new part needs an entry there first.
 */
export type OnboardingStyles = FlatStyles<keyof typeof defaultOnboardingStyles>;
