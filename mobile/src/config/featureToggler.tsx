import { createContext, type ReactNode, use } from 'react';
import { BuildConfig } from './BuildConfig';

/** The values of the build setting `FEATURE`, which toggles features. Only `PRERELEASE` changes what customers see. */
export const FEATURE_TOGGLER = {
  DEFAULT: 'DEFAULT',
  CLONE: 'CLONE',
  PRERELEASE: 'PRERELEASE',
} as const;

const ModeContext = createContext(BuildConfig.FEATURE);

/**
 * Provides a build mode, such as `PRERELEASE`, to `useFeatureTogglerFlag`. The app passes `BuildConfig.FEATURE`, but a
 * test can pass another mode.
 */
export function FeatureTogglerProvider({ toggler, children }: { toggler: string; children: ReactNode }) {
  return <ModeContext value={toggler}>{children}</ModeContext>;
}

/** True if the build setting `FEATURE` has the value `mode`, such as `PRERELEASE`. */
export function useFeatureTogglerFlag(mode: keyof typeof FEATURE_TOGGLER): boolean {
  return use(ModeContext) === mode;
}
