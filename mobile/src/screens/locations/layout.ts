import { byBrand, isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { BRANDS_WITH_DEFAULT_MAP_HEIGHT } from '../../config/features/locations';
import { DEVICE_HEIGHT } from '../../theme/constants';

export const searchBarHeight = 70;

const MAP_SHARE = isBrandIn(BRANDS_WITH_DEFAULT_MAP_HEIGHT) ? 0.32 : 0.48;
const LEAST_MAP_HEIGHT = 160;
/** The height of the header, the search bar and one restaurant's card with its order button. */
const ROOM_FOR_THE_REST = byBrand({ [BRAND_IDS.Mervos]: 400 }, 475);

/** In dp. Short phones get a smaller map, so that the first restaurant is visible. */
export const mapHeightRelativeToTheScreen = Math.max(
  LEAST_MAP_HEIGHT,
  Math.min(DEVICE_HEIGHT * MAP_SHARE, DEVICE_HEIGHT - ROOM_FOR_THE_REST),
);

/** The map continues this far behind the restaurant list. Otherwise, gaps would appear at the list's round corners. */
export const bottomOverlayIndent = 24;
