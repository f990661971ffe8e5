import type { ImageStyle, ViewStyle } from 'react-native';
import { palette } from '../../../theme/colors/palette';
import { shadows } from '../../../theme/shadows';

/** The style of a white card with a shadow, for an item on a product page. */
export const cardStyle: ViewStyle = { backgroundColor: palette.common.white, ...shadows.cardShadow };

/** The style of an item's picture on a card or a tile of a product page. */
export const cardPictureStyle: ImageStyle = { width: 93, height: 70, resizeMode: 'contain' };
