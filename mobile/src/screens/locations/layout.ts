import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_DEFAULT_MAP_HEIGHT } from '../../config/features/locations';
import { DEVICE_HEIGHT } from '../../theme/constants';

export const searchBarHeight = 70;

/** How much of the map shows above the drawer on the pickup tab. */
export const mapHeightRelativeToTheScreen = DEVICE_HEIGHT * (isBrandIn(BRANDS_WITH_DEFAULT_MAP_HEIGHT) ? 0.32 : 0.48);

/** The map reaches this far under the drawer, so that no gap shows at its rounded corners or while it bounces. */
export const bottomOverlayIndent = 24;
