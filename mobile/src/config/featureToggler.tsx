import { createContext, type ReactNode, use } from 'react';
import { BuildConfig } from './BuildConfig';

/** The names of the app's build modes. Only `PRERELEASE` changes what customers see. */
export const FEATURE_TOGGLER = {
  DEFAULT: 'DEFAULT',
  CLONE: 'CLONE',
  PRERELEASE: 'PRERELEASE',
} as const;

const ModeContext = createContext(BuildConfig.FEATURE);

/**
 * Sets the build mode that `useFeatureTogglerFlag` reads. The app passes `BuildConfig.FEATURE`, and a test can pass
 * another mode.
 */
export function FeatureTogglerProvider({ toggler, children }: { toggler: string; children: ReactNode }) {
  return <ModeContext value={toggler}>{children}</ModeContext>;
}

/** True if the app was built in this mode, such as `FEATURE_TOGGLER.PRERELEASE`. */
export function useFeatureTogglerFlag(mode: keyof typeof FEATURE_TOGGLER): boolean {
  return use(ModeContext) === mode;
}
