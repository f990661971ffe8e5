import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DEFAULT_HEADER_HEIGHT } from '../../theme/constants';

/** The height from the top of the screen to the bottom of the header, without the banners below the header. */
export const useCorvaneHeaderHeight = (): number => DEFAULT_HEADER_HEIGHT + useSafeAreaInsets().top;
