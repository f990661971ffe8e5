import { createContext, type ReactNode, use } from 'react';
import { BuildConfig } from './BuildConfig';

/** The values of the build setting `FEATURE`. Only `PRERELEASE` changes what customers see. */
export const FEATURE_TOGGLER = {
  DEFAULT: 'DEFAULT',
  CLONE: 'CLONE',
  PRERELEASE: 'PRERELEASE',
} as const;

const ModeContext = createContext(BuildConfig.FEATURE);

/** The app passes `BuildConfig.FEATURE`, and a test can pass another mode. */
export function FeatureTogglerProvider({ toggler, children }: { toggler: string; children: ReactNode }) {
  return <ModeContext value={toggler}>{children}</ModeContext>;
}

export function useFeatureTogglerFlag(mode: keyof typeof FEATURE_TOGGLER): boolean {
  return use(ModeContext) === mode;
}
