export { useAppState } from './useAppState';
export { useBackToTop } from './useBackToTop';
export { useEffectAfterMount } from './useEffectAfterMount';
export { useEventCallback } from './useEventCallback';
export { useFirstFew } from './useFirstFew';
export { usePrevious } from './usePrevious';
export { useThrottle } from './useThrottle';
export { useVisibility } from './useVisibility';
