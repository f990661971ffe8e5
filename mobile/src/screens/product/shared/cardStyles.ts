import type { ImageStyle, ViewStyle } from 'react-native';
import { palette } from '../../../theme/colors/palette';
import { shadows } from '../../../theme/shadows';

export const cardStyle: ViewStyle = { backgroundColor: palette.common.white, ...shadows.cardShadow };

export const cardPictureStyle: ImageStyle = { width: 93, height: 70, resizeMode: 'contain' };
