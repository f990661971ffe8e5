/*
 * Computes the looks of product tiles from the brand and the device's width. All values are fixed
 * once, when the module loads, so they don't follow a later change of the window. `card` and
 * `everyTile` are the shared bases; the carousel and grid styles spread them and then override
 * parts.
 */
import type { ProductItemProps } from '@corvane/ui-kit';
import type { TextStyle, ViewStyle } from 'react-native';
import { byBrand, isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { palette } from '../../theme/colors/palette';
import { defaultDeviceWidth, PORTRAIT_WIDTH } from '../../theme/constants';
import { shadows } from '../../theme/shadows';
import { asWritten, centred } from '../../theme/textStyle';
import { shareOfWindowWidth } from '../../theme/windowLengths';

type TileLook = ProductItemProps['styles'];

const isNobix = isBrandIn(BRAND_IDS.Nobix);

/** If true, each row has one wide tile, with the picture on the left. */
export const hasWideTiles = isNobix && PORTRAIT_WIDTH < defaultDeviceWidth;

const card: ViewStyle = {
  backgroundColor: palette.common.white,
  ...(isNobix ? { borderWidth: 1, borderColor: palette.grey[4], borderRadius: 6 } : shadows.cardShadow),
};

export const carouselCard: ViewStyle = {
  ...card,
  ...(isNobix ? { width: 158, minHeight: 222 } : { width: 165 }),
};

const everyTile: TileLook = {
  container: { paddingTop: 12 },
  smallTitle: { ...asWritten, ...centred },
  footer: { borderTopWidth: 1, borderTopColor: palette.grey[4] },
};

export const carouselTileStyles: TileLook = { ...everyTile, wrapper: carouselCard };

/**
 * The spread is shallow: `container` and `smallTitle` replace those of `everyTile` completely, so
 * the top padding of 12 and the centred title are gone here. The right padding of `info` leaves
 * room on the side where `TileHeart` is pinned.
 */
const wideTile: TileLook = {
  ...everyTile,
  wrapper: { ...card, minHeight: 100 },
  container: { flexDirection: 'row', alignItems: 'center', flexBasis: 'auto' },
  image: { width: 133, height: 100 },
  info: { flex: 1, alignItems: 'flex-start', paddingRight: 36 },
  smallTitle: { ...asWritten, textAlign: 'left' },
};

/**
 * Two tiles of 47% take 94% of a row, which leaves 6% for the gaps.
 */
const halfRow: ViewStyle = isNobix ? { width: shareOfWindowWidth(0.5, -30), minHeight: 240 } : { width: '47%' };

export const gridTileStyles: TileLook = hasWideTiles
  ? wideTile
  : { ...everyTile, wrapper: { ...card, ...halfRow }, image: isNobix ? { height: 150 } : undefined };

export const tileTextStyle: TextStyle = {
  marginTop: 4,
  textAlign: hasWideTiles ? 'left' : 'center',
  color: byBrand({ [BRAND_IDS.Nobix]: palette.common.black }, palette.grey[6]),
};
