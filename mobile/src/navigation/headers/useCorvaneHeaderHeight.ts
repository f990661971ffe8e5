import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DEFAULT_HEADER_HEIGHT } from '../../theme/constants';

/**
 * Returns the header's height with the safe area above, but without the banners below. "Corvane" is this project, not a
 * brand.
 */
export const useCorvaneHeaderHeight = (): number => DEFAULT_HEADER_HEIGHT + useSafeAreaInsets().top;
