import { byBrand, isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { BRANDS_WITH_DEFAULT_MAP_HEIGHT } from '../../config/features/locations';
import { DEVICE_HEIGHT } from '../../theme/constants';

export const searchBarHeight = 70;

const MAP_SHARE = isBrandIn(BRANDS_WITH_DEFAULT_MAP_HEIGHT) ? 0.32 : 0.48;
const LEAST_MAP_HEIGHT = 160;
/** The header, the search bar and one store's card, down to its order button. */
const ROOM_FOR_THE_REST = byBrand({ [BRAND_IDS.Mervos]: 400 }, 475);

/** How much of the map shows above the drawer on the pickup tab. On a short phone it gives way to the first store. */
export const mapHeightRelativeToTheScreen = Math.max(
  LEAST_MAP_HEIGHT,
  Math.min(DEVICE_HEIGHT * MAP_SHARE, DEVICE_HEIGHT - ROOM_FOR_THE_REST),
);

/** The map reaches this far under the drawer, so that no gap shows at its rounded corners or while it bounces. */
export const bottomOverlayIndent = 24;
