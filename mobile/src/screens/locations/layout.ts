import { byBrand, isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { BRANDS_WITH_DEFAULT_MAP_HEIGHT } from '../../config/features/locations';
import { DEVICE_HEIGHT } from '../../theme/constants';

/** The minimum height of the row with the search field. */
export const searchBarHeight = 70;

const MAP_SHARE = isBrandIn(BRANDS_WITH_DEFAULT_MAP_HEIGHT) ? 0.32 : 0.48;
const LEAST_MAP_HEIGHT = 160;
/** The height that the header, the search bar and one restaurant's card with its order button need. */
const ROOM_FOR_THE_REST = byBrand({ [BRAND_IDS.Mervos]: 400 }, 475);

/**
 * The map's visible height, in density-independent pixels (dp). It depends on the screen's height: short phones get a
 * smaller map, so that the first restaurant is visible.
 */
export const mapHeightRelativeToTheScreen = Math.max(
  LEAST_MAP_HEIGHT,
  Math.min(DEVICE_HEIGHT * MAP_SHARE, DEVICE_HEIGHT - ROOM_FOR_THE_REST),
);

/**
 * How far the map continues behind the restaurant list, in dp. Without this overlap, gaps would appear at the list's
 * round corners and during its animation.
 */
export const bottomOverlayIndent = 24;
