import { createContext, type ReactNode, use } from 'react';
import { BuildConfig } from './BuildConfig';

export const FEATURE_TOGGLER = {
  DEFAULT: 'DEFAULT',
  CLONE: 'CLONE',
  PRERELEASE: 'PRERELEASE',
} as const;

const ModeContext = createContext(BuildConfig.FEATURE);

export function FeatureTogglerProvider({ toggler, children }: { toggler: string; children: ReactNode }) {
  return <ModeContext value={toggler}>{children}</ModeContext>;
}

/** True if the app runs in this mode. */
export function useFeatureTogglerFlag(mode: keyof typeof FEATURE_TOGGLER): boolean {
  return use(ModeContext) === mode;
}
