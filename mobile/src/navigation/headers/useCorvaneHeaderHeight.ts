import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DEFAULT_HEADER_HEIGHT } from '../../theme/constants';

/** From the top of the screen to the lower edge of the bar. Banners come below that. */
export const useCorvaneHeaderHeight = (): number => DEFAULT_HEADER_HEIGHT + useSafeAreaInsets().top;
