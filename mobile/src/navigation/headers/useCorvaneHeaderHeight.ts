import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DEFAULT_HEADER_HEIGHT } from '../../theme/constants';

/** Includes the safe area above the header, but not the banners below. */
export const useCorvaneHeaderHeight = (): number => DEFAULT_HEADER_HEIGHT + useSafeAreaInsets().top;
