/*
 * Gathers the component entries that brands have in common, from navigation headers to modals. A
 * brand spreads them into its `components`, and what it spreads later wins. That spread is
 * shallow: a brand that overrides `Carousel`, for example, replaces its whole entry and must
 * repeat the container's flex values to keep them.
 */
import type { ThemeComponents } from '@corvane/ui-kit';
import { DEFAULT_GRADIENT_WRAPPER_COLORS, DEFAULT_GRADIENT_WRAPPER_LOCATIONS } from '../constants';
import { commonBadgeStyles } from './badges';
import { commonPrimaryBannerStyles, commonSecondaryBannerStyles } from './contentCards';
import { commonBaseInputProps } from './fields';
import { commonNavHeaders } from './headers';
import { homeOnboarding } from './homeOnboarding';
import { blurModal, blurOverlay } from './modals';

/**
 * Only a default color for the `Text` component; the fonts come from each brand's typography.
 */
const text = { baseProps: { defaultTextColor: 'common.black' } };

/** A brand's `themeObject.ts` can override entries. */
export const commonEntries: ThemeComponents = {
  ...commonNavHeaders,
  Text: text,
  BaseInput: { baseProps: commonBaseInputProps },
  Badge: { baseStyles: commonBadgeStyles },
  // Makes the carousel as high as its cards.
  Carousel: { baseStyles: { container: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' } } },
  BannerPrimary: { baseStyles: commonPrimaryBannerStyles },
  BannerSecondary: { baseStyles: commonSecondaryBannerStyles },
  HomeOnboarding: homeOnboarding,
  BlurOverlay: blurOverlay,
  BlurModal: blurModal,
  GradientWrapper: {
    baseStyles: { wrapper: { position: 'absolute', bottom: 0, left: 0, right: 0 } },
    baseProps: {
      colors: DEFAULT_GRADIENT_WRAPPER_COLORS,
      locations: DEFAULT_GRADIENT_WRAPPER_LOCATIONS,
      angle: 180,
      useAngle: true,
    },
  },
};
